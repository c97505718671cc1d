namespace Tallowen.Menus.Imprint;

/// <summary>What lies on the road, each with the stamps it has got and the seal that gives the next one.</summary>
public sealed class ImprintScreen : ScreenDefinition<ImprintViewModel>
{
    private const int MostStamps = 5;

    private static readonly Source<GamePickUpItemModel> Thing = new();
    private static readonly Source<FightingViewModel> Fighting = new(nameof(FightingViewModel));

    public override string Name => ScreenStates.ImprintPanel;

    public override Widget Build() => new Panel("SealBox")
    {
        Components = [new StageView { shot = StageShots.Seals }],
        Children =
        [
            Parts.ScreenHead("印章盒", Model.At(m => m.BackCommand)),
            Parts.Power(Fighting.At(m => m.TotalFighting)),
            Parts.TopBar(),
            new Panel("Seals")
            {
                Skin = Skin.Dark,
                Radius = 40,
                Place = Place.UpperLeft(44, 892, 700, 140),
                Children =
                [
                    .. Seal("gold", 0, Model.At(m => m.GoldCount)),
                    .. Seal("wood", 1, Model.At(m => m.WoodCount)),
                    .. Seal("water", 2, Model.At(m => m.WaterCount)),
                    .. Seal("fire", 3, Model.At(m => m.FireCount)), .. Seal("soil", 4, Model.At(m => m.SoilCount)),
                ],
            },
            Parts.Paper(
                Parts.WidePaperPlace,
                new Grid("Things")
                {
                    Items = Model.At(m => m.ItemList), Cell = Row, CellSize = new(500, 160), Spacing = 14, Place = Place.UpperLeft(30, 34, 1030, 700),
                },
                new Label("Line") { Text = "盖一个章，路上捡到的就多用一会儿。", Size = 33, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(40, 762, 600, 60) },
                new Panel("Main")
                {
                    Place = Place.UpperLeft(690, 744, 360, 104),
                    Children = [HeroParts.Gold("FindSeals", "去找印章", Model.At(m => m.GetInitiativeCommand), 360)],
                }),
        ],
    };

    private static Widget[] Seal(string name, int index, SourcePath<int> count) =>
    [
        new Picture(name) { Sprite = $"icon_seal_{name}", Place = Place.UpperLeft(16 + (index * 136), -14, 108, 108) },
        new Label(name + "Count") { Text = count, Size = 40, Place = Place.UpperLeft(16 + (index * 136), 86, 108, 50) },
    ];

    private static Panel Row() => new("Thing")
    {
        Skin = Skin.Pale,
        Radius = 30,
        Children =
        [
            new Picture("Frame") { Sprite = "icon_bg", Place = Place.UpperLeft(12, 14, 132, 132) },
            new Picture("Icon") { Sprite = Thing.At(m => m.IconName), Place = Place.UpperLeft(20, 20, 116, 116) },
            new Label("Name") { Text = Thing.At(m => m.Name), Size = 38, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(158, 10, 200, 52) },
            new Label("Value")
            {
                Text = Thing.At(m => m.CurrentValue, "+{0:0.##}秒"), Size = 38, Ink = Ink.Gold, Align = TextAlign.Right,
                Visible = Thing.At(m => m.CurrentValue).As(static value => value > 0), Place = Place.UpperLeft(330, 10, 154, 52),
            },
            new Label("None")
            {
                Text = "未盖", Size = 38, Ink = Ink.Plain, Align = TextAlign.Right,
                Visible = Thing.At(m => m.CurrentValue).As(static value => value <= 0), Place = Place.UpperLeft(330, 10, 154, 52),
            },
            .. Enumerable.Range(0, MostStamps).Select(static stamp => new Picture($"Stamp{stamp + 1}")
            {
                Sprite = Thing.At(m => m.Level).As(level => level > stamp ? "Ui_Seal" : "Ui_SealOff"), Place = Place.UpperLeft(154 + (stamp * 35), 92, 38, 38),
            }),
            new Panel("Full") { Visible = Thing.At(m => m.IsMaxLevel), Place = Place.UpperLeft(340, 76, 146, 68), Children = [Parts.Owned("盖满")] },
            new Panel("Next")
            {
                Visible = Thing.At(m => m.IsMaxLevel).Is(false),
                Place = Place.UpperLeft(340, 76, 146, 68),
                Children =
                [
                    new Button("Stamp")
                    {
                        Skin = Thing.At(m => m.IsAffordable).As(static isAffordable => isAffordable ? Skin.Green : Skin.Grey),
                        Radius = 24,
                        Click = Thing.At(m => m.BuyCommand),
                        Children =
                        [
                            new Picture("Seal") { Sprite = Thing.At(m => m.UpGradeCostName), Place = Place.UpperLeft(8, 2, 62, 62) },
                            new Label("Cost") { Text = Thing.At(m => m.UpGradeCost), Size = 42, Place = Place.UpperLeft(72, 6, 70, 58) },
                        ],
                    },
                ],
            },
        ],
    };
}
