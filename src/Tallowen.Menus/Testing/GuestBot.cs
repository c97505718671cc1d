using Tallowen.Engine.Testing;

namespace Tallowen.Menus.Testing;

/// <summary>Plays the whole game like somebody new: taps what the guide's hand points at, goes on to the next episode where nobody leads him, and leaves the running to another bot.</summary>
/// <param name="runner">Plays the runs.</param>
public sealed class GuestBot(IBot runner) : IBot
{
    /// <summary>Frames between two taps: boxes need time to open.</summary>
    private const int Rest = 24;

    /// <summary>After so many taps in vain he tries the way back.</summary>
    private const int Patience = 8;

    /// <summary>What leads on, the most urgent first.</summary>
    private static readonly string[] Ways =
    [
        "Collect", "CollectAccessory", "Confirm", "StartLevel", "NextEpisode", "Again", "ContinueChallenge", "ChallengeButton", "Story", StartupScene.SplashPanel,
    ];

    /// <summary>What a run asks: riddles, and whether to go on after a fall.</summary>
    private static readonly string[] Answers = ["Enough", "GiveUp", "Card", "Answer"];

    private Vector2 finger;
    private int idle;

    public void Play(InputFrame next)
    {
        var isRunning = PlayerController.Instance is not null;
        if (isRunning) runner.Play(next);
        next.Pointer = finger;
        if (Clock.Frame % Rest != 0) return;
        if ((isRunning ? First(Answers) : Wanted()) is { } place)
        {
            (finger, idle) = (place, 0);
            next.Pointer = place;
            next.IsPointerDown = true;
        }
        else if (!isRunning && ++idle % Patience == 0)
        {
            next.Press(Key.Escape);
        }
    }

    private static Vector2? Wanted()
    {
        if (Scene.Find<TutorialGuideManagerTRIVO>() is { IsTutorialViewEnabled: true } guide)
            return guide.hand.Active ? guide.halo.Rect!.Area.Center : Display.CanvasSize / 2;
        return First(Ways);
    }

    private static Vector2? First(string[] names)
    {
        foreach (var name in names)
            if (HeadlessScene.PlaceToTap(name) is { } place) return place;
        return null;
    }
}
