namespace Tallowen.Menus.Tests.Shell;

public sealed class SystemUnlockerTests
{
    [Fact]
    public void A_feature_that_opens_now_shows_it_once_and_its_button_comes_back()
    {
        using var game = new HeadlessScreen(new Row("Menu") { Children = [new Panel("First"), Pets(), new Panel("Last")] });
        var guide = game.Add(new Guide());
        game.Frames(3);
        Assert.True(guide.UnlockingSystem && guide.UseOpaqueMask);
        Assert.Equal(("Lock", "Guide"), (Shown(), Scene.Named("Pets")!.Parent!.Name));
        game.Seconds(0.6f);
        Assert.Equal(("Icon", "Menu", 1), (Shown(), Scene.Named("Pets")!.Parent!.Name, Scene.Named("Pets")!.Index));
        Assert.True(guide.UnlockingSystem);
        game.Seconds(0.5f);
        Assert.Equal((false, false, ConditionTutorialStage.UnlockPetAnimation), (guide.UnlockingSystem, guide.UseOpaqueMask, guide.Saved));
    }

    [Fact]
    public void A_menu_that_is_left_in_the_middle_leaves_nothing_behind()
    {
        using var game = new HeadlessScreen(new Panel("Menu") { Children = [Pets()] });
        var guide = game.Add(new Guide());
        game.Frames(3);
        Scene.Named("Menu")!.Destroy();
        game.Frames(2);
        Assert.Equal((false, false, ConditionTutorialStage.None), (guide.UnlockingSystem, guide.UseOpaqueMask, guide.Saved));
        Assert.Empty(guide.Owner.Children);
    }

    private static string Shown() => Scene.Named("Lock") is null ? "Icon" : "Lock";

    private static Panel Pets()
    {
        var unlocker = new SystemUnlocker
        {
            highLightItem = true, actionList = [new() { triggerPoint = 0.5f, enableTarget = true }, new() { triggerPoint = 1 }],
        };
        return new Panel("Pets")
        {
            Place = Place.Center(100, 100), Components = [unlocker, new Looks(unlocker)], Children = [new Panel("Icon"), new Panel("Lock")],
        };
    }

    private sealed class Looks(SystemUnlocker unlocker) : Component
    {
        protected override void OnCreate()
        {
            (unlocker.trueTargets, unlocker.falseTargets) = ([Owner.Find("Icon")!], [Owner.Find("Lock")!]);
            unlocker.Condition = ConditionTutorialStage.UnlockPetAnimation;
        }
    }

    private sealed class Guide : Component, IMenuGuide
    {
        public ConditionTutorialStage Saved { get; private set; }

        public bool DisableForceTutorial { get; set; }

        public bool UseOpaqueMask { get; set; }

        public bool UnlockingSystem { get; set; }

        public void Init()
        {
        }

        public bool CheckIsUnlocked(ConditionTutorialStage system) => false;

        public bool SystemWillUnlock(ConditionTutorialStage system) => system != Saved;

        public void SaveConditonTutorialState(ConditionTutorialStage stage) => Saved = stage;

        public void EnableTransparenMask(bool enable)
        {
        }

        public Vector3 TransformPosition(Vector3 position, Camera? camera) => position;

        public void SetPositionIgnoreHand(Vector3 position, SceneObject item, bool beforeContent, bool updateSibling) =>
            item.SetParent(Owner, keepWorldPose: false);
    }
}
