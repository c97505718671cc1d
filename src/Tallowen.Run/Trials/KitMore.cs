namespace Tallowen.Run.Trials;

/// <summary>The second page of the kit: things on the podium, goods, tags and a question over them.</summary>
public sealed class KitMore : SceneDefinition
{
    private static readonly Source<KitModel> Model = new(nameof(KitModel));

    public override string Name => nameof(KitMore);

    public override IEnumerable<SceneObject> Build()
    {
        yield return new("Model") { Components = [new KitModel()] };
        yield return new("Camera")
        {
            Tag = Camera.MainTag, Position = new(1.5f, 1.22f, -6.7f), Rotation = Maths.LookRotation(new(0, -0.124f, 1)),
            Components = [new Camera { fieldOfView = 27, air = ShowStage.AirBefore(Backdrops.PropRoom) }],
        };
        yield return new("Podium") { Scale = new(0.8f), Components = [new ModelRenderer { model = Podium.Plain, surface = Surface.Scenery, detail = 1 }] };
        yield return Thing("Stage_Cart", new(-0.5f, 0.4f, 0.2f), 205, 0.8f);
        yield return Thing("Chest_Gold_Body", new(0.5f, 0.3f, 0), 200, 0.8f);
        yield return new("Hinge")
        {
            Position = new(0.5f, 0.3f, 0), Angles = new(0, 200, 0), Scale = new(0.8f),
            Children =
            [
                new("Lid")
                {
                    Position = Chests.Hinge, Angles = new(-80, 0, 0),
                    Components = [new ModelRenderer { model = Engine.Art.Model.Named("Chest_Gold_Lid"), detail = 1 }],
                },
            ],
        };
        yield return Thing("PetBox_DiamondClosed", new(0, 0, -0.9f), 185, 0.5f);
        yield return new("Widgets")
        {
            Components = [new Canvas { depth = 10 }, new PointerInput()],
            Children = [.. Widgets().Select(static widget => widget.Build())],
        };
    }

    private static SceneObject Thing(string model, Vector3 at, float turn, float size) => new(model)
    {
        Position = at, Angles = new(0, turn, 0), Scale = new(size), Components = [new ModelRenderer { model = Engine.Art.Model.Named(model), detail = 1 }],
    };

    private static IEnumerable<Widget> Widgets() =>
    [
        Parts.ScreenHead("道具箱", Model.At(m => m.AskCommand)), Parts.TopBar("25/60", "24,680", "320"),
        new Panel("Points")
        {
            Skin = Skin.Dark, Radius = 40, Place = Place.At(0, 0, 48, 42, 812, 232),
            Children = [Parts.ChestBar("Chests", Model.At(m => m.Share), Model.At(m => m.Chests), Place.Fill(80, 0, 80, 20))],
        },
        Parts.Paper(
            Parts.PaperPlace,
            new Picture("Awning") { Sprite = "Ui_Awning", KeepsAspect = false, Place = Place.UpperLeft(-12, 32, 1014, 90) },
            new Row("Goods")
            {
                Spacing = 21,
                Place = Place.UpperLeft(42, 150, 906, 404),
                Children = [.. new[] { "A", "B", "C" }.Select(static (size, index) => Parts.GoodsCard(
                    size, $"Card_{"BAS"[index]}", $"Icon_PG_Coin{size}", "5,500", "一兜赏钱",
                    Parts.PriceButton("Buy", "Icon_zuanshi", "45", null, Place.Center(228, 72)),
                    Parts.Tag("9折", Skin.Pink, Place.At(1, 1, 10, 14, 96, 56), -8)))],
            },
            new Row("Crew")
            {
                Spacing = 9,
                Place = Place.UpperLeft(42, 580, 700, 238),
                Children =
                [
                    .. Enumerable.Range(1, 3).Select(static number => Parts.NameTag(
                        $"Hero{number}", $"Icon_juese_touxiang_{number}", "潘小风", number == 1,
                        number == 3, null, new Label { Text = "7级", Ink = Ink.Gold, Size = 34 })),
                ],
            },
            new Switch("Music") { IsOn = true, Place = Place.UpperLeft(700, 600, 130, 64) },
            new Switch("Sound") { IsOn = false, Place = Place.UpperLeft(700, 690, 130, 64) },
            Parts.Tabs(Parts.Tab("Coins", "兑赏钱", "shop", true), Parts.Tab("Gems", "兑钻石", "shop"))),
        new Panel("Ask")
        {
            Visible = Model.At(m => m.IsAsking),
            Children =
            [
                Parts.StickerQuestion(
                    "Leave", "散场？", "Icon_task_Distance", "故事先夹个书签，下回接着说。现在走吗？",
                    Parts.Action("Go", "走", Skin.Pink, Model.At(m => m.AskCommand), Place.Center(300, 108)),
                    Parts.Action("Stay", "再跑一回", Skin.Green, Model.At(m => m.AskCommand), Place.Center(312, 108))),
            ],
        },
    ];
}
