using Tallowen.Core.Binding;
using Tallowen.Engine.Binding;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Binding;

/// <summary>A screen written as all screens of the game are.</summary>
public sealed class ScreenTests : IDisposable
{
    private static readonly Source<Shop> Shops = new("Shop");
    private static readonly Source<Ware> Item = new();

    private readonly HeadlessScene scene = new();
    private readonly Shop shop = new();

    public ScreenTests()
    {
        for (var i = 1; i <= 100; i++) shop.Wares.Add(new Ware(shop, i * 1000));
        scene.Add(new SceneObject("Input") { Components = [new PointerInput()] });
        scene.Add(new SceneObject("Canvas")
        {
            Components = [new Rect { Place = Place.At(0, 0, width: 1920, height: 1080).Around(0, 0) }, new Canvas()],
            Children =
            [
                new Panel
                {
                    Children =
                    [
                        new ListView("Wares") { Items = Shops.At(m => m.Wares), Cell = Row, CellSize = 108, Place = Place.Left(400) },
                        new Panel("Details")
                        {
                            Item = Shops.At(m => m.Selected),
                            Place = Place.Right(400),
                            Children = [new Label("Price") { Text = Item.At(m => m.Price, "{0:#,0}") }],
                        },
                    ],
                }.Build(),
            ],
        });
    }

    private string? Price => Scene.Named("Price")!.Get<TextGraphic>()!.Text;

    public void Dispose() => scene.Dispose();

    [Fact]
    public void A_click_on_a_row_shows_its_item_beside_the_list()
    {
        BindUtility.AddSource(shop, "Shop");
        scene.Frames(2);
        Assert.Equal("", Price);

        scene.Tap(200, 1080 - (2.5f * 108));
        Assert.Equal("3,000", Price);
    }

    [Fact]
    public void What_cant_be_shown_stops_neither_the_screen_nor_the_rules()
    {
        BindUtility.AddSource(shop, "Shop");
        scene.Expect("Binding Price");
        shop.Selected = new Ware(shop, -1);
        shop.Selected = shop.Wares[4];
        Assert.Equal("5,000", Price);
    }

    private static Widget Row() => new Button { Click = Item.At(m => m.Select), Children = [new Label { Text = Item.At(m => m.Price) }] };

    private sealed class Shop : BindableObject
    {
        private Ware? selected;

        public ObservableList<Ware> Wares { get; } = [];

        public Ware? Selected
        {
            get => selected;
            set => SetProperty(ref selected, value);
        }
    }

    private sealed class Ware(Shop shop, int price) : BindableObject
    {
        public int Price => price >= 0 ? price : throw new InvalidOperationException("Nobody sells that");

        public ICommand Select => new RelayCommand(() => shop.Selected = this);
    }
}
