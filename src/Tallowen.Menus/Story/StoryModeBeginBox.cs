namespace Tallowen.Menus.Story;

/// <summary>The ticket to an episode. When the start is granted, its stub is torn off and the curtain opens.</summary>
public sealed class StoryModeBeginBox : ScreenDefinition<LevelBeginViewModel>
{
    /// <summary>With this share of the advised attack each episode is won more often than not.</summary>
    private const float Fair = 0.65f;

    public override string Name => ScreenStates.StoryModeBeginMessageBox;

    public override bool IsNear => true;

    public override void Try() => GameStateManager.Instance.CurrentUnlockedLevelNode?.ClickLevelNode?.Execute();

    public override Widget Build() => new Panel("Box")
    {
        Children =
        [
            Parts.Shade(),
            new Panel("Ticket")
            {
                Place = Place.Center(StoryPictures.TicketWidth, StoryPictures.TicketHeight),
                Children =
                [
                    new Picture("Paper") { Sprite = "Ui_Ticket" },
                    .. Task(),
                    .. Strength(),
                    new Label("RewardsTitle") { Text = "看赏", Size = 38, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(48, 429, 180, 54) },
                    new Label("Luck")
                    {
                        Text = "后几样碰运气", Size = 30, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.UpperLeft(141, 432, 300, 51),
                    },
                    Parts.RewardRow("Rewards", Model.At(m => m.RewardList), 147, Place.UpperLeft(45, 486, 780, 150)),
                    Stub(isFlying: false),
                    Stub(isFlying: true),
                    new Panel("Head")
                    {
                        Skin = Skin.Violet,
                        Radius = 36,
                        Place = Place.UpperLeft(195, -30, 480, 81),
                        Children = [new Label("Episode") { Text = Model.At(m => m.LevelName), Size = 50, Place = Place.Fill(0, 10, 0, 2) }],
                    },
                    Parts.CloseButton(Model.At(m => m.BackCommand)),
                ],
            },
        ],
    };

    private static Widget[] Task() =>
    [
        new Picture("TaskIcon") { Sprite = Model.At(m => m.TaskIconName), Place = Place.UpperLeft(39, 63, 204, 204) },
        new Label("Task")
        {
            Text = Model.At(m => m.TaskDescription), Size = 48, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(264, 72, 580, 75),
        },
        new Bar("Progress") { Value = Model.At(m => m.TagetProgress), Skin = Skin.Gold, Place = Place.UpperLeft(267, 195, 525, 27) },
        .. Target(1, Model.At(m => m.TargetValueA)),
        .. Target(2, Model.At(m => m.TargetValueB)),
        .. Target(3, Model.At(m => m.TargetValueC)),
    ];

    private static Widget[] Target(int star, SourcePath<int> value)
    {
        var x = 267 + (525 * star / 3f);
        return
        [
            new Picture($"NoStar{star}") { Sprite = "Ui_StarOff", Place = Place.UpperLeft(x - 45, 159, 90, 90) },
            new Picture($"Star{star}")
            {
                Sprite = "Ui_Star", Visible = Model.At(m => m.CurrentStar).As(reached => reached >= star),
                Place = Place.UpperLeft(x - 45, 159, 90, 90),
            },
            new Label($"Target{star}") { Text = value, Size = 38, Ink = Ink.Plain, Place = Place.UpperLeft(x - 60, 243, 120, 45) },
        ];
    }

    private static Widget[] Strength() =>
    [
        new Panel("Attack")
        {
            Skin = Skin.Pale,
            Radius = 24,
            Place = Place.UpperLeft(45, 318, 378, 93),
            Children =
            [
                new Picture("Icon") { Sprite = "Ui_Attack", Place = Place.UpperLeft(9, 9, 75, 75) },
                OwnAttack("Enough", Ink.Better, static share => share >= 1), OwnAttack("Fair", Ink.Plain, static share => share is >= Fair and < 1),
                OwnAttack("TooLittle", Ink.Red, static share => share < Fair),
                new Label("Advice")
                {
                    Text = Model.At(m => m.RecommandCapacity, "三星推荐{0}"), Size = 30, Ink = Ink.Plain,
                    Align = TextAlign.Left, Place = Place.UpperLeft(210, 21, 165, 54),
                },
            ],
        },
        new Panel("Best")
        {
            Skin = Skin.Pale,
            Radius = 24,
            Place = Place.UpperLeft(441, 318, 378, 93),
            Children =
            [
                new Picture("Icon") { Sprite = "Icon_guanka_defen", Place = Place.UpperLeft(9, 6, 81, 81) },
                new Label("Title") { Text = "最高", Size = 35, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(105, 21, 105, 54) },
                new Label("Score")
                {
                    Text = Model.At(m => m.BestScore, "{0:#,0}"), Size = 45, Ink = Ink.Plain,
                    Align = TextAlign.Right, Place = Place.UpperLeft(186, 15, 177, 63),
                },
            ],
        },
    ];

    private static Label OwnAttack(string name, Ink ink, Func<float, bool> visible) => new(name)
    {
        Text = Model.At(m => m.TotalAttack, "{0:0}"), Size = 60, Ink = ink, Visible = Model.At(m => m.AttackShare).As(visible),
        Place = Place.UpperLeft(99, 6, 120, 81),
    };

    /// <summary>Who runs, and the start with its price in tea.</summary>
    private static Panel Stub(bool isFlying) => new(isFlying ? "TornStub" : "Stub")
    {
        Visible = Model.At(m => m.IsFlying).Is(isFlying),
        Components = isFlying ? [new FlyAway()] : [],
        Children =
        [
            new Picture("Paper") { Sprite = "Ui_TicketStub" },
            new Picture("Hero") { Sprite = Model.At(m => m.RoleIconName), Place = Place.UpperLeft(918, 45, 234, 234) },
            new Label("HeroName") { Text = Model.At(m => m.RoleName), Size = 42, Ink = Ink.Plain, Place = Place.UpperLeft(885, 276, 300, 57) },
            RelayButton.Build(Model.At(m => m.RelayCommand), Place.UpperLeft(945, 357, 210, 87)),
            new Button(isFlying ? "Started" : "StartLevel")
            {
                Skin = Skin.Gold,
                Radius = 60,
                Click = Model.At(m => m.StartStoryLevelCommand),
                Place = Place.UpperLeft(876, 486, 324, 159),
                Components = [new Breathe(), new KeyStart()],
                Children =
                [
                    new Label("Caption") { Text = "开讲", Size = 69, Place = Place.UpperLeft(0, 9, 324, 81) },
                    new Picture("Tea") { Sprite = "Icon_tili", Place = Place.UpperLeft(93, 87, 66, 66) },
                    new Label("Price") { Text = Model.At(m => m.StoryUseHeart), Size = 45, Align = TextAlign.Left, Place = Place.UpperLeft(165, 90, 90, 57) },
                ],
            },
        ],
    };
}
