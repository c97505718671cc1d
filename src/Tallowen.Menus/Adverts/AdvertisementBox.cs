/*
 * Lays out the window with the three tickets and ties each to the view model in two ways. The
 * button is bound to a command of the screen's own model, while the texts come from a separate row
 * model found by a source name. AdvertisementViewModel registers the rows under those names when
 * it begins, so a ticket's category must be among its slots.
 */
namespace Tallowen.Menus.Adverts;

/// <summary>Three tickets for small favours; while nobody performs, they can't be used.</summary>
public sealed class AdvertisementBox : ScreenDefinition<AdvertisementViewModel>
{
    public override string Name => ScreenStates.AdvertisementPanel;

    public override ScreenKind Kind => ScreenKind.Box;

    public override Widget Build() => new Panel("Adverts")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "捧场票",
                Model.At(m => m.CloseCommand),
                Place.Center(1260, 780, y: -40),
                Ticket(0, AdCategory.FreeHeart, "Icon_tili", Model.At(m => m.FreeHeartCommand)),
                Ticket(1, AdCategory.FreeGold, "Icon_PG_CoinA", Model.At(m => m.FreeGoldCommand)),
                Ticket(2, AdCategory.FreeAdvancedGachabox, "Icon_SP_Box", Model.At(m => m.FreeAdvancedGachaboxCommand)),
                new Label("Stage") { Text = "台上空着，说书人到了就开场", Size = 36, Ink = Ink.Quiet, Place = Place.Bottom(60, 12) }),
        ],
    };

    /// <summary>
    /// Makes one ticket; index only sets its place from the left. Tickets are 372 wide and stand
    /// 406 apart, so 0, 1 and 2 start at 14, 420 and 826 with gaps of 34. A reward count of 0 shows
    /// the words for one box instead of a number, and 5 shows +5.
    /// </summary>
    private static Panel Ticket(int index, AdCategory slot, string gift, SourcePath click)
    {
        // The name comes from SourceOf, which the view model also uses to register the row; a name
        // written out here could drift apart from it.
        var row = new Source<AdvertisementItemModel>(AdvertisementViewModel.SourceOf(slot));
        return new($"{slot}")
        {
            Skin = Skin.Cream,
            Radius = 32,
            Place = Place.UpperLeft(14 + (406 * index), 10, 372, 548),
            Children =
            [
                new Panel("Head")
                {
                    Skin = Skin.Pink, Radius = 32, Place = Place.Top(82),
                    Children = [new Label("Title") { Text = row.At(m => m.TitleName), Size = 42, Place = Place.Fill(8, 8, 8, 2) }],
                },
                new Picture("Rays") { Sprite = "Ui_Rays", Color = Color.Hex("#FFE9A080"), Place = Place.UpperLeft(36, 76, 300, 300) },
                new Picture("Gift") { Sprite = gift, Place = Place.UpperLeft(86, 112, 200, 200) },
                new Label("Amount")
                {
                    Text = row.At(m => m.RewardCount).As(static count => count == 0 ? "一箱" : $"+{count}"),
                    Size = 62, Ink = Ink.Gold, Place = Place.UpperLeft(0, 296, 372, 74),
                },
                new Label("Text") { Text = row.At(m => m.Description), Size = 32, Ink = Ink.Brown, Place = Place.UpperLeft(0, 366, 372, 48) },
                new Picture("TearLine") { Sprite = "Ui_TearLine", KeepsAspect = false, Place = Place.UpperLeft(-4, 410, 380, 36) },
                Parts.Action("View", "没人来演", Skin.Green, click, Place.UpperLeft(46, 448, 280, 82)),
            ],
        };
    }
}
