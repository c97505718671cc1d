/*
 * Builds a button's place with a locked and an open look, and the animation that leads from one to
 * the other. Make hangs up the parts, and SystemUnlocker then switches the looks and plays the
 * clips of Controller step by step. The clips find their parts by name, so "Rays", "Open" and
 * "Padlock" must read the same in both.
 */
namespace Tallowen.Menus.Unlocks;

/// <summary>The place of a button that opens as the player goes on: until then a locked one stands there, and when its time comes the lock falls.</summary>
public sealed class FeatureButton(string name, ConditionTutorialStage feature) : Widget(name)
{
    /// <summary>Without the padlock, which hangs over it.</summary>
    public required Widget Locked { get; init; }

    public required Widget Open { get; init; }

    public Place LockPlace { get; init; } = Place.At(1, 1, 9, 12, 60, 60);

    // It shakes, falls, and light comes out of what was behind it.
    private static readonly AnimatorController Controller = new(new AnimatorLayer(
        "Opening",
        new AnimatorState("Closed", new("0.1 once\nRays a 0:-1", "LockHangs")),
        new AnimatorState("Shake", new(
            "0.7 once\nPadlock z 0:0 .1:14 .25:-14 .4:14 .55:-14 .7:10 .85:-8 1:0 | size 0:0 .5:.35 1:.35\nRays a 0:-1", "LockShakes")),
        new AnimatorState("Fall", new("0.45 once\nPadlock z 0:0 1:-100 | size 0:.35 1:.2 | py 0:0 .2:40 1:-260 | a 0:0 .6:0 1:-1\nRays a 0:-1", "LockFalls")),
        new AnimatorState("Shine", new(
            "0.7 once\nRays size 0:-.8 .5:.2 1:.4 | a 0:0 .4:0 1:-1 | z 0:0 1:40\nOpen size 0:0 .25:.22 .55:-.05 .8:.04 1:0", "FeatureShines"))));

    protected override void Make(SceneObject owner)
    {
        // Only the first look, as SystemUnlocker sets it anew once there is a guide. Without a
        // guide the check gives null, which is not false, so the button stands open.
        var isOpen = IMenuGuide.Instance?.CheckIsUnlocked(feature) != false;
        // Hung first to lie behind the button, and 110 larger on each side. Until Shine, each clip
        // keeps it invisible.
        owner.Hang(new Picture("Rays")
        {
            Sprite = "Ui_Rays", Color = Color.Hex("#FFE9B0"), KeepsAspect = false,
            Place = Place.Fill(-110, -110, -110, -110), Components = [new Group()],
        }.Build());
        var open = owner.Hang(new Panel("Open") { Visible = isOpen, Children = [Open] }.Build());
        var closed = owner.Hang(new Panel("Closed")
        {
            Visible = !isOpen, Children = [Locked, new Picture("Padlock") { Sprite = "Ui_Lock", Place = LockPlace, Components = [new Group()] }],
        }.Build());
        // Runs on real time like the timer in SystemUnlocker; otherwise clips and steps would
        // drift apart.
        var animator = owner.Add(new Animator { controller = Controller, useRealTime = true });
        // Steps must stand in rising order, since only the current one is checked. Shake runs from
        // 0.5 to 1.2 and Fall until 1.65, when enableTarget swaps the looks. Shine ends at 2.3;
        // the empty step at 2.4 holds the guide until then.
        owner.Add(new SystemUnlocker
        {
            Condition = feature,
            RelateSystem = feature,
            highLightItem = true,
            trueTargets = [open],
            falseTargets = [closed],
            actionList =
            [
                new() { triggerPoint = 0.5f, animator = animator, stateName = "Shake" },
                new() { triggerPoint = 1.2f, animator = animator, stateName = "Fall", audioName = nameof(AudioName.UnLocked) },
                new() { triggerPoint = 1.6f, animator = animator, stateName = "Shine" },
                new() { triggerPoint = 1.65f, enableTarget = true },
                new() { triggerPoint = 2.4f },
            ],
        });
    }
}
