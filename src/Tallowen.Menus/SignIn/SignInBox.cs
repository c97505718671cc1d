using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Menus.SignIn;

/// <summary>Six small days, the seventh large, and a stamp.</summary>
public sealed class SignInBox : ScreenDefinition<SignInViewModel>
{
    private static readonly Source<DailyRewardItemModel> Day = new();

    public override string Name => ScreenStates.SignMessageBox;

    public override ScreenKind Kind => ScreenKind.Box;

    public override Widget Build() => new Panel("SignIn")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "七日茶卡",
                Model.At(m => m.CloseCommand),
                Place.Center(1230, 825),
                new Grid("Days")
                {
                    Items = Model.At(m => m.SignInItemList), Cell = SmallDay,
                    CellSize = new(240, 264), Spacing = 15, Place = Place.UpperLeft(15, 12, 750, 543),
                },
                LastDay(),
                new Label("Done")
                {
                    Text = Model.At(m => m.SignDoneCount, "茶卡上有{0}个章"), Size = 39, Ink = Ink.Quiet, Align = TextAlign.Left,
                    Visible = Model.At(m => m.IsVip).Is(false), Place = Place.At(0, 0, 39, 36, 500, 75),
                },
                new Panel("Vip")
                {
                    Visible = Model.At(m => m.IsVip),
                    Place = Place.At(0, 0, 24, 20, 600, 100),
                    Children =
                    [
                        new Picture("Icon") { Sprite = "Icon_vip_3", Place = Place.At(0, 0.5f, 0, 0, 100, 100) },
                        new Label("Text")
                        {
                            Text = "老主顾盖一个章，领<color=#E0344E>两份</color>", Size = 39, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.Fill(112),
                        },
                    ],
                },
                new Panel("Today")
                {
                    Visible = Model.At(m => m.CanGetAward),
                    Children = [Parts.MainButton("Sign", "盖章", Place.At(1, 0, -15, 12, 414, 126), Model.At(m => m.SignCommand))],
                },
                new Panel("Tomorrow")
                {
                    Visible = Model.At(m => m.SignInComplete),
                    Children = [Parts.Action("Signed", "明天茶照旧", Skin.Grey, null, Place.At(1, 0, -15, 12, 414, 126))],
                }),
        ],
    };

    /// <summary>It lies there from earlier days; today's comes down from above.</summary>
    private static Widget[] Stamp(Place place) =>
    [
        Parts.RoundStamp("到", place, visible: Day.At(m => m.IsStamped)),
        new Panel("Fresh") { Visible = Day.At(m => m.IsStampFalling), Components = [new StampIn()], Children = [Parts.RoundStamp("到", place)] },
    ];

    private static Panel SmallDay() => new("Day")
    {
        Skin = Skin.Cream,
        Radius = 27,
        Components = [new Shake { width = 4, wait = 0.2f }, new PopBinder { path = Day.At(m => m.SignInEvent) }],
        Children =
        [
            new Panel("Now") { Skin = Skin.Gold, Radius = 27, Visible = Day.At(m => m.IsCurrentSign), Components = [new Breathe()] },
            new Label("Title") { Text = Day.At(m => m.Title), Size = 36, Ink = Ink.Brown, Place = Place.Top(57, 6) },
            new Picture("Icon") { Sprite = Day.At(m => m.AwardIconName), Place = Place.Center(132, 132, y: 6) },
            new Label("Amount") { Text = Day.At(m => m.AwardText), Size = 42, Ink = Ink.Brown, Place = Place.Bottom(57, 9) },
            .. Stamp(Place.Center(144, 144, y: 6)),
        ],
    };

    private static Panel LastDay() => new("LastDay")
    {
        Skin = Skin.Violet,
        Radius = 36,
        Components = [new Shake { width = 4, wait = 0.2f }, new PopBinder { path = Day.At(m => m.SignInEvent) }],
        Item = Model.At(m => m.LastDayItem),
        Place = Place.UpperLeft(789, 12, 396, 543),
        Children =
        [
            new Picture("Rays") { Sprite = "Ui_Rays", Color = Color.Hex("#FFFFFF50"), Place = Place.Center(480, 480, y: 30) },
            new Label("Title") { Text = Day.At(m => m.Title), Size = 60, Ink = Ink.Gold, Place = Place.Top(84, 9) },
            new Picture("Icon") { Sprite = Day.At(m => m.AwardIconName), Place = Place.Center(270, 270, y: 27) },
            new Label("Name") { Text = Day.At(m => m.AwardName), Size = 54, Place = Place.Bottom(72, 75) },
            new Label("Text") { Text = Day.At(m => m.Desc), Size = 31, Place = Place.Bottom(54, 24) },
            .. Stamp(Place.Center(210, 210, y: 27)),
        ],
    };
}
