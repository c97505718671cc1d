/*
 * Builds the layer of short notes and puts the ToastViewModel that feeds them on the same object.
 * Menus get the general, strength and level notes, a run only the general one. When the view model
 * sets a trigger, the binder from Moves passes it to that note's animator, which shows the note
 * and hides it again. The strength note also reports back at its end, so that the view model may
 * show the next change.
 */
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Menus.Toasts;

/// <summary>Lies over all menus, runs and boxes, and never takes a click.</summary>
public sealed class ToastLayer : IMenuPart, IRunPart
{
    /// <summary>
    /// Names the state and is also the EndState of the strength note, so both have to stay the
    /// same.
    /// </summary>
    private const string Shown = nameof(Shown);
    /// <summary>
    /// The trigger's name, shared by the transition in Controller and the binder in Moves; if they
    /// differed, no note would appear.
    /// </summary>
    private const string Pop = nameof(Pop);

    private static readonly Source<ToastViewModel> Toast = new(nameof(ToastViewModel));

    /// <summary>
    /// Key times are fractions of the clip. Of 1.8 seconds, the note fades in until 0.18, stands
    /// until 1.26 and is gone at 1.8, after which AtEnd leads back to Hidden.
    /// </summary>
    private static readonly AnimatorController Controller = new(new AnimatorLayer(
        "Toast",
        new AnimatorState("Hidden", new("0 once\n. a 0:-1", "ToastHidden")),
        new AnimatorState(Shown, new("1.8 once\n. a 0:-1 .1:0 .7:0 1:-1 | py 0:-20 .1:0 .7:0 1:20", "ToastShown")))
        .On(Pop, Shown)
        .AtEnd(Shown, "Hidden"));

    public IEnumerable<SceneObject> Build() => [Layer(General(), Fighting(), LevelUp())];

    public IEnumerable<SceneObject> Build(RunPlan run) => [Layer(General())];

    private static SceneObject Layer(params IEnumerable<Panel> notes) => new("Toasts")
    {
        Components = [new Canvas { depth = 60 }, new ToastViewModel()], Children = [.. notes.Select(static note => note.Build())],
    };

    private static Panel General() => new("GeneralToast")
    {
        Place = Place.At(0.5f, 0, 0, 156, 900, 126),
        Components = Moves(Toast.At(m => m.GeneralPopEvent)),
        Children =
        [
            new Picture("Slip") { Sprite = "Ui_Slip", KeepsAspect = false },
            new Picture("Fan") { Sprite = "Icon_WP_Fan", Tilt = -8, Place = Place.At(0, 0.5f, -60, 12, 168, 168) },
            new Label("Text") { Text = Toast.At(m => m.GeneralText), Size = 46, Ink = Ink.Plain, Place = Place.Fill(110, 12, 36, 6) },
        ],
    };

    /// <summary>
    /// When Shown ends, FightingCommand lets the view model take the next change; without it, the
    /// first note would be the last. A fall from 120 to 95 shows 95, the down arrow and 25. That
    /// arrow is the up sprite turned about its middle, so both fill the same spot.
    /// </summary>
    private static Panel Fighting() => new("FightingToast")
    {
        Place = Place.At(0.5f, 1, -567, -670, 520, 90),
        Components = Moves(Toast.At(m => m.AttackPopEvent)),
        EndState = Shown,
        EndCommand = Toast.At(m => m.FightingCommand),
        Children =
        [
            new Panel("Glass") { Skin = Skin.Dark, Radius = 0 },
            new Picture("Sign") { Sprite = "Ui_Power", Place = Place.At(0, 0.5f, -20, 0, 108, 108) },
            new Label("Name") { Text = "战力", Size = 39, Align = TextAlign.Left, Place = Place.At(0, 0.5f, 96, 0, 96, 60) },
            new Label("Attack") { Text = Toast.At(m => m.AttackText), Size = 54, Place = Place.At(0, 0.5f, 186, 0, 140, 78) },
            new Picture("Up") { Sprite = "Ui_Up", Visible = Toast.At(m => m.IsUpArrow), Place = Place.At(1, 0.5f, -126, 0, 57, 57) },
            new Picture("Down")
            {
                Sprite = "Ui_Up", Tilt = 180, Visible = Toast.At(m => m.IsUpArrow).Is(false),
                Place = Place.At(1, 0.5f, -126, 0, 57, 57).Around(0.5f, 0.5f),
            },
            new Label("Delta") { Text = Toast.At(m => m.AttackDeltaText), Size = 50, Align = TextAlign.Left, Place = Place.At(1, 0.5f, -18, 0, 105, 72) },
        ],
    };

    private static Panel LevelUp() => new("LevelToast")
    {
        Place = Place.Center(620, 150, -567, -40),
        Components = Moves(Toast.At(m => m.LevelUpgradeEvent)),
        Children = [new Label("Text") { Text = "升级！", Size = 110, Ink = Ink.Gold }],
    };

    /// <summary>
    /// Each note gets its own animator and cue over the shared Controller, so one can play without
    /// the others. Real time keeps notes moving when game time is slowed or stopped.
    /// </summary>
    private static IReadOnlyList<Component> Moves(SourcePath cue) =>
    [
        new Group(),
        new Animator { controller = Controller, useRealTime = true },
        new AnimatorBinder { path = cue, parameterName = Pop, parameterType = AnimatorBinder.ParameterType.Trigger },
    ];
}
