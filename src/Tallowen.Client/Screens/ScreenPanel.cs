/*
 * Builds the scene object of one screen and puts off making its widgets until they are needed.
 * ScreenStack calls Build for each screen of a scene; after that either Prepare, ahead of time, or
 * the first OnActivate makes the widgets, whichever comes first. Two flags in the panel keep the
 * making and the first report from happening twice.
 */
namespace Tallowen.Client.Screens;

/// <summary>Stands for a screen in the stack; the widgets are made when it is first opened.</summary>
public sealed class ScreenPanel : Component
{
    public required StackScreen screen;

    /// <summary>
    /// One controller serves all panels. Its conditions ask only for the value Open: if that is set
    /// again while a panel is Closing, it goes to Opening without passing through Closed.
    /// </summary>
    private static readonly AnimatorController Controller = new(new AnimatorLayer(
        "Panel",
        new AnimatorState("Closed", new("0 once\n. a 0:-1", "Closed")) { Tag = "Closed" },
        new AnimatorState("Opening", new("0.22 once\n. a 0:-1 .05:-.98 .32:-.95 .78:0 | size 0:-.06 .3:-.06 .78:.01 1:0", "Opening")),
        new AnimatorState("Opened"),
        new AnimatorState("Closing", new("0.12 once\n. a 0:0 1:-1 | size 0:0 1:-.04", "Closing")))
        .When("Closed", "Opening", static values => values.Is("Open"))
        .When("Closing", "Opening", static values => values.Is("Open"))
        .When("Opening", "Closing", static values => !values.Is("Open"))
        .When("Opened", "Closing", static values => !values.Is("Open"))
        .AtEnd("Opening", "Opened")
        .AtEnd("Closing", "Closed"));

    private bool isMade;
    private bool isSeen;

    /// <summary>The panel of a screen, still without its widgets.</summary>
    public static SceneObject Build(StackScreen screen) => new(screen.Name)
    {
        Layer = Layers.Ui,
        Components =
        [
            new Rect { Place = Place.Fill() },
            new DataContext(),
            new Group(),
            new SortingGroup(),
            new Animator { controller = Controller, useRealTime = true },
            new ScreenPanel { screen = screen },
        ],
    };

    /// <summary>Makes the widgets before anybody opens the screen: then it opens without delay.</summary>
    public void Prepare()
    {
        if (isMade) return;
        Make();
        Binder.BindBelow(Owner);
        NewScreens.Instance.Expect(Owner);
    }

    protected override void OnActivate()
    {
        // Kept apart from isMade, because a panel that Prepare has filled must still report its
        // first showing.
        if (isSeen) return;
        isSeen = true;
        if (!isMade) Make();
        NewScreens.Instance.Tell(Owner.Name);
    }

    private void Make()
    {
        // Set before the widgets are made, so that a call coming back here meanwhile doesn't make
        // them twice.
        isMade = true;
        screen.Make(Owner);
    }
}
