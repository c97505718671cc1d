/*
 * Holds the strings by which screens and boxes are opened and looked up, and opens the general
 * text box for common messages. The three Pop methods each fill a MessageBoxArgs and hand it to
 * Open, which passes it to the current IMessageBoxes. The register methods hand their arguments on
 * to the current ScreenManagerEx. The class keeps no state; without a current instance of those
 * services, the calls that need them do nothing.
 */
namespace Tallowen.Client.Screens;

/// <summary>The names of all screens and boxes, and the general text box in its usual forms.</summary>
public static class ScreenStates
{
    /// <summary>
    /// With nameof the text follows the identifier, so renaming the constant also changes the name
    /// that is looked up. A saved StateMemento holds such names too: if its top name no longer
    /// equals that of any screen state, the saved way is dropped and the menus start afresh.
    /// </summary>
    public const string MainMenuPanel = nameof(MainMenuPanel);
    public const string ShopPanel = nameof(ShopPanel);
    /// <summary>
    /// The text differs from the identifier here, so nameof would give another name. ScreenStack
    /// finds panels by exact text, capitals included.
    /// </summary>
    public const string RolePanel = "RoleMenuPanel";
    public const string MissionPanel = nameof(MissionPanel);
    public const string AchievementPanel = nameof(AchievementPanel);
    public const string ImprintPanel = nameof(ImprintPanel);
    public const string WeaponPanel = "WeaponMenuPanel";
    public const string LuckDrawPanel = nameof(LuckDrawPanel);
    public const string PetPanel = nameof(PetPanel);
    public const string GameStoryPanel = nameof(GameStoryPanel);
    public const string TimerDropsPanel = nameof(TimerDropsPanel);
    public const string EndlessPanel = nameof(EndlessPanel);
    public const string RankPanel = nameof(RankPanel);
    public const string VIPPanel = nameof(VIPPanel);
    public const string CustomizationPanel = nameof(CustomizationPanel);
    public const string WeaponEvolvePanel = nameof(WeaponEvolvePanel);
    public const string BagPanel = nameof(BagPanel);
    public const string PlayerDetailPanel = nameof(PlayerDetailPanel);
    public const string AvatarPanel = nameof(AvatarPanel);
    public const string WeaponRunesMessageBox = nameof(WeaponRunesMessageBox);
    public const string StoryModeBeginMessageBox = nameof(StoryModeBeginMessageBox);
    public const string StarDropsMessageBox = nameof(StarDropsMessageBox);
    public const string SettingMessageBox = nameof(SettingMessageBox);
    /// <summary>
    /// Judged by its text, not by its identifier: it doesn't end in "MessageBox", so the default
    /// rule of StackScreen.Kind makes a screen of this name a state, unless that screen says
    /// otherwise.
    /// </summary>
    public const string SignMessageBox = "SignInPanel";
    public const string TimeGachaboxMessageBox = "TimeGachaBoxMessageBox";
    public const string PetGachaboxMessageBox = nameof(PetGachaboxMessageBox);
    public const string CollectFragmentMessageBox = nameof(CollectFragmentMessageBox);
    public const string CurrencyMessagebox = "CurrencyMessageBox";
    public const string CollectRewardMessageBox = nameof(CollectRewardMessageBox);
    public const string PlayerInfoMessageBox = nameof(PlayerInfoMessageBox);
    public const string PlayerChangeNameMessageBox = nameof(PlayerChangeNameMessageBox);
    public const string SkillPreviewMessageBox = nameof(SkillPreviewMessageBox);
    public const string MailBoxMessageBox = nameof(MailBoxMessageBox);
    public const string MailInfoMessageBox = nameof(MailInfoMessageBox);
    public const string RuleMessageBox = nameof(RuleMessageBox);
    public const string CollectionMessageBox = nameof(CollectionMessageBox);
    public const string ItemInfoMessageBox = nameof(ItemInfoMessageBox);
    /// <summary>
    /// The small b does no harm to the default rule of StackScreen.Kind, which ignores case when it
    /// looks for the ending. The lookup of panels in ScreenStack does not ignore it, so the
    /// spelling must stay the same everywhere.
    /// </summary>
    public const string GeneralTextMessagebox = nameof(GeneralTextMessagebox);
    public const string NetworkMessageBox = nameof(NetworkMessageBox);
    public const string LadderToEndlessMessageBox = nameof(LadderToEndlessMessageBox);
    public const string AboutUsMessageBox = nameof(AboutUsMessageBox);
    public const string FeedbackMessageBox = nameof(FeedbackMessageBox);
    public const string ExchangeCodeMessageBox = nameof(ExchangeCodeMessageBox);
    public const string GameExitMessageBox = "GameExitMessagebox";
    public const string MaskMessageBox = nameof(MaskMessageBox);
    public const string QuestionMessagebox = nameof(QuestionMessagebox);
    public const string RelayMessageBox = nameof(RelayMessageBox);
    public const string SellItemMessageBox = nameof(SellItemMessageBox);
    public const string BenefitsBundleMessagebox = nameof(BenefitsBundleMessagebox);
    public const string BigDiamondBundleMessagebox = nameof(BigDiamondBundleMessagebox);
    public const string ClearLevelBundleMessagebox = nameof(ClearLevelBundleMessagebox);
    public const string ClearLevelMessagebox = nameof(ClearLevelMessagebox);
    public const string CoinBundleMessagebox = nameof(CoinBundleMessagebox);
    public const string HugeDiamondBundleMessagebox = nameof(HugeDiamondBundleMessagebox);
    public const string ImprintBundleMessagebox = nameof(ImprintBundleMessagebox);
    public const string NewPlayerBundleMessagebox = nameof(NewPlayerBundleMessagebox);
    public const string PetBundleMessagebox = nameof(PetBundleMessagebox);
    public const string SmallDiamondBundleMessagebox = nameof(SmallDiamondBundleMessagebox);
    public const string AllDragonMessagebox = nameof(AllDragonMessagebox);
    public const string RayWeaponMessagebox = nameof(RayWeaponMessagebox);
    public const string FistWeaponMessagebox = nameof(FistWeaponMessagebox);
    public const string SpearWeaponMessagebox = nameof(SpearWeaponMessagebox);
    public const string BladeWeaponMessagebox = nameof(BladeWeaponMessagebox);
    public const string AxeWeaponMessagebox = nameof(AxeWeaponMessagebox);
    public const string CannonWeaponMessagebox = nameof(CannonWeaponMessagebox);
    public const string LadderUpMessageBox = nameof(LadderUpMessageBox);
    public const string SortPetMessageBox = nameof(SortPetMessageBox);
    public const string FriendPanel = nameof(FriendPanel);
    public const string InviteMessageBox = nameof(InviteMessageBox);
    public const string NoticeboardMessageBox = nameof(NoticeboardMessageBox);
    public const string AdvertisementPanel = nameof(AdvertisementPanel);

    /// <summary>
    /// Heading of the level and gachabox messages, and of a general message whose caller gives a
    /// null or empty title.
    /// </summary>
    private const string Title = "提 示";

    /// <summary>
    /// Without a ScreenManagerEx the registration is dropped silently and not made up for later, so
    /// call this only once the manager exists.
    /// </summary>
    public static void RegisterStateEvent(string name, Action? enter, Action? exit) => ScreenManagerEx.Instance?.RegisterStateEvent(name, enter, exit);

    public static void UnregisterStateEvent(string name, Action? enter, Action? exit) => ScreenManagerEx.Instance?.UnregisterStateEvent(name, enter, exit);

    /// <summary>
    /// Separate from the enter and exit events: this one is for coming back to a state from a saved
    /// way, not for each opening.
    /// </summary>
    public static void RegisterMementoStateEvent(string name, Action? restore) => ScreenManagerEx.Instance?.RegisterMementoStateEvent(name, restore);

    public static void UnregisterMementoStateEvent(string name, Action? restore) => ScreenManagerEx.Instance?.UnregisterMementoStateEvent(name, restore);

    /// <summary>Says something that the player has to answer.</summary>
    public static void PopGeneralTextMessagebox(string? title, string message, Action<MessageBoxResult>? callback = null) => Open(new()
    {
        titleText = string.IsNullOrEmpty(title) ? Title : title, messageText = message, resultCallback = callback ?? Nothing,
    });

    /// <summary>Says why a level can't begin; without strength it tells when there is enough, and leads to the shop.</summary>
    /// <param name="result">The answer of the rules.</param>
    /// <param name="hearts">What the level costs.</param>
    public static void PopLevelResultMessagebox(LevelResult result, int hearts = 0)
    {
        // This one case decides the rest of the box: the waiting time, the second button, the
        // label of the first and what a yes does.
        var needsHearts = result == LevelResult.NotEnoughHeart;
        // The player is asked only when strength is lacking. If TimeOfHearts gives null, the line
        // about waiting is left out and the hint stands alone.
        var wait = needsHearts && PlayerCharacter.Instance.TimeOfHearts(hearts) is { } time ? $"\n等到{ClockTime(time)}，就够跑一回。" : "";
        Open(new()
        {
            titleText = Title,
            messageText = GameDataSet.Instance.GetLevelResultHintText(result) + wait,
            noText = needsHearts ? "算了" : "",
            yesText = GameDataSet.GetHintText(needsHearts ? "Btn_Text_Goto" : "Btn_Text_Confirm"),
            resultCallback = answer =>
            {
                // The callback hears each answer, so it must sort them out itself: for any other
                // result even a yes ends here, and with too little strength a no does as well.
                if (!needsHearts || answer != MessageBoxResult.Yes) return;
                // The page is chosen before the shop is pushed, so the choice is already made when
                // the shop opens. Each step is skipped by itself if its service is absent.
                IShopPages.Instance?.ChooseHearts();
                ScreenManagerEx.Instance?.PushState(ShopPanel);
            },
        });
    }

    /// <summary>Says why a box stays closed.</summary>
    public static void PopGachaboxResultMessagebox(GachaboxResult result) => Open(new()
    {
        titleText = Title,
        messageText = GameDataSet.Instance.GetGachaboxResultHintText(result),
        yesText = GameDataSet.GetHintText("Btn_Text_Confirm"),
        resultCallback = Nothing,
    });

    /// <summary>
    /// All messages of this class pass through here. If there is no IMessageBoxes, nothing is shown
    /// and resultCallback isn't called from here, so callers must not count on an answer.
    /// </summary>
    private static void Open(MessageBoxArgs args) => IMessageBoxes.Instance?.Open(GeneralTextMessagebox, args);

    /// <summary>To the next full minute.</summary>
    private static string ClockTime(DateTime time)
    {
        // One tick less than a minute rounds up without moving a time that is already full:
        // 10:00:00 becomes 10:00:59.9999999 and shows as 10:00, while 10:00:01 becomes
        // 10:01:00.9999999 and shows as 10:01. Cutting the seconds off instead would name a minute
        // in which the strength isn't there yet.
        var shown = time.AddMinutes(1).AddTicks(-1);
        // The day is taken from the rounded time, not from the given one: at 23:50, a time of
        // 23:59:30 today rounds into the next day and reads 明天00:00.
        return $"{(shown.Date > Clock.Now.Date ? "明天" : "")}{shown:HH:mm}";
    }

    /// <summary>
    /// Stands in where no answer matters, so that resultCallback is never left null by the methods
    /// here.
    /// </summary>
    private static void Nothing(MessageBoxResult result)
    {
    }
}
