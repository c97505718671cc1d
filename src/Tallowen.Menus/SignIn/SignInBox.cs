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
                new Grid("Days") { Items = Model.At(m => m.SignInItemList), Cell = SmallDay, CellSize = new(240, 264), Spacing = 15, Place = Place.UpperLeft(15, 12, 750, 543) },
                LastDay(),
                new Label("Done") { Text = Model.At(m => m.SignDoneCount, "茶卡上有{0}个章"), Size = 39, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.At(0, 0, 39, 36, 500, 75) },
                new Panel("Today") { Visible = Model.At(m => m.CanGetAward), Children = [Parts.MainButton("Sign", "盖章", Place.At(1, 0, -15, 12, 414, 126), Model.At(m => m.SignCommand))] },
                new Label("Tomorrow") { Text = "明天再来", Size = 54, Ink = Ink.Quiet, Visible = Model.At(m => m.SignInComplete), Place = Place.At(1, 0, -15, 12, 414, 126) }),
        ],
    };

    private static Panel SmallDay() => new("Day")
    {
        Skin = Skin.Cream,
        Radius = 27,
        Children =
        [
            new Panel("Now") { Skin = Skin.Gold, Radius = 27, Visible = Day.At(m => m.IsCurrentSign), Components = [new Breathe()] },
            new Label("Title") { Text = Day.At(m => m.Title), Size = 36, Ink = Ink.Brown, Place = Place.Top(57, 6) },
            new Picture("Icon") { Sprite = Day.At(m => m.AwardIconName), Place = Place.Center(132, 132, y: 6) },
            new Label("Amount") { Text = Day.At(m => m.AwardValue, "{0:#,0}"), Size = 42, Ink = Ink.Brown, Place = Place.Bottom(57, 9) },
            Parts.RoundStamp("到", Place.Center(144, 144, y: 6), visible: Day.At(m => m.IsSignIn).Is(false)),
        ],
    };

    private static Panel LastDay() => new("LastDay")
    {
        Skin = Skin.Violet,
        Radius = 36,
        Item = Model.At(m => m.LastDayItem),
        Place = Place.UpperLeft(789, 12, 396, 543),
        Children =
        [
            new Picture("Rays") { Sprite = "Ui_Rays", Color = Color.Hex("#FFFFFF50"), Place = Place.Center(480, 480, y: 30) },
            new Label("Title") { Text = Day.At(m => m.Title), Size = 60, Ink = Ink.Gold, Place = Place.Top(84, 9) },
            new Picture("Icon") { Sprite = Day.At(m => m.AwardIconName), Place = Place.Center(270, 270, y: 27) },
            new Label("Name") { Text = Day.At(m => m.AwardName), Size = 54, Place = Place.Bottom(72, 75) },
            new Label("Text") { Text = Day.At(m => m.Desc), Size = 31, Place = Place.Bottom(54, 24) },
            Parts.RoundStamp("到", Place.Center(210, 210, y: 27), visible: Day.At(m => m.IsSignIn).Is(false)),
        ],
    };
}
