namespace Tallowen.Menus.Mail;

/// <summary>Letters under wax: new ones on cream, those that were read faint.</summary>
public sealed class MailBox : ScreenDefinition<MailBoxViewModel>
{
    private const string Tabs = "mail";

    /// <summary>More of them are seen in the letter.</summary>
    private const int MostGifts = 3;

    private static readonly Source<MailItemModel> Letter = new();

    public override string Name => ScreenStates.MailBoxMessageBox;

    public override Widget Build() => new Panel("MailBox")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "信箱",
                Model.At(m => m.CloseCommand),
                Place.Center(1184, 880, y: -50),
                new Row("Tabs")
                {
                    Spacing = 12,
                    Place = Place.UpperLeft(10, 0, 700, 78),
                    Children =
                    [
                        Parts.Tab("System", "茶馆来信", Tabs, Model.At(m => m.ShowsSystemMail)),
                        Parts.Tab("User", "茶客来信", Tabs, Model.At(m => m.ShowsUserMail)),
                    ],
                },
                Letters(
                    "SystemMail", Model.At(m => m.ShowsSystemMail), Model.At(m => m.SystemMailItemList),
                    Model.At(m => m.SystemMailCount), Model.At(m => m.IsEmpty)),
                Letters(
                    "UserMail", Model.At(m => m.ShowsUserMail), Model.At(m => m.UserMailItemList),
                    Model.At(m => m.UserMailCount), Model.At(m => m.IsUserMailEmpty))),
        ],
    };

    private static Panel Letters(string name, SourcePath isShown, SourcePath letters, SourcePath count, SourcePath isEmpty) => new(name)
    {
        Visible = isShown,
        Children =
        [
            new Label("Count") { Text = count, Size = 42, Ink = Ink.Quiet, Align = TextAlign.Right, Place = Place.At(1, 1, -12, -6, 220, 64) },
            new ListView("Letters") { Items = letters, Cell = Row, CellSize = 144, Spacing = 2, Place = Place.Fill(top: 88) },
            new Panel("Nothing")
            {
                Visible = isEmpty,
                Children =
                [
                    new Picture("Seal") { Sprite = "Ui_Wax", Alpha = 0.4f, Place = Place.Center(150, 150, y: 30) },
                    new Label("Text") { Text = "今天没人写信", Size = 48, Ink = Ink.Quiet, Place = Place.Center(900, 70, y: -100) },
                ],
            },
        ],
    };

    /// <summary>The whole row opens the letter. Its dot needs room above it.</summary>
    private static Panel Row() => new("Letter")
    {
        Children =
        [
            new Button("Read")
            {
                Skin = Letter.At(m => m.State).As(static state => state == MailState.Unread ? Skin.Cream : Skin.Faint),
                Radius = 26,
                Click = Letter.At(m => m.ReadMailCommand),
                Place = Place.Fill(10, 2, 14, 12),
                Children =
                [
                    Seal(MailState.Unread, isOpen: false),
                    Seal(MailState.Unread, isOpen: true),
                    new Label("Title")
                    {
                        Text = Letter.At(m => m.Title), PlainText = true, Size = 42, Ink = Ink.Brown,
                        Align = TextAlign.Left, Place = Place.UpperLeft(138, 12, 390, 60),
                    },
                    new Label("Time")
                    {
                        Text = Letter.At(m => m.TimeString), Size = 32, Ink = Ink.Quiet,
                        Align = TextAlign.Left, Place = Place.UpperLeft(140, 70, 300, 44),
                    },
                    Parts.RewardRow(
                        "Gifts", Letter.At(m => m.RewardItemList).As(static gifts => gifts.Take(MostGifts).ToList()),
                        104, Place.At(1, 0.5f, -246, 0, 330, 104), align: 1),
                    new Panel("Gift")
                    {
                        Visible = Letter.At(m => m.CanClaim),
                        Children = [Parts.Action("Claim", "收下", Skin.Green, Letter.At(m => m.ClaimRewardCommand), ButtonPlace)],
                    },
                    new Panel("Words")
                    {
                        Visible = Letter.At(m => m.CanClaim).Is(false),
                        Children = [Parts.Action("Open", "看看", Skin.Blue, Letter.At(m => m.ReadMailCommand), ButtonPlace)],
                    },
                ],
            },
            new Panel("New") { Skin = Skin.Pink, Radius = 16, Visible = Letter.At(m => m.State).Is(MailState.Unread), Place = Place.UpperLeft(4, 4, 34, 34) },
        ],
    };

    private static Place ButtonPlace => Place.At(1, 0.5f, -24, 2, 200, 82);

    private static Picture Seal(MailState unread, bool isOpen) => new("Seal")
    {
        Sprite = "Ui_Wax", Alpha = isOpen ? 0.4f : 1,
        Visible = Letter.At(m => m.State).As(state => state == unread != isOpen), Place = Place.At(0, 0.5f, 22, 0, 90, 90),
    };
}
