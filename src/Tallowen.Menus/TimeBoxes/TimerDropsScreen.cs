namespace Tallowen.Menus.TimeBoxes;

/// <summary>The prop room: four boxes from the serial, a free one, and two for sale.</summary>
public sealed class TimerDropsScreen : ScreenDefinition<TimeGachaboxViewModel>
{
    private static readonly Source<TimeGachaboxModel> Slot = new();

    public override string Name => ScreenStates.TimerDropsPanel;

    public override Widget Build() => new Panel("Boxes")
    {
        Components = [new StageView { shot = StageShots.Chests }],
        Children =
        [
            Parts.ScreenHead("道具箱", Model.At(m => m.BackCommand)),
            Parts.TopBar(),
            ForSale("Gold", "赏钱箱", Model.At(m => m.GoldBox), 51),
            ForSale("Diamond", "钻石箱", Model.At(m => m.DiamondBox), 462),
            Parts.Paper(
                Parts.TallPaperPlace,
                new Label("Title") { Text = "连载里捡来的", Size = 42, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(42, 15, 500, 57) },
                new Grid("Found") { Items = Model.At(m => m.FoundBoxes), Cell = Found, CellSize = new(446, 240), Spacing = 18, Place = Place.UpperLeft(36, 81, 920, 500) },
                Free()),
        ],
    };

    private static Panel Found() => new("Box")
    {
        Skin = Skin.Pale,
        Radius = 36,
        Children =
        [
            new Panel("Ready") { Skin = Skin.Now, Radius = 36, Visible = Slot.At(m => m.CanClaim) },
            new Picture("Chest") { Sprite = "Icon_chest_Wood", Visible = Slot.At(m => m.IsOwnItem), Place = Place.At(0, 0.5f, 18, 0, 186, 186) },
            new Picture("Nothing") { Sprite = "Icon_chest_Wood", Color = Color.Hex("#FFFFFF40"), Visible = Slot.At(m => m.IsEmpty), Place = Place.At(0, 0.5f, 18, 0, 186, 186) },
            State("Empty", "空位", Slot.At(m => m.IsEmpty), "去捡", Skin.Violet),
            State("Ready", "开好了", Slot.At(m => m.CanClaim), "收下", Skin.Green),
            State("Waiting", Slot.At(m => m.TotalTime), Slot.At(m => m.IsPendingState), "开箱", Skin.Blue),
            State("Counting", Slot.At(m => m.CountDown), Slot.At(m => m.IsCountdown), Slot.At(m => m.HurryDesc), Skin.Blue),
        ],
    };

    private static Panel State(string name, Bound<string> text, SourcePath visible, Bound<string> caption, Skin skin) => new(name)
    {
        Visible = visible,
        Children =
        [
            new Label("Text") { Text = text, Size = 48, Ink = Ink.Plain, Place = Place.At(1, 1, -15, -33, 222, 66) },
            Parts.Action(name + "Button", caption, skin, Slot.At(m => m.ClaimCommnad), Place.At(1, 0, -18, 36, 216, 84)),
        ],
    };

    private static Panel Free() => new("FreeBox")
    {
        Skin = Skin.Now,
        Radius = 36,
        Item = Model.At(m => m.FreeBox),
        Place = Place.UpperLeft(36, 612, 918, 246),
        Children =
        [
            new Picture("Chest") { Sprite = "Icon_chest_Free", Place = Place.UpperLeft(18, 24, 198, 198) },
            new Label("Name") { Text = "掌柜白送的箱子", Size = 51, Ink = Ink.Hot, Align = TextAlign.Left, Place = Place.UpperLeft(240, 45, 400, 66) },
            new Label("Text") { Text = Slot.At(m => m.TotalTime, "每 {0} 一箱，赏钱居多。"), Size = 33, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(240, 117, 420, 48) },
            new Panel("Ready") { Visible = Slot.At(m => m.CanClaim), Children = [Parts.Action("FreeClaim", "收下", Skin.Gold, Slot.At(m => m.ClaimCommnad), Place.At(1, 0.5f, -30, 0, 255, 111))] },
            new Panel("Counting")
            {
                Visible = Slot.At(m => m.IsCountdown),
                Children =
                [
                    new Label("Time") { Text = Slot.At(m => m.CountDown), Size = 48, Ink = Ink.Brown, Place = Place.At(1, 1, -30, -33, 255, 60) },
                    Parts.Action("FreeHurry", Slot.At(m => m.HurryDesc), Skin.Violet, Slot.At(m => m.ClaimCommnad), Place.At(1, 0, -30, 33, 255, 96)),
                ],
            },
            new Button("Rule") { Skin = Skin.Violet, Radius = 20, Caption = "?", Click = Slot.At(m => m.RuleCommand), Place = Place.UpperLeft(183, 12, 54, 57) },
        ],
    };

    private static Panel ForSale(string name, string title, SourcePath box, float x) => new(name + "Box")
    {
        Item = box,
        Place = Place.UpperLeft(x, 420, 390, 615),
        Children =
        [
            new Panel("Foot")
            {
                Skin = Skin.Dark,
                Radius = 42,
                Place = Place.Bottom(225),
                Children =
                [
                    new Label("Title") { Text = title, Size = 48, Place = Place.Top(66, 12) },
                    Parts.Action(name + "Buy", Slot.At(m => m.CostDesc), Skin.Green, Slot.At(m => m.ClaimCommnad), Place.At(0.5f, 0, 0, 30, 270, 96)),
                    new Button("Rule") { Skin = Skin.Violet, Radius = 20, Caption = "?", Click = Slot.At(m => m.RuleCommand), Place = Place.At(1, 1, -18, -15, 54, 57) },
                ],
            },
        ],
    };
}
