namespace Tallowen.Menus.Costumes;

/// <summary>How many copies go, and what they bring.</summary>
public sealed class SellItemBox : StackScreen
{
    private static readonly Source<CustomizationViewModel> Seller = new(nameof(CustomizationViewModel));

    public override string Name => ScreenStates.SellItemMessageBox;

    public override void Try() => Scene.Find<CustomizationViewModel>()?.OpenSellCommand.Execute();

    public override Widget Build() => new Panel("Box")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "卖多少",
                Seller.At(m => m.CloseSellCommand),
                Place.Center(900, 690),
                new Picture("Slot") { Sprite = "Ui_Slot", KeepsAspect = false, Place = Place.UpperLeft(36, 16, 230, 230) },
                new Picture("Icon") { Sprite = Seller.At(m => m.SellIconName), Place = Place.UpperLeft(58, 34, 186, 186) },
                new Label("Name")
                {
                    Text = Seller.At(m => m.SellName), Size = 54, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(302, 20, 520, 70),
                },
                new Label("Offer")
                {
                    Text = Seller.At(m => m.SellOffer), Size = 36, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(302, 92, 520, 60),
                },
                new Label("Text")
                {
                    Text = Seller.At(m => m.SellDesc), Size = 32, Ink = Ink.Plain, Align = TextAlign.TopLeft, Wraps = true,
                    Place = Place.UpperLeft(302, 156, 530, 90),
                },
                Parts.Stepper(
                    "Count", Seller.At(m => m.SellCount), Seller.At(m => m.ReduceSellCountCommand), Seller.At(m => m.AddSellCountCommand),
                    Place.At(0.5f, 1, 0, -282, 600, 116)),
                new Panel("Foot")
                {
                    Place = Place.At(0.5f, 0, 0, 20, 440, 112),
                    Children =
                    [
                        Parts.BuyButton(
                            "Sell", "卖掉", "Icon_jinbi", Seller.At(m => m.SellPrice, "{0:#,0}"), Seller.At(m => m.SellCommand), Place.Center(440, 112)),
                    ],
                }),
        ],
    };
}
