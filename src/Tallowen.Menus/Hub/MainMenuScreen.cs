namespace Tallowen.Menus.Hub;

/// <summary>The street before the teahouse, where every way begins: who runs on the left, today above, what is played below on the right.</summary>
public sealed class MainMenuScreen : ScreenDefinition<MainMenuViewModel>
{
    private const float SideStep = 180;

    // In a window that is higher than wide screens are, these stay at its foot.
    private static readonly Place Foot = Place.Bottom(1080);

    private static readonly Source<PlayerCharacter> Player = new(PlayerCharacter.BindingName);
    private static readonly Source<RedPointManager> News = new(nameof(RedPointManager));
    private static readonly Source<GameStateManager> State = new(GameStateManager.GameStateManagerString);

    private static readonly Source<PopManager> Offers = new(nameof(PopManager));
    private static readonly Source<GamePackageItemModel> Package = new();

    public override string Name => ScreenStates.MainMenuPanel;

    public override Widget Build() => new Panel("Home")
    {
        Components = [new StageView { shot = StageShots.Hub }],
        Children =
        [
            Parts.PlayerBadge(Player.At(m => m.PlayerIcon), Player.At(m => m.PlayerName), Model.At(m => m.UnlockLevels).As(ShareOfStory)),
            new Button("Portrait") { Click = Model.At(m => m.ProfileCommand), Place = Place.At(0, 1, 36, -27, 375, 126) },
            Parts.TopBar(),
            new Button("Settings") { Icon = "Ui_Gear", Click = Model.At(m => m.SettingCommand), Place = Place.At(1, 1, -21, -36, 69, 72) },
            Who(),
            Counter(),
            Today(),
            new Panel("Offers")
            {
                Components = [new SlideIn { from = new(160, 0), seconds = 0.28f }],
                Children =
                [
                    new Row("Packages")
                    {
                        Spacing = 30,
                        Align = 1,
                        Place = Place.At(1, 1, -48, -339, 474, 138),
                        Children =
                        [
                            OtherPackages(),
                            Offered(Offers.At(m => m.HeroPackage), Side(
                                "HeroPackage", "Icon_gift_TUD", "冬冬", Skin.Pink, Model.At(m => m.StarPackageCommand), 0, 0)),
                            Offered(Offers.At(m => m.PetPackage), Side("PetPackage", "Icon_PG_Pet", "大鹅", Skin.Pink, Model.At(m => m.PetPackageCommand), 0, 0)),
                        ],
                    },
                    new Picture("Finger")
                    {
                        Sprite = "Sticker_Finger", Visible = Model.At(m => m.EnableIndicateFinger), Place = Place.At(1, 1, -160, -400, 120, 120),
                    },
                ],
            },
            new Panel("Says")
            {
                Components = [new IntervalShowPhrase()],
                Children = [Parts.Bubble("Phrase", "", Place.Center(432, 195, x: -450, y: 250), tipsRight: true)],
            },
            Play(),
        ],
    };

    private static float ShareOfStory(int won) => won / (float)Math.Max(1, GameDataSet.Instance.levelDataDictionary.Count);

    /// <summary>A package that was bought leaves no gap.</summary>
    private static Panel Offered(SourcePath package, Button button) =>
        new("Offered") { Place = Place.Center(138, 138), Item = package, Visible = Package.At(m => m.IsOwnPackage).Is(false), Children = [button] };

    private static Button OtherPackages()
    {
        (PackageCategoryFlag Category, string Name)[] packages =
        [
            (PackageCategoryFlag.NewPlayerBundle, "New"), (PackageCategoryFlag.CoinLuckyBundle, "Lucky"), (PackageCategoryFlag.FragmentBundle, "Frag"),
            (PackageCategoryFlag.RENCharacterBundle, "REN"), (PackageCategoryFlag.OBCharacterBundle, "OB"), (PackageCategoryFlag.MILCharacterBundle, "MIL"),
        ];
        return new("OtherPackages")
        {
            Skin = Skin.Pink,
            Radius = 42,
            Place = Place.Center(138, 138),
            Clicked = static () => Scene.Find<AutoDisplayPackage>()?.OpenCurrentPackage(),
            Components = [new AutoDisplayPackage
            {
                packageItemConfig = [.. packages.Select(static package => new AutoDisplayPackage.ItemUnit(package.Category, $"Icon_PG_{package.Name}", 4))],
            }],
            Children =
            [
                new Picture("Icon") { Sprite = "Icon_PG_New", Place = Place.Center(138, 138, y: 12) },
                new Label("Caption") { Text = "礼包", Size = 38, Place = Place.Bottom(50, -18) },
            ],
        };
    }

    private static Panel Who() => new("Who")
    {
        Components = [new SlideIn { from = new(-200, 0) }],
        Children =
        [
            Side("CharacterButton", "Icon_juese_touxiang_2", "后台", Skin.Violet, Model.At(m => m.RoleCommand), 48, 162, News.At(m => m.RoleIcon)),
            Side(
                "WeaponButton", "Icon_WP_Bow", "兵器架", Skin.Blue, Model.At(m => m.ArmorCommand), 48, 162 + SideStep,
                News.At(m => m.WeaponIcon), Model.At(m => m.HasNewWeapon)),
            new FeatureButton("PetHouse", ConditionTutorialStage.UnlockPetAnimation)
            {
                Place = Place.UpperLeft(48, 162 + (2 * SideStep), 138, 138),
                Open = Side("PetButton", "Icon_PET_Owl", "宠物屋", Skin.Green, Model.At(m => m.PetCommand), 0, 0, News.At(m => m.PetIcon)),
                Locked = Side("PetLock", "Icon_PET_Owl", "宠物屋", Skin.Grey, Model.At(m => m.PetLockCommand), 0, 0),
            },
            Side("ImprintButton", "icon_seal_water", "印章盒", Skin.Violet, Model.At(m => m.ImprintCommand), 48, 162 + (3 * SideStep)),
        ],
    };

    private static Panel Counter() => new("Counter")
    {
        Place = Foot,
        Components = [new SlideIn { from = new(0, -200) }],
        Children =
        [
            Side("ShopButton", "Icon_PG_CoinB", "铺子", Skin.Blue, Model.At(m => m.ShopCommand), 48, 894),
            Side("BoxButton", "Icon_SP_Box", "道具箱", Skin.Blue, Model.At(m => m.TimerDropsCommand), 222, 894, News.At(m => m.TimeGachaboxIcon)),
            Side(
                "VipButton", Player.At(m => m.VipLevel).As(static level => $"Icon_vip_{level}"),
                "贵客", Skin.Blue, Model.At(m => m.VIPCommand), 396, 894, News.At(m => m.VipIcon)),
            Side("AvatarButton", "Icon_HD_Lantern", "戏服间", Skin.Violet, Model.At(m => m.AvatarCommand), 570, 894),
            Side("BagButton", "Icon_FE_Metal", "百宝箱", Skin.Green, Model.At(m => m.BagCommand), 744, 894),
        ],
    };

    private static Panel Today() => new("Today")
    {
        Components = [new SlideIn { from = new(160, 0) }],
        Children =
        [
            Small("SignButton", "Icon_SP_Sign2", "茶卡", Model.At(m => m.SignCommand), 0, News.At(m => m.DailyMissionIcon)),
            Small("MissionButton", "Ui_Bookmark", "书签", Model.At(m => m.MissionCommand), 1, News.At(m => m.MissionIcon)),
            Small("AchievementButton", "Icon_jiangbei_3", "名场面", Model.At(m => m.AchivementCommand), 2, News.At(m => m.AchievementIcon)),
            Small("MailButton", "Icon_attack_2", "信箱", Model.At(m => m.MailBoxCommand), 3, News.At(m => m.MailIcon)),
            Small("FriendButton", "Icon_juese_touxiang_4", "拼桌", Model.At(m => m.FriendCommand), 4),
        ],
    };

    private static Panel Play() => new("Play")
    {
        Place = Foot,
        Components = [new SlideIn { from = new(220, 0), seconds = 0.3f }],
        Children =
        [
            new FeatureButton("Endless", ConditionTutorialStage.UnlockEndlessMode)
            {
                Place = Place.At(1, 1, -48, -648, 456, 132),
                LockPlace = Place.UpperLeft(24, 12, 108, 108),
                Open = Serial(
                    "EndlessButton", Skin.Violet, Model.At(m => m.EndlessCommand), Player.At(m => m.PlayerLadderName), Ink.Gold,
                    new Picture("Medal") { Sprite = Player.At(m => m.PlayerLadderIcon), Place = Place.UpperLeft(-15, -12, 162, 162) }),
                Locked = Serial("EndlessLock", Skin.Grey, Model.At(m => m.EndlessLockCommand), "送完第6集开更", Ink.White),
            },
            new Button("ChallengeButton")
            {
                Skin = Skin.Gold,
                Radius = 87,
                Click = Model.At(m => m.StoryNodeCommand),
                Place = Place.At(1, 1, -48, -810, 456, 222),
                Components = [new Breathe(), new KeyStart()],
                Children =
                [
                    new Picture("Book") { Sprite = "Icon_chapter_1", Place = Place.UpperLeft(-24, 12, 186, 186) },
                    new Label("Caption") { Text = "开讲", Size = 99, Place = Place.UpperLeft(138, 20, 300, 123) },
                    new Label("Episode")
                    {
                        Text = State.At(m => m.StateMsg.UnlockedLevels).As(NewestEpisode), Size = 40,
                        Ink = Ink.Gold, Place = Place.UpperLeft(138, 138, 300, 51),
                    },
                    Parts.News(News.At(m => m.StoryLevelIcon)),
                ],
            },
        ],
    };

    private static string NewestEpisode(int newest) =>
        GameStateManager.Instance is { } story && story.ToldEpisodes >= story.LevelNodeList.Count ? "三卷都讲完了" : $"第{newest}集";

    private static Button Serial(string name, Skin skin, SourcePath click, Bound<string> text, Ink ink, params ReadOnlySpan<Widget> more) => new(name)
    {
        Skin = skin,
        Radius = 54,
        Click = click,
        Children =
        [
            .. more,
            new Label("Caption") { Text = "长篇连载", Size = 54, Align = TextAlign.Left, Place = Place.UpperLeft(147, 8, 294, 66) },
            new Label("Ladder") { Text = text, Size = 38, Ink = ink, Align = TextAlign.Left, Place = Place.UpperLeft(147, 69, 294, 45) },
        ],
    };

    private static Button Side(
        string name, Bound<string> icon, string caption, Skin skin, SourcePath click, float x, float y,
        SourcePath<bool>? news = null, SourcePath<bool>? more = null) => new(name)
    {
        Skin = skin,
        Radius = 42,
        Click = click,
        Place = Place.UpperLeft(x, y, 138, 138),
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.Center(138, 138, y: 12) },
            new Label("Caption") { Text = caption, Size = 38, Place = Place.Bottom(50, -18) },
            .. Badge(news), .. Badge(more),
        ],
    };

    private static Button Small(string name, string icon, string caption, SourcePath click, int index, SourcePath<bool>? news = null) => new(name)
    {
        Click = click,
        Place = Place.At(1, 1, (index * 112.5f) - 496.5f, -150, 105, 126),
        Children =
        [
            new Panel("Glass") { Skin = Skin.Dark, Radius = 30 },
            new Picture("Icon") { Sprite = icon, Place = Place.At(0.5f, 1, 0, 6, 96, 96) },
            new Label("Caption") { Text = caption, Size = 32, Place = Place.Bottom(42, 6) },
            .. Badge(news),
        ],
    };

    private static IEnumerable<Widget> Badge(SourcePath<bool>? news) => news is { } path ? [Parts.News(path)] : [];
}
