namespace Tallowen.Menus.Shop;

/// <summary>A stall with a striped awning: each page is a shelf of cards, below it the package that stands out.</summary>
public sealed class ShopScreen : ScreenDefinition<ShopViewModel>
{
    private static readonly Source<GameShopCurrencyItemModel> Money = new();
    private static readonly Source<HeartShopItemModel> Tea = new();
    private static readonly Source<GamePackageItemModel> Package = new();

    public override string Name => ScreenStates.ShopPanel;

    public override Widget Build() => new Panel("Shop")
    {
        Children =
        [
            Shown(ShopViewModel.ShopPageType.ShopGold, new StageGuest("Stage_Cart", new(-0.2f, 0.5f, 0.1f), 205, 1.05f), new("PET_Crab", new(0.78f, 0, -0.5f), 176, 0.95f)),
            Shown(ShopViewModel.ShopPageType.ShopDiamond, new StageGuest("Stage_Gems", new(-0.2f, 0.5f, 0.1f), 190, 1.25f), new("PET_Cat", new(0.78f, 0, -0.45f), 172)),
            Shown(ShopViewModel.ShopPageType.ShopHeart, new StageGuest("Stage_Tea", new(-0.25f, 0.56f, 0.15f), 180, 1.9f), new("PET_Kettle", new(0.76f, 0, -0.45f), 172, 1.05f)),
            Shown(ShopViewModel.ShopPageType.ShopPackage, new StageGuest("Stage_Gift", new(-0.25f, 0.5f, 0.1f), 205, 1.25f), new("PET_Goose", new(0.72f, 0, -0.45f), 170, 1.05f)),
            Parts.ScreenHead("铺子", Model.At(m => m.BackCommand)),
            Parts.TopBar(),
            Parts.Paper(
                Parts.PaperPlace,
                new Picture("Awning") { Sprite = "Ui_Awning", KeepsAspect = false, Place = Place.UpperLeft(-12, 32, 1014, 96) },
                Page("Gold", ShopViewModel.ShopPageType.ShopGold, Shelf("Coins", Model.At(m => m.ShopCoinItemList), MoneyCard), Shelf("GoldPackages", Model.At(m => m.GoldPackageItemList), PackageRow, 580, 252, 906)),
                Page("Diamonds", ShopViewModel.ShopPageType.ShopDiamond, Shelf("Stones", Model.At(m => m.ShopDiamondsItemList), MoneyCard), Shelf("DiamondPackages", Model.At(m => m.DiamondPackageItemList), PackageRow, 580, 252, 906)),
                Page("Tea", ShopViewModel.ShopPageType.ShopHeart, Shelf("Cups", Model.At(m => m.ShopHeartItemList), TeaCard, 210)),
                Page("Packages", ShopViewModel.ShopPageType.ShopPackage, new ListView("Bundles") { Items = Model.At(m => m.ShopPackageItemList), Cell = PackageRow, CellSize = 252, Spacing = 18, Place = Place.Fill(42, 30, 42, 150) }),
                new Row("Tabs")
                {
                    Spacing = 12,
                    Place = Place.UpperLeft(42, -44, 906, 78),
                    Children =
                    [
                        Tab("GoldTab", "兑赏钱", ShopViewModel.ShopPageType.ShopGold, Model.At(m => m.GoldPageCommand)),
                        Tab("DiamondTab", "兑钻石", ShopViewModel.ShopPageType.ShopDiamond, Model.At(m => m.DiamondPageCommand)),
                        Tab("TeaTab", "歇脚处", ShopViewModel.ShopPageType.ShopHeart, Model.At(m => m.HeartPageCommand)),
                        Tab("PackageTab", "礼包摊", ShopViewModel.ShopPageType.ShopPackage, Model.At(m => m.PackageCommand)),
                    ],
                }),
        ],
    };

    private static Panel Shown(ShopViewModel.ShopPageType page, params StageGuest[] goods) => new("Goods")
    {
        Visible = Model.At(m => m.PageType).Is(page), Components = [new StageView { shot = StageShots.RoomOf(Backdrops.Stall, goods) with { Eye = new(1.55f, 1.5f, -6.6f) } }],
    };

    private static Panel Page(string name, ShopViewModel.ShopPageType page, params Widget[] shelves) => new(name) { Visible = Model.At(m => m.PageType).Is(page), Children = shelves };

    private static ListView Shelf(string name, SourcePath items, Func<Widget> cell, float y = 144, float height = 428, float width = 288) => new(name)
    {
        Items = items, Cell = cell, CellSize = width, Spacing = 21, Horizontal = true, Place = Place.UpperLeft(42, y, 906, height),
    };

    private static Panel Tab(string name, string caption, ShopViewModel.ShopPageType page, SourcePath click) => new(name)
    {
        Place = Place.Center(213, 75),
        Children =
        [
            new Button(name + "Off") { Skin = Skin.Grey, Radius = 27, Caption = caption, CaptionSize = 40, Click = click, Visible = Model.At(m => m.PageType).As(open => open != page) },
            new Panel("Chosen") { Skin = Skin.Violet, Radius = 27, Visible = Model.At(m => m.PageType).Is(page), Children = [new Label("Caption") { Text = caption, Size = 40, Place = Place.Fill(14, 8, 14, 2) }] },
        ],
    };

    private static Panel MoneyCard() => Goods(
        "Card_B", Money.At(m => m.IconName), Money.At(m => m.SellAmount, "{0:#,0}"), Money.At(m => m.Name), Money.At(m => m.PaymentFormat), Money.At(m => m.BuyCommand),
        Parts.Tag(Money.At(m => m.ExtraAmount, "再送{0:#,0}"), Skin.Violet, Place.UpperLeft(-6, 4, 186, 54), 4, Money.At(m => m.ExtraAmount).As(static extra => extra > 0)),
        Parts.Tag(Money.At(m => m.Discount, "{0:0.#}折"), Skin.Pink, Place.UpperLeft(192, 4, 96, 56), -8, Money.At(m => m.IsDiscount)));

    private static Panel TeaCard() => Goods(
        "Card_A", Tea.At(m => m.IconName), Tea.At(m => m.SellAmount, "+{0}"), Tea.At(m => m.Name), Tea.At(m => m.PaymentFormat), Tea.At(m => m.BuyCommand),
        Parts.Tag(Tea.At(m => m.ExtraAmount, "再送{0:#,0}"), Skin.Violet, Place.UpperLeft(-6, 4, 186, 54), 4, Tea.At(m => m.ExtraAmount).As(static extra => extra > 0)),
        Parts.Tag(Tea.At(m => m.Discount, "{0:0.#}折"), Skin.Pink, Place.UpperLeft(192, 4, 96, 56), -8, Tea.At(m => m.IsDiscount)));

    private static Panel Goods(string card, SourcePath icon, SourcePath amount, SourcePath name, SourcePath price, SourcePath buy, params Widget[] tags) => new("Goods")
    {
        Children =
        [
            new Panel("Card")
            {
                Place = Place.UpperLeft(0, 18, 288, 404),
                Children = [Parts.GoodsCard("Card", card, icon, amount, name, Parts.Action("Buy", price, Skin.Green, buy, Place.Center(228, 72)))],
            },
            .. tags,
        ],
    };

    private static Panel PackageRow() => new("Package")
    {
        Skin = Skin.Now,
        Radius = 36,
        Children =
        [
            new Picture("Icon") { Sprite = Package.At(m => m.IconName), Place = Place.UpperLeft(24, 12, 228, 228) },
            new Label("Name") { Text = Package.At(m => m.Name), Size = 54, Ink = Ink.Hot, Align = TextAlign.Left, Place = Place.UpperLeft(276, 18, 420, 70) },
            new Label("Text") { Text = Package.At(m => m.Description), Size = 32, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(280, 87, 560, 44) },
            Parts.RewardRow("Rewards", Package.At(m => m.RewardList), 96, Place.UpperLeft(276, 138, 420, 96)),
            new Panel("Sale")
            {
                Visible = Package.At(m => m.IsOwnPackage).Is(false),
                Children = [Parts.Action("Buy", Package.At(m => m.PaymentFormat), Skin.Gold, Package.At(m => m.BuyCommand), Place.UpperLeft(660, 126, 225, 105))],
            },
            Parts.Stamp("已经是你的了", Place.UpperLeft(640, 140, 250, 84), visible: Package.At(m => m.IsOwnPackage)),
        ],
    };
}
