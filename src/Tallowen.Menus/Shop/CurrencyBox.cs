namespace Tallowen.Menus.Shop;

/// <summary>What is missing, the one thing that covers it, and its price.</summary>
public sealed class CurrencyBox : ScreenDefinition<QuickPaymentViewModel>
{
    public override string Name => ScreenStates.CurrencyMessagebox;

    public override IReadOnlyList<string> Scenes => [ScreenStack.MainMenu, ScreenStack.Run];

    public override void Try() => Scene.Find<QuickPaymentViewModel>()?.Open(CurrencyType.Gold, 4200);

    public override Widget Build() => new Panel("Currency")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                Model.At(m => m.TitleName),
                Model.At(m => m.CloseCommand),
                Place.Center(960, 660),
                new Label("Missing") { Text = Model.At(m => m.BuyItemDesc), Size = 40, Ink = Ink.Plain, Place = Place.UpperLeft(0, 4, 912, 70) },
                new Panel("Offer")
                {
                    Skin = Skin.Now,
                    Radius = 36,
                    Place = Place.UpperLeft(20, 92, 872, 270),
                    Children =
                    [
                        new Picture("Icon") { Sprite = Model.At(m => m.IconName), Place = Place.UpperLeft(30, 16, 240, 240) },
                        new Label("Name")
                        {
                            Text = Model.At(m => m.ItemName), Size = 44, Ink = Ink.Plain,
                            Align = TextAlign.Left, Place = Place.UpperLeft(306, 30, 500, 56),
                        },
                        new Picture("Currency") { Sprite = Model.At(m => m.NeedIconName), Place = Place.UpperLeft(300, 96, 93, 93) },
                        new Label("Amount")
                        {
                            Text = Model.At(m => m.ItemAmount, "{0:#,0}"), Size = 80, Ink = Ink.Gold,
                            Align = TextAlign.Left, Place = Place.UpperLeft(402, 90, 420, 100),
                        },
                        new Label("Text")
                        {
                            Text = Model.At(m => m.ItemDesc), Size = 34, Ink = Ink.Brown,
                            Align = TextAlign.Left, Place = Place.UpperLeft(306, 200, 540, 48),
                        },
                    ],
                },
                Parts.Action("Later", "再等等", Skin.Violet, Model.At(m => m.CloseCommand), Place.UpperLeft(90, 404, 270, 98)),
                Parts.Action("Buy", Model.At(m => m.CostDesc), Skin.Gold, Model.At(m => m.BuyCommand), Place.UpperLeft(400, 390, 420, 124))),
        ],
    };
}
