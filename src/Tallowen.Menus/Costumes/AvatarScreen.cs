/*
 * Lays out the wardrobe as a tree of widgets bound to CustomizationViewModel: the chosen piece, a
 * rail of hangers, growth figures, a sell button, one main button and four tabs. It holds no state
 * of its own; clicks go to the model's commands, and visibility follows the model's properties.
 * CommandState decides the most, since it picks the main button and swaps the figures for a hint
 * while nothing is chosen. The rail's cells are built by Hanger and bound to single pieces
 * instead.
 */
namespace Tallowen.Menus.Costumes;

/// <summary>The wardrobe: clothes hang on a rail, one tab for each place of the body.</summary>
public sealed class AvatarScreen : ScreenDefinition<CustomizationViewModel>
{
    /// <summary>
    /// Paths inside one hanger start here, at the row's own item; paths from Model belong to the
    /// wardrobe as a whole. Mixing them up would bind a card to the wrong object.
    /// </summary>
    private static readonly Source<AccessoryItemModel> Piece = new();
    /// <summary>
    /// The total fighting figure lives in another view model, which is reached by name.
    /// </summary>
    private static readonly Source<FightingViewModel> Fighting = new(nameof(FightingViewModel));

    public override string Name => ScreenStates.AvatarPanel;

    /// <summary>
    /// Five panels lie on one spot at 530, 744: the four from Main, and Worn. Each waits for a
    /// different CommandState, so at most one is seen, and None shows none of them. A new state
    /// needs a panel of its own here, or the spot stays bare.
    /// </summary>
    public override Widget Build() => new Panel("Wardrobe")
    {
        Components = [new StageView { shot = StageShots.Wardrobe }],
        Children =
        [
            Parts.ScreenHead("戏服间", Model.At(m => m.BackCommand)),
            Parts.Power(Fighting.At(m => m.TotalFighting)),
            Parts.TopBar(),
            new Panel("Chosen")
            {
                Visible = IsAny(),
                Children = [HeroParts.About(Model.At(m => m.GradeImageName), Model.At(m => m.AccessoryName), Model.At(m => m.About))],
            },
            Parts.Paper(
                Parts.WidePaperPlace,
                new Picture("Rail") { Sprite = "Ui_Rail", KeepsAspect = false, Place = Place.UpperLeft(14, 86, 1058, 34) },
                new ScrollView("Pieces")
                {
                    Horizontal = true,
                    HidesBar = true,
                    Place = Place.UpperLeft(10, 84, 1066, 470),
                    Children =
                    [
                        new Row("Row")
                        {
                            // The cell size has to agree with Hanger's fixed places: the card is
                            // 204 wide and ends at 58 + 348 = 406, inside the 440 height. The hook
                            // is 60 wide and starts at 72, so its middle is at 102, half the card.
                            Items = Model.At(m => m.AccessoryItemList), ItemsView = Model.At(m => m.CollectionView), Cell = Hanger,
                            CellSize = new(204, 440), Spacing = 18, Padding = 16, Hugs = true, Place = Place.Left(0),
                        },
                    ],
                },
                new Panel("Figures") { Visible = IsAny(), Children = Figures() },
                new Label("Nothing")
                {
                    Text = "点一件，先穿上照照。", Size = 42, Ink = Ink.Quiet, Place = Place.UpperLeft(36, 572, 1014, 122),
                    Visible = Model.At(m => m.CommandState).Is(CustomizationViewModel.SelectCommandState.None),
                },
                new Panel("SellState")
                {
                    Place = Place.UpperLeft(36, 746, 220, 100), Visible = Model.At(m => m.IsSellState), Children =
                    [
                        Parts.Action("OpenSell", "卖掉", Skin.Blue, Model.At(m => m.OpenSellCommand), Place.Center(220, 100)),
                    ],
                },
                new Panel("NothingToSell")
                {
                    Place = Place.UpperLeft(36, 746, 220, 100), Visible = Model.At(m => m.IsSellState).Is(false), Children =
                    [
                        new Panel("Plate")
                        {
                            // This plate has no click. It lies where the sell button lies and
                            // shows when IsSellState is false, so the spot keeps its look while
                            // there is no spare copy to sell.
                            Skin = Skin.Grey, Radius = 36,
                            Children = [new Label("Caption") { Text = "卖掉", Size = 52, Place = Place.Fill(14, 8, 14, 2) }],
                        },
                    ],
                },
                Main("Buy", CustomizationViewModel.SelectCommandState.Buy, Model.At(m => m.BuyAccessoryCost, "买下 {0}"), Model.At(m => m.BuyCommand)),
                Main("OpenBoxes", CustomizationViewModel.SelectCommandState.GachaBuy, "去开箱", Model.At(m => m.BuyCommand)),
                Main("Equip", CustomizationViewModel.SelectCommandState.Equip, "换上", Model.At(m => m.EquipCommand)),
                Main("TakeOff", CustomizationViewModel.SelectCommandState.Discharge, "摘下", Model.At(m => m.DischargeCommand)),
                new Panel("Worn")
                {
                    Place = Place.UpperLeft(530, 744, 520, 104), Visible = Model.At(m => m.CommandState)
                        .Is(CustomizationViewModel.SelectCommandState.Equiped), Children = [HeroParts.Reached("穿着")],
                },
                new Row("Tabs")
                {
                    Spacing = 18,
                    Place = Place.UpperLeft(36, -46, 1014, 96),
                    Children =
                    [
                        Parts.IconTab("Fashion", Model.At(m => m.FashionIconName), "戏服", "wardrobe", Model.At(m => m.IsFashion)),
                        Parts.IconTab("Head", Model.At(m => m.HeadIconName), "头上", "wardrobe", Model.At(m => m.IsHead)),
                        Parts.IconTab("Back", Model.At(m => m.BackIconName), "背上", "wardrobe", Model.At(m => m.IsBack)),
                        Parts.IconTab("Shoes", Model.At(m => m.ShoesIconName), "脚下", "wardrobe", Model.At(m => m.IsShoes)),
                    ],
                }),
        ],
    };

    /// <summary>
    /// True once a piece is chosen, as the model gives None only without one. The hint label tests
    /// for None itself and takes the same strip as the figures, so the two conditions must stay
    /// opposites.
    /// </summary>
    private static SourcePath IsAny() => Model.At(m => m.CommandState).As(static state => state != CustomizationViewModel.SelectCommandState.None);

    /// <summary>
    /// Three tiles of 318 stand 348 apart, at 36, 384 and 732, and end at 1050. The last one sits
    /// in a panel of its own so that HasSecondExtra can hide it whole; its tile therefore gets no
    /// place, as the panel already has it.
    /// </summary>
    private static Widget[] Figures() =>
    [
        Parts.GrowthTile("Fighting", "Ui_Power", "战力", Model.At(m => m.FightingNow), Model.At(m => m.FightingNext), Place.UpperLeft(36, 572, 318, 122)),
        Parts.GrowthTile(
            "FirstExtra", Model.At(m => m.FirstExtra.Icon), Model.At(m => m.FirstExtra.Name),
            Model.At(m => m.FirstExtra.Now), Model.At(m => m.FirstExtra.Next), Place.UpperLeft(384, 572, 318, 122)),
        new Panel("Second")
        {
            Place = Place.UpperLeft(732, 572, 318, 122),
            Visible = Model.At(m => m.HasSecondExtra),
            Children =
            [
                Parts.GrowthTile(
                    "SecondExtra", Model.At(m => m.SecondExtra.Icon), Model.At(m => m.SecondExtra.Name), Model.At(m => m.SecondExtra.Now),
                    Model.At(m => m.SecondExtra.Next)),
            ],
        },
    ];

    /// <summary>A card on its hook. The foot says whether it is worn, how many lie there, or how to get one.</summary>
    private static Panel Hanger() => new("Hanger")
    {
        Components = [new HangIn { angle = 6 }],
        Children =
        [
            new Picture("Hook") { Sprite = "Ui_Hook", Place = Place.UpperLeft(72, -8, 60, 76) },
            new Panel("Card")
            {
                Place = Place.UpperLeft(0, 58, 204, 348),
                Children =
                [
                    Parts.Card(
                        "Piece",
                        Piece.At(m => m.ItemGrade).As(static grade => $"Card_{grade}"),
                        Piece.At(m => m.IconName),
                        Piece.At(m => m.Name),
                        Piece.At(m => m.IsSelect),
                        Piece.At(m => m.SelectCommand),
                        new Panel("WornHere") { Visible = Piece.At(m => m.IsEquiped), Children = [Parts.Owned(Piece.At(m => m.AccessoryType).As(WornWord))] },
                        new Panel("NotWornHere") { Visible = Piece.At(m => m.IsEquiped).Is(false), Children = [Spare(), Missing()] }),
                ],
            },
            new Panel("IsNew") { Visible = Piece.At(m => m.IsNew), Children = [Parts.Tag("新", Skin.Pink, Place.UpperLeft(-6, 50, 58, 44), 8)] },
        ],
    };

    /// <summary>
    /// Fashion and shoes share the last word, and so would any type added later.
    /// </summary>
    private static string WornWord(AccessoryType type) => type switch
    {
        AccessoryType.Head => "戴着",
        AccessoryType.Back => "背着",
        _ => "穿着",
    };

    /// <summary>
    /// Counts the spare copies. It sits inside NotWornHere, so a piece that is worn and also has
    /// two spares shows only the worn word.
    /// </summary>
    private static Panel Spare() => new("Spare")
    {
        Visible = Piece.At(m => m.CurrentCount).As(static count => count > 0), Children = [Parts.Owned(Piece.At(m => m.CurrentCount, "有{0}件"))],
    };

    /// <summary>
    /// The exact counterpart of Spare: a count of 0 or less lands here, 1 or more there, so a card
    /// that isn't worn shows one of the two. If the bounds drift apart, the foot shows both or
    /// neither.
    /// </summary>
    private static Panel Missing() => new("Missing")
    {
        Visible = Piece.At(m => m.CurrentCount).As(static count => count <= 0),
        Children =
        [
            new Panel("ForSale")
            {
                // IsGachaBuy chooses between a price and the box plate. The label for a piece in
                // use depends on IsInUse alone, so it can appear below either of them.
                Visible = Piece.At(m => m.IsGachaBuy).Is(false),
                Children = [Parts.Price(Piece.At(m => m.BuyAccessoryIconName), Piece.At(m => m.BuyCostPrice, "{0:#,0}"))],
            },
            new Panel("InBoxes")
            {
                Visible = Piece.At(m => m.IsGachaBuy),
                Children =
                [
                    new Panel("Plate")
                    {
                        Skin = Skin.Violet, Radius = 24,
                        Children = [new Label("Word") { Text = "开箱得", Size = 33, Place = Place.Fill(8, 6, 8, 1) }],
                    },
                ],
            },
            new Label("Elsewhere") { Text = "别人正穿着", Size = 28, Visible = Piece.At(m => m.IsInUse), Place = Place.At(0.5f, 1, 0, 250, 190, 40) },
        ],
    };

    /// <summary>
    /// Wraps one gold button in a panel that is visible in a single state. The panel takes the name
    /// with State added, as in BuyState, and the button keeps the plain name. The width 520 is
    /// given twice, to the panel and to the button, and both must change together.
    /// </summary>
    private static Panel Main(string name, CustomizationViewModel.SelectCommandState state, Bound<string> caption, SourcePath click) => new(name + "State")
    {
        Place = Place.UpperLeft(530, 744, 520, 104), Visible = Model.At(m => m.CommandState).Is(state), Children = [HeroParts.Gold(name, caption, click, 520)],
    };
}
