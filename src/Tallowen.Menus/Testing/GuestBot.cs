using Tallowen.Engine.Testing;

namespace Tallowen.Menus.Testing;

/// <summary>
/// Plays the whole game like somebody new: taps what the guide's hand points at, goes on to the next episode where nobody leads him,
/// and leaves the running to another bot. He takes what waits behind red points. When he has lost he spends his gold on the weapon,
/// or earns some in an episode that he has won before, as he does when stars are missing; when his tea is out he buys some.
/// </summary>
/// <param name="runner">Plays the runs.</param>
/// <param name="expert">Plays those on roads that he has run before.</param>
public sealed class GuestBot(IBot runner, IBot expert) : IBot
{
    /// <summary>Frames between two taps: boxes need time to open.</summary>
    private const int Rest = 24;

    /// <summary>After so many taps in vain he tries the way back.</summary>
    private const int Patience = 8;

    /// <summary>No episode costs more tea.</summary>
    private const int EnoughTea = 10;

    /// <summary>What is his already, and what only wants an answer.</summary>
    private static readonly string[] Gifts = ["Collect", "CollectAccessory", "Confirm", "Sign", "Claim", "FreeClaim", "Continue", "Later", "No", "Yes"];

    /// <summary>What leads on, the most urgent first.</summary>
    private static readonly string[] Ways =
    [
        "StartLevel", "NextEpisode", "StoryBook", "ContinueChallenge", "ChallengeButton", "Story", StartupScene.SplashPanel,
    ];

    /// <summary>What a run asks: riddles, and whether to go on after a fall.</summary>
    private static readonly string[] Answers = ["Enough", "GiveUp", "Card", "Answer"];

    private readonly List<Selectable> buttons = [];

    /// <summary>Buttons with a red point that he has followed since the last run.</summary>
    private readonly HashSet<SceneObject> followed = [];

    private readonly HashSet<string> roads = [];

    /// <summary>He runs an old episode first: he has lost and can't pay for a better weapon, or lacks stars for the next volume.</summary>
    private bool practises;

    /// <summary>He has lost, can pay for a better weapon, and hasn't come to the rack yet.</summary>
    private bool wantsWeapon;
    private IBot? running;
    private Vector2 finger;
    private int idle;

    private static PlayerCharacter Purse => PlayerCharacter.Instance;

    private static bool CanUpgrade => BagManager.Instance.CurrentWeaponItem is { IsMaxLevel: false } weapon && weapon.UpgradeCostPrice <= Purse.Gold;

    public void Play(InputFrame next)
    {
        var isRunning = Scene.Find<PlayerController>() is not null;
        if (isRunning)
        {
            running ??= roads.Add(Scene.Name) ? runner : expert;
            running.Play(next);

            // Who steps aside under somebody's broom runs into him.
            if (next.Keys != 0 && PlayerController.Instance is { Hsm.CurrentStateName: PlayerControllerStateName.SlideState }) next.Keys = 0;
            followed.Clear();
            practises = wantsWeapon = false;
        }
        else
        {
            running = null;
        }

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

    private Vector2? Wanted()
    {
        if (Scene.Find<TutorialGuideManagerTRIVO>() is { IsTutorialViewEnabled: true } guide)
            return guide.hand.Active ? guide.halo.Rect!.Area.Center : Display.CanvasSize / 2;
        if (Scene.Find<StatisticViewModel>() is { IsSuccess: false })
        {
            // Whatever the advice is: he believes in his weapon.
            (practises, wantsWeapon) = (!CanUpgrade, CanUpgrade);
            if (wantsWeapon && HeadlessScene.PlaceToTap("Back") is { } back) return back;
        }

        if (ScreenManagerEx.Instance?.GetPeekStateName() == ScreenStates.WeaponPanel) wantsWeapon = false;
        if (wantsWeapon && HeadlessScene.PlaceToTap("WeaponButton") is { } rack) return rack;

        // Out of tea: the way to the shop, where he buys some.
        if (Purse.Stamina < EnoughTea && MessageBoxManager.Instance?.TopBox == ScreenStates.GeneralTextMessagebox) return HeadlessScene.PlaceToTap("Yes");
        if (MessageBoxManager.Instance?.TopBox == UnlockLevelBox.BoxName) practises = true;
        buttons.Clear();
        Scene.FindAll(buttons);

        // An episode whose runs are used up for today can't be started.
        var ways = GameStateManager.Instance.SelectedLevelNode is { ChallengeCount: 0 } ? Ways[1..] : Ways;
        return First(Gifts) ?? Last(IsWorthIt) ?? Last(HasNews) ?? First(ways);
    }

    private static Vector2? First(string[] names)
    {
        foreach (var name in names)
            if (HeadlessScene.PlaceToTap(name) is { } place) return place;
        return null;
    }

    /// <summary>Goods and episodes get larger towards the end.</summary>
    private Vector2? Last(Func<SceneObject, bool> isWanted)
    {
        for (var i = buttons.Count - 1; i >= 0; i--)
            if (HeadlessScene.PlaceToTap(buttons[i].Owner) is { } place && isWanted(buttons[i].Owner)) return place;
        return null;
    }

    /// <summary>What he pays for, and where he earns it.</summary>
    private bool IsWorthIt(SceneObject button) => button.Name switch
    {
        "Upgrade" => CanUpgrade,
        "EvolveWeapon" => Scene.Find<WeaponEvolveViewModel>() is { MissingPieces: 0 } weapon && weapon.EvolveCost <= Purse.Gold,
        "Buy" => Purse.Stamina < EnoughTea && button.GetAbove<DataContext>()?.Source is HeartShopItemModel tea
            && tea.NestedShopItemData.IntPrice <= Purse.Diamond,
        "Open" => practises && button.GetAbove<DataContext>()?.Source is LevelNodeInfo episode && IsLacking(episode),
        "Closed" => practises && GameStateManager.Instance.LevelNodeList.LastOrDefault(IsLacking) is { } old
            && Scene.Named($"Volume{old.ChapterID}") is { } volume && HeadlessScene.IsPartOf(button, volume),
        _ => false,
    };

    /// <summary>He has won it, and may still earn stars there today.</summary>
    private static bool IsLacking(LevelNodeInfo episode) => episode is { NodeStarNumber: > 0 and < 3, ChallengeCount: > 0 };

    /// <summary>A red point, or a chest that shines.</summary>
    private bool HasNews(SceneObject button) => (button.Find("News") ?? button.Find("Ready")) is { ActiveInScene: true } && followed.Add(button);
}
