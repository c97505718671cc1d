using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Menus.PetMenu;

/// <summary>The kennel: who lives here is fed, who doesn't leaves footprints.</summary>
public sealed class PetScreen : ScreenDefinition<ChoosePetViewModel>
{
    private static readonly Source<PetItemModel> Pet = new();
    private static readonly Source<RedPointManager> News = new(nameof(RedPointManager));
    private static readonly Source<FightingViewModel> Fighting = new(nameof(FightingViewModel));

    public override string Name => ScreenStates.PetPanel;

    public override Widget Build() => new Panel("Kennel")
    {
        Components = [new StageView { shot = StageShots.Pet }],
        Children =
        [
            Parts.ScreenHead("宠物屋", Model.At(m => m.BackCommand)),
            Parts.Power(Fighting.At(m => m.TotalFighting)),
            Parts.TopBar(),
            new Button("SortPets")
            {
                Skin = Skin.Blue,
                Radius = 36,
                Click = Model.At(m => m.SortPetCommand),
                Place = Place.At(0, 0, 36, 220, 250, 92),
                Children =
                [
                    new Picture("Paw") { Sprite = "Ui_Paw", Place = Place.UpperLeft(14, 8, 76, 76) },
                    new Label("Caption") { Text = "谁跟着跑", Size = 38, Place = Place.UpperLeft(84, 8, 160, 76) },
                ],
            },
            new Panel("LivesHere")
            {
                Visible = Model.At(m => m.IsLock).Is(false), Children =
                [
                    Parts.NamePlate(
                        Model.At(m => m.GradeImageName), Model.At(m => m.Name), Model.At(m => m.LevelInfo, "{0}级"), Model.At(m => m.LevelShare)),
                    Adoption(Place.At(0, 0, 510, 220, 250, 92)),
                ],
            },
            new Panel("LivesElsewhere")
            {
                Visible = Model.At(m => m.IsLock),
                Children = [HeroParts.About(Model.At(m => m.GradeImageName), Model.At(m => m.Name), Model.At(m => m.About))],
            },
            Parts.Paper(
                Parts.WidePaperPlace,
                new Row("Pets")
                {
                    Items = Model.At(m => m.PetItemList), ItemsView = Model.At(m => m.CollectionView), Cell = Door, CellSize = new(128, 196),
                    Spacing = 2, Place = Place.UpperLeft(24, -32, 1040, 196),
                },
                Parts.GrowthTile(
                    "Score", "Icon_task_Score", Model.At(m => m.ScoreCaption), Model.At(m => m.ScoreText), Model.At(m => m.NextScoreText),
                    Place.UpperLeft(36, 168, 498, 122)),
                Parts.GrowthTile(
                    "Coins", "Icon_task_CollectCoin", Model.At(m => m.CoinCaption), Model.At(m => m.CoinText), Model.At(m => m.NextCoinText),
                    Place.UpperLeft(552, 168, 498, 122)),
                Skill(),
                new Panel("Feeding") { Visible = Model.At(m => m.IsLock).Is(false), Children = Feeding() },
                new Panel("Trail") { Visible = Model.At(m => m.IsLock), Children = Trail() }),
        ],
    };

    /// <summary>A door of the kennel; below it who runs along, or how many footprints were found.</summary>
    private static Button Door() => new("Pet")
    {
        Click = Pet.At(m => m.SelectCommand),
        Components = [new HangIn { angle = 0, height = -60 }],
        Children =
        [
            .. PetParts.Door(128, 152, Pet.At(m => m.IsSelect)),
            Runs("First", "领跑", SelectPetPosition.MainPosition),
            Runs("Second", "跟跑", SelectPetPosition.SecondPosition),
            new Label("Footprints")
            {
                Text = Pet.At(m => m.FootprintsDesc), Size = 30, Ink = Ink.Plain, Visible = Pet.At(m => m.IsLock),
                Place = Place.UpperLeft(0, 152, 128, 42),
            },
            new Panel("IsNew") { Visible = Pet.At(m => m.IsNew), Children = [Parts.Tag("新", Skin.Pink, Place.UpperLeft(-2, 0, 50, 40), 8)] },
        ],
    };

    private static Panel Runs(string name, string word, SelectPetPosition position) => new(name)
    {
        Visible = Pet.At(m => m.Position).Is(position), Place = Place.UpperLeft(16, 134, 96, 42), Skin = Skin.Green, Radius = 18, Children =
        [
            new Label("Word") { Text = word, Size = 30, Place = Place.Fill(2, 5, 2, 1) },
        ],
    };

    private static Panel Skill() => new("Skill")
    {
        Skin = Skin.Pale,
        Radius = 30,
        Place = Place.UpperLeft(36, 306, 1014, 126),
        Children =
        [
            new Picture("Icon") { Sprite = Model.At(m => m.SkillIconName), Place = Place.UpperLeft(12, 4, 118, 118) },
            new Label("Name")
            {
                Text = Model.At(m => m.SkillName), Size = 42, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(150, 8, 230, 56),
            },
            new Label("Value")
            {
                Text = Model.At(m => m.SkillValueText), Size = 34, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(390, 10, 330, 54),
            },
            new Label("Para")
            {
                Text = Model.At(m => m.SkillParaText), Size = 34, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(724, 10, 286, 54),
            },
            new Label("Text")
            {
                Text = Model.At(m => m.SkillDesc), Size = 31, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(150, 68, 860, 48),
            },
        ],
    };

    private static Widget[] Feeding() =>
    [
        new Label("FeedTo")
        {
            Text = Model.At(m => m.FeedToDesc), Size = 40, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(40, 446, 220, 56),
        },
        new Bar("Exp") { Value = Model.At(m => m.ExpFillAmount), Place = Place.UpperLeft(262, 460, 560, 32) },
        new Label("ExpText")
        {
            Text = Model.At(m => m.ExpOnPaper), Size = 36, Ink = Ink.Plain, Align = TextAlign.Right, Place = Place.UpperLeft(830, 450, 220, 50),
        },
        Food("SmallPetFood", 0, "BG_icon1"),
        Food("NormalPetFood", 1, "BG_icon1_4"),
        Food("BigPetFood", 2, "BG_icon1_3"),
        new Panel("CanEat")
        {
            Visible = Model.At(m => m.IsMaxLevel).Is(false),
            Children =
            [
                Parts.Action("AutoSelect", "帮我挑", Skin.Blue, Model.At(m => m.AutoSelectCommand), Place.UpperLeft(36, 746, 240, 100)),
                new Panel("Main")
                {
                    Place = Place.UpperLeft(580, 744, 470, 104),
                    Children = [HeroParts.Gold("Feed", Model.At(m => m.FeedCaption), Model.At(m => m.UpgradeCommond), 470)],
                },
            ],
        },
        new Panel("HasEnough") { Visible = Model.At(m => m.IsMaxLevel), Place = Place.UpperLeft(580, 744, 470, 104), Children = [HeroParts.Reached("满级")] },
    ];

    private static Panel Food(string source, int index, string frame)
    {
        var food = new Source<PetFoodItemModel>(source);
        return new(source)
        {
            Skin = Skin.Pale,
            Radius = 30,
            Place = Place.UpperLeft(36 + (index * 348), 514, 318, 206),
            Alpha = food.At(m => m.IsLock).As(static isLocked => isLocked ? 0.45f : 1f),
            Children =
            [
                Parts.Thing("Food", frame, food.At(m => m.IconName), food.At(m => m.Count, "×{0}"), Place.UpperLeft(14, 12, 128, 128)),
                new Panel("Served")
                {
                    Place = Place.UpperLeft(14, 12, 128, 128),
                    Components = [Parts.Flight(food.At(m => m.FxEvent), food.At(m => m.IconName), TargetType.Player, 3)],
                },
                new Label("Name") { Text = food.At(m => m.Name), Size = 31, Ink = Ink.Plain, Place = Place.UpperLeft(148, 12, 166, 46) },
                new Label("Chosen")
                {
                    Text = food.At(m => m.CurrentSelectCount), Size = 62, Ink = Ink.Gold, Place = Place.UpperLeft(156, 56, 146, 80),
                    Components = [new PopBinder { path = food.At(m => m.SelectedSuccessEvent) }],
                },
                Sign("Less", "Ui_Minus", food.At(m => m.DecreaseCountCommand), 14),
                Sign("More", "Ui_Plus", food.At(m => m.AddCountCommand), 166),
            ],
        };
    }

    private static Button Sign(string name, string icon, SourcePath click, float x) => new(name)
    {
        Skin = Skin.Green, Radius = 22, Click = click, Place = Place.UpperLeft(x, 146, 138, 54), Components = [new HoldToRepeat()],
        Children = [new Picture("Sign") { Sprite = icon, Place = Place.Center(46, 46, y: 3) }],
    };

    /// <summary>The way to the boxes in which pets are found.</summary>
    private static Button Adoption(Place place) => new("LuckyDraw")
    {
        Skin = Skin.Blue, Radius = 36, Caption = "领养角", CaptionSize = 48, Click = Model.At(m => m.LuckGrawCommand), Place = place,
        Children = [Parts.News(News.At(m => m.PetIcon))],
    };

    private static Widget[] Trail() =>
    [
        new Panel("Paper") { Skin = Skin.Pale, Radius = 30, Place = Place.UpperLeft(36, 448, 1014, 262) },
        new Label("Count")
        {
            Text = Model.At(m => m.Footprints, "脚印 {0}"), Size = 46, Ink = Ink.Plain, Align = TextAlign.Left,
            Place = Place.UpperLeft(76, 462, 500, 64),
        },
        .. Enumerable.Range(0, 10).Select(static step => new Picture($"Step{step + 1}")
        {
            Sprite = Model.At(m => m.FootprintSteps)
                .As(steps => steps > step ? "Ui_PawOn" : "Ui_PawOff"), Place = Place.UpperLeft(76 + (step * 96), 536 + (step % 2 * 20), 72, 72),
        }),
        new Label("Text")
        {
            Text = Model.At(m => m.FootprintsNeeded, "攒满{0}个，它会自己找上门。"), Size = 34, Ink = Ink.Plain, Align = TextAlign.Left,
            Place = Place.UpperLeft(76, 642, 800, 54),
        },
        Adoption(Place.UpperLeft(36, 746, 240, 100)),
        new Button("Exchange")
        {
            Skin = Model.At(m => m.HasFootprints).As(static isComplete => isComplete ? Skin.Gold : Skin.Grey),
            Radius = 36,
            Click = Model.At(m => m.BuyCommond),
            Place = Place.UpperLeft(296, 746, 250, 100),
            Children =
            [
                new Picture("Icon") { Sprite = Model.At(m => m.FragmentBuyPetIconName), Place = Place.UpperLeft(10, 10, 80, 80) },
                new Label("Count") { Text = Model.At(m => m.FragmentBuyPetCountDesc), Size = 42, Place = Place.UpperLeft(88, 10, 156, 78) },
            ],
        },
        new Panel("Main")
        {
            Place = Place.UpperLeft(580, 744, 470, 104),
            Children = [HeroParts.Gold("Adopt", Model.At(m => m.DirectBuyCostString, "接回家 {0}"), Model.At(m => m.DirectBuyCommand), 470)],
        },
    ];
}
