/*
 * Builds the message box that shows the latest notice as a sheet on a wooden board. Its texts come
 * from NoticeboardViewModel, which also asks for the box to be opened when a notice with new text
 * arrives while it is closed. The close button goes through MessageBoxManager and not through the
 * model, whose ExitCommand does nothing. Try raises the service's own reply event, so its notice
 * takes the same way through the model as a real one, and repeating it with the same text does not
 * open the box again.
 */
namespace Tallowen.Menus.Notices;

/// <summary>A sheet pinned to the board at the teahouse's door.</summary>
public sealed class NoticeboardBox : ScreenDefinition<NoticeboardViewModel>
{
    /// <summary>
    /// The view model hands this same name to PendingOpen, so both have to use one constant.
    /// </summary>
    public override string Name => ScreenStates.NoticeboardMessageBox;

    /// <summary>As if the teahouse had just announced something.</summary>
    public override void Try() => ClientNetworkService.Instance.RaiseReplyGetNoticeboardEvent(new()
    {
        enabled = true, title = "雪灯节 · 茶馆通宵不打烊", content = "今晚点灯，说书说到天亮。\n\n一、连载得分多拿一成。\n二、铺子里的茶水打八折。\n三、大鹅在门口登记，别绕。",
    });

    /// <summary>
    /// SlideIn sits on the board, so sheet, needle, header and close button come in with it as its
    /// children, while the shade is a sibling and keeps its place.
    /// </summary>
    public override Widget Build() => new Panel("Noticeboard")
    {
        Children =
        [
            Parts.Shade(),
            new Panel("Board")
            {
                Skin = Skin.Wood,
                Radius = 40,
                TakesPointer = true,
                Place = Place.Center(1180, 860, y: -38),
                Components = [new SlideIn()],
                Children =
                [
                    new Panel("Sheet")
                    {
                        // The label named Nothing hangs on IsEmpty, which starts true and turns
                        // false with the first notice that the model accepts. Nothing sets it
                        // back, so a later notice replaces the text but never brings that label
                        // back.
                        Skin = Skin.Cream,
                        Radius = 14,
                        Place = Place.UpperLeft(70, 84, 1040, 700),
                        Children =
                        [
                            new Label("Title")
                            {
                                // The with expression changes only Size and keeps the rest of what
                                // Place.Top gives.
                                Text = Model.At(m => m.Title), PlainText = true, Size = 66,
                                Ink = Ink.Red, Place = Place.Top(90, 60) with { Size = new(-80, 90) },
                            },
                            new ScrollView("Scroll")
                            {
                                HidesBar = true,
                                Place = Place.Fill(70, 130, 70, 186),
                                Children =
                                [
                                    new Label("Text")
                                    {
                                        // Content comes from the online service and passes through
                                        // KeepColours before it reaches the label, whereas the
                                        // title is marked as plain text. Keep that step if the
                                        // binding changes.
                                        Text = Model.At(m => m.Content).As(ForeignText.KeepColours), Size = 42,
                                        Ink = Ink.Brown, Align = TextAlign.TopLeft, Wraps = true, Hugs = true,
                                        Place = Place.Top(60),
                                    },
                                ],
                            },
                            new Label("Nothing")
                            {
                                Text = "今天没有新告示", Size = 48, Ink = Ink.Quiet, Visible = Model.At(m => m.IsEmpty), Place = Place.Center(900, 70),
                            },
                            new Label("From")
                            {
                                Text = "灯花茶馆 掌柜", Size = 42, Ink = Ink.Brown, Align = TextAlign.Right, Place = Place.At(1, 0, -160, 46, 400, 60),
                            },
                            new Picture("Seal") { Sprite = "Ui_Wax", Place = Place.At(1, 0, -30, 30, 110, 110) },
                        ],
                    },
                    new Picture("Needle") { Sprite = "Ui_Needle", Place = Place.At(0.5f, 1, 0, -56, 84, 84) },
                    new Panel("Header")
                    {
                        Skin = Skin.Violet, Radius = 36, Place = Place.At(0.5f, 1, 0, 34, 480, 84),
                        Children = [new Label("Text") { Text = "门口告示", Size = 46, Place = Place.Fill(0, 8, 0, 2) }],
                    },
                    new Button("Close")
                    {
                        Skin = Skin.Pink, Radius = 27, Icon = "Ui_Close", Place = Place.At(1, 1, 18, 12, 78, 78),
                        Clicked = static () => MessageBoxManager.Instance?.CloseCurrentMessagebox(isCallback: true),
                    },
                ],
            },
        ],
    };
}
