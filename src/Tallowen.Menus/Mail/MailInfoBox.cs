namespace Tallowen.Menus.Mail;

/// <summary>One letter on its ruled sheet, and what lies in it.</summary>
public sealed class MailInfoBox : StackScreen
{
    private static readonly Source<MailBoxViewModel> Mail = new(nameof(MailBoxViewModel));

    public override string Name => ScreenStates.MailInfoMessageBox;

    /// <summary>As if the teahouse had written.</summary>
    public override void Try()
    {
        var gift = new Reward { ItemType = ItemType.Currency, ItemID = "DiamondOne", Amount = 5 };
        var letter = new MailMessage { State = MailState.Read, Title = "雪灯节", Content = "今晚点灯，说书说到天亮。\n这点心意先收着，路上买茶喝。", Rewards = [gift] };
        GameStateManager.Instance.ReadMailItem(new(letter, instanceID: 0));
        base.Try();
        ClientNetworkService.Instance.RaiseReplyReadMailEvent(MailResult.Success, letter.MailID);
    }

    public override Widget Build() => new Panel("MailInfo")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                Mail.At(m => m.IsFromTeahouse).As(static isFromTeahouse => isFromTeahouse ? "茶馆来信" : "茶客来信"),
                Mail.At(m => m.ExitReadMailCommand),
                Place.Center(980, 840, y: -40),
                Sheet("WithGifts", Mail.At(m => m.IsHaveReward), 404),
                Sheet("WordsOnly", Mail.At(m => m.IsHaveReward).Is(false), 700),
                new Panel("Gifts")
                {
                    Visible = Mail.At(m => m.IsHaveReward),
                    Children =
                    [
                        Parts.RewardRow("Rewards", Mail.At(m => m.RewardItemList), 165, Place.UpperLeft(10, 430, 912, 165), align: 0.5f),
                        new Panel("Take")
                        {
                            Visible = Mail.At(m => m.CanGetAward),
                            Children =
                            [
                                Parts.Action("Claim", "收下", Skin.Gold, Mail.At(m => m.GetAwardCommand), Place.At(0.5f, 0, 0, 8, 380, 108), takesEnter: true),
                            ],
                        },
                        Parts.Stamp("领过了", Place.At(0.5f, 0, 0, 18, 240, 96), visible: Mail.At(m => m.IsAwardTaken)),
                    ],
                }),
        ],
    };

    private static Panel Sheet(string name, SourcePath visible, float height) => new(name)
    {
        Skin = Skin.Cream,
        Radius = 24,
        Visible = visible,
        Place = Place.UpperLeft(10, 10, 912, height),
        Components = [new Unfold()],
        Children =
        [
            new Label("Title")
            {
                Text = Mail.At(m => m.SelectedMailTitle), PlainText = true, Size = 50,
                Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(44, 22, 740, 70),
            },
            new Panel("Lines")
            {
                Masks = true, Place = Place.Fill(44, 14, 44, 100),
                Children = [new Picture("Ruled") { Sprite = "Ui_Lines", KeepsAspect = false, Place = Place.UpperLeft(0, 3, 824, 504) }],
            },
            new ScrollView("Scroll")
            {
                HidesBar = true,
                Place = Place.Fill(44, 16, 44, 104),
                Children =
                [
                    new Label("Text")
                    {
                        Text = Mail.At(m => m.SelectedMailContent).As(ForeignText.KeepColours),
                        Size = 42, Ink = Ink.Brown, Align = TextAlign.TopLeft, Wraps = true, Hugs = true,
                        Place = Place.Top(60),
                    },
                ],
            },
            new Picture("Seal") { Sprite = "Ui_Wax", Place = Place.At(1, 1, -20, -10, 88, 88), Components = [new StampIn { delay = 0.2f }] },
        ],
    };
}
