namespace Tallowen.Client.Avatar;

/// <summary>What heroes and pets of the menus can do, and the triggers that menus fire.</summary>
public static class StageAnimator
{
    /// <summary>He says hello in his own way.</summary>
    public const string PlayPersonality = "PlayPersonality";

    /// <summary>Another hero stands there.</summary>
    public const string ChangeModel = "ChangeModel";
    public const string Upgrade = "Upgrade";
    public const string ChangeAvatar = "ChangeAvatar";

    /// <summary>Something new has come.</summary>
    public const string GetModel = "GetModel";

    /// <summary>The player has touched the figure.</summary>
    public const string Click = "Click";

    /// <summary>He has lost: he sits until he is asked for something else.</summary>
    public const string Beaten = "Beaten";

    /// <summary>Set to hold the weapon up to be seen.</summary>
    public const string ShowWeapon = "ShowWeapon";

    /// <summary>The same for a weapon in each hand.</summary>
    public const string ShowPair = "ShowPair";

    /// <summary>What a pet does in a run.</summary>
    public const string Run = "Run";

    // Tags of states.
    public const string Idle = "Idle";
    public const string Talk = "Talk";
    public const string WatchShoe = "Watch_Shoe";

    private const string Stretch = "Stretch";
    private const string LookAbout = "LookAbout";
    private const float Soft = 0.18f;

    /// <summary>Triggers of what he does when nobody asks; with a weapon in each hand he doesn't stretch.</summary>
    public static readonly string[] SingleWeapon = [Talk, LookAbout, WatchShoe, Stretch];
    public static readonly string[] DoubleWeapon = [Talk, LookAbout, WatchShoe];

    public static readonly AnimatorController Hero = new(
        Body(), new AnimatorLayer("Hold", new("Null"), new(ShowWeapon, StageMoves.Show), new(ShowPair, StageMoves.ShowPair))
            .When("Null", ShowWeapon, static values => values.Is(ShowWeapon), 0.25f).When(ShowWeapon, "Null", static values => !values.Is(ShowWeapon), 0.25f)
            .When("Null", ShowPair, static values => values.Is(ShowPair), 0.25f).When(ShowPair, "Null", static values => !values.Is(ShowPair), 0.25f));

    private static readonly string[] PetTricks = [LookAbout, Click];

    /// <summary>What a pet does in between.</summary>
    public static IReadOnlyList<string> PetTriggers => PetTricks;

    /// <param name="idle">Its way to wait.</param>
    /// <param name="run">Its way to run, played in a run as the state "Run".</param>
    public static AnimatorController Pet(Engine.Art.Clip idle, Engine.Art.Clip run) => new(new AnimatorLayer(
            "Body", new(FigureRig.IdleStart, idle) { Tag = Idle }, new(Click, StageMoves.PetHop), new(LookAbout, StageMoves.PetLook), new(Run, run))
        .On(Click, Click, fade: 0.06f).On(GetModel, Click, fade: 0.06f)
        .On(Upgrade, Click, fade: 0.06f).On(ChangeModel, Click).On(LookAbout, LookAbout, fade: Soft)
        .AtEnd(Click, FigureRig.IdleStart, Soft).AtEnd(LookAbout, FigureRig.IdleStart, Soft));

    private static AnimatorLayer Body()
    {
        var layer = new AnimatorLayer(
            "Body", new(FigureRig.IdleStart, Moves.Idle) { Tag = Idle }, new(PlayPersonality, StageMoves.Greet),
            new(ChangeModel, StageMoves.Turn), new(Upgrade, Moves.Victory),
            new(ChangeAvatar, StageMoves.Admire), new(GetModel, StageMoves.Arrive), new(Click, StageMoves.Poked), new(Talk, StageMoves.Talk) { Tag = Talk },
            new(LookAbout, StageMoves.LookAbout), new(Stretch, StageMoves.Stretch),
            new(Beaten, Moves.Beaten), new(WatchShoe, StageMoves.WatchShoe) { Tag = WatchShoe });
        foreach (var state in layer.States.Skip(1))
        {
            var fade = state.Name is ChangeModel or GetModel ? 0 : Soft;
            layer.On(state.Name, state.Name, fade: fade);
            if (state.Name != Beaten) layer.AtEnd(state.Name, FigureRig.IdleStart, Soft);
        }

        return layer;
    }
}
