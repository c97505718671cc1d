/*
 * Lays out the box that sells a volume early: the sealed book on the left, the missing stars and
 * the two buttons on the right. It only binds to UnlockLevelViewModel, which picks the chapter,
 * sends the purchase and closes the box by BoxName. When IsBroken turns true, the sealed panel
 * gives way to the broken one, whose animations play as it appears.
 */
namespace Tallowen.Menus.Story;

/// <summary>The next volume under its wax seal, and what it costs to break it early. Paid for, the seal cracks and the book opens.</summary>
public sealed class UnlockLevelBox : ScreenDefinition<UnlockLevelViewModel>
{
    /// <summary>
    /// The key under which the box is opened and closed; GuestBot also compares it with the top box
    /// to learn that stars are missing.
    /// </summary>
    public const string BoxName = "UnlockLevelMessageBox";

    /// <summary>
    /// Shared by the whole seal and both halves. All three are painted on canvases of equal size,
    /// so with one place the halves start exactly where the whole seal was.
    /// </summary>
    private static readonly Place SealPlace = Place.UpperLeft(213, 216, 186, 186);

    public override string Name => BoxName;

    public override void Try()
    {
        // The chapter is handed over before the box opens, because OnEnter looks for one itself
        // only while none is set. This takes the last page without asking whether it can be
        // bought, and an empty list would throw.
        Scene.Find<UnlockLevelViewModel>()?.UnlockLevelNode(GameStateManager.Instance.PageNodeList[^1]);
        MessageBoxManager.Instance?.Open(BoxName, new());
    }

    public override Widget Build() => new Panel("Unlock")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                Model.At(m => m.ChapterName),
                Model.At(m => m.CloseCommand),
                Place.Center(920, 670),
                new Picture("Book") { Sprite = Model.At(m => m.BookIconName), Tilt = 4, Place = Place.UpperLeft(45, 27, 366, 366) },
                new Panel("Sealed")
                {
                    Visible = Model.At(m => m.IsBroken).Is(false),
                    Children = [new Picture("Seal") { Sprite = "Ui_SealWhole", Place = SealPlace, Components = [new StampIn { delay = 0.15f }] }],
                },
                new Panel("Broken")
                {
                    Visible = Model.At(m => m.IsBroken),
                    Children =
                    [
                        new Picture("Rays")
                        {
                            // Rays and book share the centre (228, 210): -72 + 300 and 45 + 183
                            // across, -90 + 300 and 27 + 183 down. At 0.8 seconds this is the
                            // longest animation here and still ends within the model's
                            // openingDelay of 0.9; a longer one would be cut off when the box
                            // closes.
                            Sprite = "Ui_Rays", Place = Place.UpperLeft(-72, -90, 600, 600),
                            Components = [new Pop { onAppear = true, seconds = 0.8f }],
                        },
                        new Picture("Open")
                        {
                            Sprite = Model.At(m => m.BookIconName), Tilt = 4, Place = Place.UpperLeft(45, 27, 366, 366),
                            Components = [new Pop { onAppear = true, seconds = 0.5f }],
                        },
                        new Picture("Left")
                        {
                            Sprite = "Ui_SealLeft", Place = SealPlace,
                            Components = [new FlyAway { to = new(-190, -260), degrees = 40, seconds = 0.6f }],
                        },
                        new Picture("Right")
                        {
                            Sprite = "Ui_SealRight", Place = SealPlace,
                            Components = [new FlyAway { to = new(170, -300), degrees = -50, seconds = 0.6f }],
                        },
                    ],
                },
                new Label("Missing") { Text = "还差", Size = 45, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(474, 57, 100, 60) },
                new Picture("Star") { Sprite = "Ui_Star", Place = Place.UpperLeft(576, 27, 114, 114) },
                new Label("Count")
                {
                    Text = Model.At(m => m.NeedStarCount), Size = 99, Ink = Ink.Gold,
                    Align = TextAlign.Left, Place = Place.UpperLeft(717, 24, 160, 117),
                },
                new Bar("Progress") { Value = Model.At(m => m.StarShare), Skin = Skin.Gold, Place = Place.UpperLeft(474, 168, 375, 36) },
                new Label("Stars") { Text = Model.At(m => m.StarText), Size = 38, Ink = Ink.Plain, Place = Place.UpperLeft(474, 210, 375, 54) },
                new Label("Why")
                {
                    Text = "掌柜说，攒够星就白送。\n等不及，也可以拆封。", Size = 38, Ink = Ink.Plain, Wraps = true,
                    Align = TextAlign.Left, Place = Place.UpperLeft(459, 282, 420, 105),
                },
                Parts.Action("Later", "去攒星", Skin.Blue, Model.At(m => m.CloseCommand), Place.At(0, 0, 84, 27, 282, 105)),
                Parts.BuyButton(
                    "Unlock", "拆封", Model.At(m => m.PayIcon), Model.At(m => m.PayCount, "{0:#,0}"),
                    Model.At(m => m.UnlockCommand), Place.At(1, 0, -69, 18, 420, 126))),
        ],
    };
}
