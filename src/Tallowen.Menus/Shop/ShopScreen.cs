namespace Tallowen.Menus.Shop;

/// <summary>A stall with a striped awning: each page is a shelf of cards, below it the package that stands out.</summary>
public sealed class ShopScreen : ScreenDefinition<ShopViewModel>
{
    private static readonly Source<GameShopCurrencyItemModel> Money = new();
    private static readonly Source<HeartShopItemModel> Tea = new();
    private static readonly Source<GamePackageItemModel> Package = new();
    private static readonly Source<AdvertisementViewModel> Adverts = new(nameof(AdvertisementViewModel));

    private const int MostBowls = 3;

    public override string Name => ScreenStates.ShopPanel;

    public override Widget Build() => new Panel("Shop")
    {
        Children =
        [
            Shown(
                ShopViewModel.ShopPageType.ShopGold,
                new StageGuest("Stage_Cart", new(-0.2f, 0.5f, 0.1f), 205, 1.05f),
                new("PET_Crab", new(0.78f, 0, -0.5f), 176, 0.95f)),
            Shown(
                ShopViewModel.ShopPageType.ShopDiamond,
                new StageGuest("Stage_Gems", new(-0.2f, 0.5f, 0.1f), 190, 1.25f),
                new("PET_Cat", new(0.78f, 0, -0.45f), 172)),
            Shown(
                ShopViewModel.ShopPageType.ShopHeart,
                new StageGuest("Stage_Tea", new(-0.25f, 0.56f, 0.15f), 180, 1.9f),
                new("PET_Kettle", new(0.76f, 0, -0.45f), 172, 1.05f)),
            Shown(
                ShopViewModel.ShopPageType.ShopPackage,
                new StageGuest("Stage_Gift", new(-0.25f, 0.5f, 0.1f), 205, 1.25f),
                new("PET_Goose", new(0.72f, 0, -0.45f), 170, 1.05f)),
            Parts.ScreenHead("铺子", Model.At(m => m.BackCommand)),
            Parts.TopBar(),
            new Panel("Corner")
            {
                Place = Place.At(0, 0, 48, 60, 144, 144), Visible = Adverts.At(m => m.EnableAdBtns),
                Children = [Parts.SideButton("Tickets", "Icon_ticket", "捧场票", Skin.Pink, Model.At(m => m.TicketsCommand))],
            },
            Parts.Paper(
                Parts.PaperPlace,
                new Picture("Awning")
                {
                    Sprite = "Ui_Awning", KeepsAspect = false, Place = Place.UpperLeft(-12, 32, 1014, 96),
                    Components = [new SlideIn { from = new(0, 30), seconds = 0.4f }],
                },
                Page("Gold", ShopViewModel.ShopPageType.ShopGold, Shelf(Model.At(m => m.ShopCoinItemList), MoneyCard)),
                Page("Diamonds", ShopViewModel.ShopPageType.ShopDiamond, Shelf(
                    Model.At(m => m.ShopDiamondsItemList), MoneyCard, Model.At(m => m.ShelfPackages), PackageCard)),
                Page("Tea", ShopViewModel.ShopPageType.ShopHeart, Shelf(Model.At(m => m.ShopHeartItemList), TeaCard, height: 700)),
                Page("Packages", ShopViewModel.ShopPageType.ShopPackage, Shelf(Model.At(m => m.ShelfPackages), PackageCard)),
                new Panel("Featured")
                {
                    Item = Model.At(m => m.Featured),
                    Visible = Model.At(m => m.Featured).As(static package => package is not null), Children = [Featured()],
                },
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
        Visible = Model.At(m => m.PageType).Is(page),
        Components = [new StageView { shot = StageShots.RoomOf(Backdrops.Stall, goods) with { Eye = new(1.55f, 1.5f, -6.6f) } }],
    };

    private static Panel Page(string name, ShopViewModel.ShopPageType page, Widget shelf) =>
        new(name) { Visible = Model.At(m => m.PageType).Is(page), Children = [shelf] };

    /// <summary>A row of cards that scrolls sideways; what belongs to the same money may stand behind it.</summary>
    private static ScrollView Shelf(
        SourcePath goods, Func<Widget> card, SourcePath? more = null, Func<Widget>? moreCard = null, float height = 452) => new("Shelf")
    {
        Horizontal = true,
        Place = Place.UpperLeft(12, 126, 966, height),
        Children =
        [
            new Row("Cards") { Items = goods, Cell = card, Padding = 30, Spacing = 21, Hugs = true, Place = Place.Left(0) },
            .. more is null
                ? Array.Empty<Widget>()
                : [new Row("More") { Items = more, Cell = moreCard, Padding = 21, Spacing = 21, Hugs = true, Place = Place.Left(0) }],
        ],
    };

    private static Button Tab(string name, string caption, ShopViewModel.ShopPageType page, SourcePath click) => new(name)
    {
        Skin = Model.At(m => m.PageType).As(open => open == page ? Skin.Violet : Skin.Grey),
        Radius = 27, Caption = caption, CaptionSize = 40, Click = click, Place = Place.Center(213, 75),
    };

    private static Panel MoneyCard() => new("Goods")
    {
        Place = Place.Center(288, 404),
        Components = [new HangIn()],
        Children =
        [
            Parts.GoodsCard(
                "Card", Money.At(m => m.ShelfPlace).As(static place => CardAt(place)),
                Money.At(m => m.IconName), Money.At(m => m.SellAmount, "{0:#,0}"), Money.At(m => m.Name),
                Parts.Action("Buy", Money.At(m => m.PaymentFormat).As(Format.Grouped), Skin.Green, Money.At(m => m.BuyCommand), Place.Center(228, 72))),
            Bonus(Money.At(m => m.ExtraAmount)),
            Sale(Money.At(m => m.Discount), Money.At(m => m.IsDiscount)),
        ],
    };

    /// <summary>Taller, and with more bowls the more there is; the largest one is the best offer.</summary>
    private static Panel TeaCard() => new("Tea")
    {
        Place = Place.Center(288, 640),
        Components = [new HangIn()],
        Children =
        [
            new Picture("Back")
            {
                Sprite = Tea.At(m => m.ShelfPlace).As(static place => place == MostBowls - 1 ? "Card_S" : CardAt(place)), KeepsAspect = false,
            },
            .. Enumerable.Range(0, MostBowls).Select(static count => new Panel("Bowls")
            {
                Visible = Tea.At(m => m.ShelfPlace).As(place => Math.Min(place, MostBowls - 1) == count), Children = Bowls(count),
            }),
            new Label("Amount") { Text = Tea.At(m => m.SellAmount, "+{0}"), Size = 100, Ink = Ink.Gold, Place = Place.Top(110, 322) },
            new Label("Name") { Text = Tea.At(m => m.Name), Size = 44, Place = Place.Top(56, 436) },
            Parts.Action(
                "Buy", Tea.At(m => m.PaymentFormat).As(Format.Grouped),
                Tea.At(m => m.ShelfPlace).As(static place => place == MostBowls - 1 ? Skin.Gold : Skin.Green),
                Tea.At(m => m.BuyCommand), Place.UpperLeft(24, 524, 240, 88)),
            Bonus(Tea.At(m => m.ExtraAmount)),
            Sale(Tea.At(m => m.Discount), Tea.At(m => m.IsDiscount)),
        ],
    };

    private static Widget[] Bowls(int more) => more switch
    {
        0 => [Bowl(54, 110, 180)],
        1 => [Bowl(10, 60, 170), Bowl(108, 130, 170)],
        _ => [Bowl(64, 24, 160), Bowl(6, 134, 160), Bowl(122, 134, 160)],
    };

    private static Picture Bowl(float x, float y, float size) => new("Bowl") { Sprite = "Icon_tili", Place = Place.UpperLeft(x, y, size, size) };

    private static string CardAt(int place) => place switch { 0 => "Card_Green", 1 => "Card_B", _ => "Card_A" };

    private static Panel Bonus(SourcePath<int> extra) =>
        Parts.Tag(extra.As(static amount => $"再送{amount:#,0}"), Skin.Violet, Place.UpperLeft(-10, -14, 186, 54), 4, extra.As(static amount => amount > 0));

    private static Panel Sale(SourcePath<float> discount, SourcePath<bool> isSale) =>
        Parts.Tag(discount.As(static tenths => $"{tenths:0.#}折"), Skin.Pink, Place.UpperLeft(206, -14, 96, 56), -8, isSale);

    /// <summary>A click beside the price shows what is in it.</summary>
    private static Panel PackageCard() => new("Package")
    {
        Place = Place.Center(288, 404),
        Components = [new HangIn()],
        Children =
        [
            new Button("Look")
            {
                Click = Package.At(m => m.OpenCommand), Interactable = Package.At(m => m.IsBoughtAtOnce).Is(false),
                Children = [new Picture("Back") { Sprite = Package.At(m => m.BestGrade).As(static grade => $"Card_{grade}"), KeepsAspect = false }],
            },
            new Picture("Icon") { Sprite = Package.At(m => m.IconName), Place = Place.UpperLeft(46, 4, 196, 196) },
            new Label("Name") { Text = Package.At(m => m.Name), Size = 36, Place = Place.Top(46, 184) },
            Rewards(Package.At(m => m.RewardList.Count).As(static count => count <= 3), 82),
            Rewards(Package.At(m => m.RewardList.Count).As(static count => count > 3), 50),
            Parts.Action(
                "Buy", Package.At(m => m.PaymentFormat).As(Format.Grouped), Skin.Green,
                Package.At(m => m.BuyCommand), Place.UpperLeft(30, 322, 228, 68)),
        ],
    };

    /// <summary>Many things stand smaller, or they would lie on the neighbours' cards.</summary>
    private static Panel Rewards(Bound<bool> visible, float size) => new("Inside")
    {
        Place = Place.UpperLeft(8, 230, 272, 82), Visible = visible,
        Children = [Parts.RewardRow("Rewards", Package.At(m => m.RewardList), size, Place.Center(272, size), align: 0.5f)],
    };

    /// <summary>The package that stands out, below the shelf.</summary>
    private static Panel Featured() => new("Package")
    {
        Skin = Skin.Now,
        Radius = 36,
        Place = Place.UpperLeft(42, 580, 906, 252),
        Children =
        [
            new Picture("Rays") { Sprite = "Ui_Rays", Color = Color.Hex("#FFFFFF80"), Place = Place.UpperLeft(4, 0, 252, 252) },
            new Picture("Icon") { Sprite = Package.At(m => m.IconName), Place = Place.UpperLeft(24, 12, 228, 228) },
            new Label("Name") { Text = Package.At(m => m.Name), Size = 56, Ink = Ink.Hot, Align = TextAlign.Left, Place = Place.UpperLeft(276, 22, 400, 70) },
            new Label("Text")
            {
                Text = Package.At(m => m.Description), Size = 32, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(280, 92, 600, 40),
            },
            new Label("Money")
            {
                Text = Package.At(m => m.MoneyInside), Size = 62, Ink = Ink.Gold, Align = TextAlign.Left, Place = Place.UpperLeft(274, 146, 350, 84),
            },
            new Panel("Things")
            {
                Visible = Package.At(m => m.MoneyInside).Is(""),
                Children = [Parts.RewardRow("Rewards", Package.At(m => m.RewardList), 68, Place.UpperLeft(274, 152, 390, 68))],
            },
            new Panel("Sale")
            {
                Visible = Package.At(m => m.IsOwnPackage).Is(false),
                Children = [Parts.Action(
                    "BuyFeatured", Package.At(m => m.PaymentFormat).As(Format.Grouped), Skin.Gold,
                    Package.At(m => m.BuyCommand), Place.UpperLeft(660, 138, 228, 98))],
            },
            new Panel("Owned")
            {
                Place = Place.UpperLeft(640, 130, 248, 96), Visible = Package.At(m => m.IsOwnPackage),
                Children = [HeroParts.Reached("已经是你的了", 36)],
            },
        ],
    };
}
