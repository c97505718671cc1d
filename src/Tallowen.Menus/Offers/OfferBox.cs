/*
 * Lays out one box for whichever package PopManager has made Current. The root panel takes that
 * offer as its Item and the widgets below read it through Offer, so another Current refills the
 * same layout. The box is opened and closed by BoxName, from PopManager and from the offer's own
 * exit command.
 */
namespace Tallowen.Menus.Offers;

/// <summary>One layout for all packages: the parcel on gold, and what jumps out of it.</summary>
public sealed class OfferBox : ScreenDefinition<PopManager>
{
    public const string BoxName = "PackageOfferMessageBox";

    /// <summary>
    /// Paths from here are relative to the offer on show; only the root panel's Item is read from
    /// PopManager through Model.
    /// </summary>
    private static readonly Source<BaseBundleViewModel> Offer = new();

    public override string Name => BoxName;

    public override IReadOnlyList<string> Scenes => [ScreenStack.MainMenu, ScreenStack.Run];

    /// <summary>
    /// Opens nothing for a player who owns this bundle, since the offer's Pop then returns false
    /// before the box is reached.
    /// </summary>
    public override void Try() => IOffers.Instance?.PopItemWithNoramlState(PackageCategoryFlag.NewPlayerBundle);

    /// <summary>
    /// The description is laid out three times, and the number of rewards picks one. Three cells of
    /// 200 with gaps of 16 need 632 of the grid's 640, so three fit in a row. Up to 3 rewards leave
    /// the second row to Row, 4 or 5 leave its last place to Beside, and 6 or more send the words
    /// to Below. If cell size or spacing changes, the limits in HasFreeRow, HasFreePlace and IsFull
    /// must follow.
    /// </summary>
    public override Widget Build() => new Panel("Offer")
    {
        Item = Model.At(m => m.Current),
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                Offer.At(m => m.Package.Name),
                Offer.At(m => m.ExitCommand),
                Place.Center(1180, 740),
                new Panel("Parcel")
                {
                    Skin = Skin.Now,
                    Radius = 36,
                    Place = Place.UpperLeft(8, 14, 440, 424),
                    Children =
                    [
                        new Picture("Rays") { Sprite = "Ui_Rays", Color = Color.Hex("#FFFFFF80"), Place = Place.Center(420, 420) },
                        new Picture("Icon")
                        {
                            Sprite = Offer.At(m => m.Package.IconName), Place = Place.Center(350, 350),
                            Components = [new Pop { onAppear = true, amount = 0.25f, seconds = 0.4f }],
                        },
                        Parts.Tag("只卖一次", Skin.Pink, Place.UpperLeft(24, 20, 190, 62), 6, Offer.At(m => m.Package.NestPackageItemData.IsRepeatBuy).Is(false)),
                    ],
                },
                new Grid("Rewards")
                {
                    Items = Offer.At(m => m.RewardItemList), Cell = Thing, CellSize = new(200),
                    Spacing = 16, Place = Place.UpperLeft(480, 14, 640, 430),
                },
                Words("Row", Offer.At(m => m.HasFreeRow), Place.UpperLeft(490, 240, 620, 180), 44),
                Words("Beside", Offer.At(m => m.HasFreePlace), Place.UpperLeft(922, 250, 220, 170)),
                Words("Below", Offer.At(m => m.IsFull), Place.UpperLeft(8, 452, 340, 140)),
                Parts.Action("BuyPackage", Offer.At(m => m.BuyBtnText), Skin.Gold, Offer.At(m => m.ClaimCommand), Place.UpperLeft(366, 470, 400, 128)),
                new Picture("Finger") { Sprite = "Sticker_Finger", Visible = Offer.At(m => m.EnableFinger), Place = Place.UpperLeft(720, 520, 120, 120) }),
        ],
    };

    /// <summary>They stand where the things leave room.</summary>
    private static Label Words(string name, Bound<bool> visible, Place place, float size = 36) => new(name)
    {
        Text = Offer.At(m => m.Package.Description), Size = size, Ink = Ink.Plain, Align = TextAlign.Left, Wraps = true, Visible = visible, Place = place,
    };

    /// <summary>One after another jumps out of the parcel.</summary>
    private static Panel Thing() => new("Thing") { Components = [new HangIn { delay = 0.1f }], Children = [Parts.RewardCell(200)] };
}
