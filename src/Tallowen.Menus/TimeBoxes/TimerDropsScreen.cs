/*
 * Lays out the box screen and binds it to TimeGachaboxViewModel. Build sets two boxes for sale
 * beside a sheet of paper that holds the grid of found boxes and, below it, the free box. The grid
 * and the Item of each box panel hand one box down to the widgets inside, which read it through
 * Slot, while Model reaches the view model of the whole screen. No state is kept here: texts,
 * colours and the choice of button follow the bound properties.
 */
namespace Tallowen.Menus.TimeBoxes;

/// <summary>The prop room: four boxes from the serial, a free one, and two for sale.</summary>
public sealed class TimerDropsScreen : ScreenDefinition<TimeGachaboxViewModel>
{
    /// <summary>
    /// A binding made from Slot names no particular box. It reads the one handed down by the grid
    /// cell or by the Item of a panel above, so a widget that uses it must stand inside one of
    /// these.
    /// </summary>
    private static readonly Source<TimeGachaboxModel> Slot = new();

    private static readonly Skin Ready = new("#DFF5CC", "#C8EBAE", "#C8EBAE", "#C8EBAE") { IsGlossy = false, IsFlat = true };

    public override string Name => ScreenStates.TimerDropsPanel;

    /// <summary>
    /// The grid's sizes make two columns and two rows: 2 × 446 + 18 = 910 fits into 918, and 2 ×
    /// 254 + 18 = 526 into 530. It ends at 88 + 530 = 618, just above the free box at 640, so
    /// larger cells would need both places changed.
    /// </summary>
    public override Widget Build() => new Panel("Boxes")
    {
        Components = [new StageView { shot = StageShots.Chests }],
        Children =
        [
            Parts.ScreenHead("道具箱", Model.At(m => m.BackCommand)),
            Parts.TopBar(),
            ForSale("Gold", "赏钱箱", Model.At(m => m.GoldBox), 48),
            ForSale("Diamond", "钻石箱", Model.At(m => m.DiamondBox), 460),
            Parts.Paper(
                Parts.TallPaperPlace,
                new Label("Title") { Text = "连载里捡来的", Size = 42, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(44, 18, 500, 60) },
                new Grid("Found")
                {
                    Items = Model.At(m => m.FoundBoxes), Cell = Found, CellSize = new(446, 254),
                    Spacing = 18, Place = Place.UpperLeft(36, 88, 918, 530),
                },
                Free()),
        ],
    };

    /// <summary>
    /// Handed to the grid as its Cell. The five State panels share one spot, so the model has to
    /// raise just one of their flags at a time, or texts and buttons would cover each other. Pop
    /// and TremblesEachSecond must stay together on the chest, for the second looks for the first
    /// on its own owner.
    /// </summary>
    private static Panel Found() => new("Box")
    {
        Skin = Slot.At(m => m.IsEmpty).As(static empty => empty ? Skin.Faint : Skin.Pale),
        Radius = 34,
        Children =
        [
            new Panel("Ready")
            {
                // The cell's own skin tells only empty from filled, so this panel covers it when
                // the box can be claimed. Its radius equals the cell's, to make the corners meet.
                Skin = Ready, Radius = 34, Visible = Slot.At(m => m.CanClaim),
                Children = [new Picture("Rays") { Sprite = "Ui_Rays", Color = Color.Hex("#FFFFFF90"), Place = Place.UpperLeft(0, 4, 246, 246) }],
            },
            new Picture("Chest")
            {
                Sprite = "Icon_chest_Wood", Color = Slot.At(m => m.IsEmpty).As(static empty => empty ? Color.Hex("#FFFFFF40") : Color.White),
                Place = Place.UpperLeft(14, 28, 200, 200),
                Components = [new Pop { amount = 0.07f, seconds = 0.25f }, new TremblesEachSecond()],
            },
            State("Empty", "空位", Ink.Quiet, Slot.At(m => m.IsFree), "去捡", Skin.Violet),
            State("Locked", "空位", Ink.Quiet, Slot.At(m => m.IsLocked), "先送完第6集", Skin.Grey),
            State("Ready", "开好了", Ink.Gold, Slot.At(m => m.CanClaim), "收下", Skin.Green),
            State("Waiting", Slot.At(m => m.TotalTime), Ink.Plain, Slot.At(m => m.IsPendingState), "开箱", Skin.Blue),
            State("Counting", Slot.At(m => m.CountDown), Ink.White, Slot.At(m => m.IsCountdown), Slot.At(m => m.HurryDesc), Skin.Blue),
        ],
    };

    /// <summary>
    /// The button of each state runs the same command, so the model, not the button, decides what a
    /// click does. The button is named after the state: "Waiting" gives "WaitingButton".
    /// </summary>
    private static Panel State(string name, Bound<string> text, Ink ink, SourcePath visible, Bound<string> caption, Skin skin) => new(name)
    {
        Visible = visible,
        Children =
        [
            new Label("Text") { Text = text, Size = 50, Ink = ink, Place = Place.UpperLeft(206, 42, 236, 70) },
            Parts.Action(name + "Button", caption, skin, Slot.At(m => m.ClaimCommnad), Place.UpperLeft(218, 134, 208, 84)),
        ],
    };

    /// <summary>
    /// Item makes Slot mean the free box in here. The hours are written with at most one decimal: 4
    /// hours give "4", 90 minutes give "1.5". Ready and Counting share the right side and are meant
    /// to take turns.
    /// </summary>
    private static Panel Free() => new("FreeBox")
    {
        Skin = Skin.Now,
        Radius = 36,
        Item = Model.At(m => m.FreeBox),
        Place = Place.UpperLeft(36, 640, 918, 236),
        Children =
        [
            new Picture("Rays") { Sprite = "Ui_Rays", Color = Color.Hex("#FFFFFF90"), Place = Place.UpperLeft(6, 0, 236, 236) },
            new Picture("Chest") { Sprite = "Icon_chest_Free", Place = Place.UpperLeft(20, 14, 210, 210) },
            new Label("Name") { Text = "掌柜白送的箱子", Size = 50, Ink = Ink.Hot, Align = TextAlign.Left, Place = Place.UpperLeft(252, 40, 380, 70) },
            new Label("Text")
            {
                Text = Slot.At(m => m.NestConfig).As(static box => $"每{box?.countDown.TotalHours:0.#}小时一箱，多半有赏钱。"),
                Size = 32, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(256, 120, 380, 48),
            },
            new Panel("Ready")
            {
                Visible = Slot.At(m => m.CanClaim),
                Children =
                [
                    Parts.Action("FreeClaim", "收下", Skin.Gold, Slot.At(m => m.ClaimCommnad), Place.UpperLeft(640, 62, 252, 112), takesEnter: true),
                ],
            },
            new Panel("Counting")
            {
                Visible = Slot.At(m => m.IsCountdown),
                Children =
                [
                    new Label("Time") { Text = Slot.At(m => m.CountDown), Size = 48, Ink = Ink.Brown, Place = Place.UpperLeft(640, 36, 252, 60) },
                    Parts.Action("FreeHurry", Slot.At(m => m.HurryDesc), Skin.Violet, Slot.At(m => m.ClaimCommnad), Place.UpperLeft(640, 104, 252, 96)),
                ],
            },
            Rule(Place.UpperLeft(176, 14, 58, 54)),
        ],
    };

    /// <summary>
    /// The name yields both the panel's and the button's: "Gold" gives "GoldBox" and "GoldBuy".
    /// With a width of 394, the box at 48 ends at 442, which leaves 18 before the one at 460.
    /// </summary>
    private static Panel ForSale(string name, string title, SourcePath box, float x) => new(name + "Box")
    {
        Item = box,
        Skin = Skin.Dark,
        Radius = 40,
        Place = Place.UpperLeft(x, 806, 394, 232),
        Children =
        [
            new Label("Title") { Text = title, Size = 44, Place = Place.Top(56, 14) },
            new Label("Things") { Text = Slot.At(m => m.ThingsDesc), Size = 32, Place = Place.Top(44, 66) },
            Parts.Action(name + "Buy", Slot.At(m => m.CostDesc), Skin.Green, Slot.At(m => m.ClaimCommnad), Place.UpperLeft(64, 124, 266, 88)),
            Rule(Place.UpperLeft(322, 14, 58, 54)),
        ],
    };

    /// <summary>
    /// Bound through Slot, so it asks the box in whose panel it is placed for its rules.
    /// </summary>
    private static Button Rule(Place place) => Parts.Action("Rule", "?", Skin.Violet, Slot.At(m => m.RuleCommand), place);
}
