namespace Tallowen.Run.Trials;

/// <summary>The parts that menu screens are made of, as a main menu.</summary>
public sealed class MenuShow : SceneDefinition
{
    private static readonly Source<MenuShowModel> Show = new(nameof(MenuShowModel));

    public override string Name => nameof(MenuShow);

    public override IEnumerable<SceneObject> Build()
    {
        foreach (var thing in ShowStage.Build(Parts.Backdrop, new(0, 1.4f, -5.9f), 0.122f, [Heroes.HeadPav, Heroes.BodyPav, Heroes.FeetPav], Pets.Roll))
            yield return thing;
        yield return new("Model") { Components = [new MenuShowModel()] };
        yield return new("Canvas") { Components = [new Canvas { depth = 10 }, new PointerInput()], Children = [Home().Build()] };
    }

    private static Panel Home() => new("Home")
    {
        Children =
        [
            Parts.PlayerBadge("Icon_juese_touxiang_1", "潘小风", 0.66f),
            Parts.TopBar("5/5", "24,680", "320"),
            new Column("Left")
            {
                Place = Place.At(0, 1, 51, -177, 144, 700),
                Spacing = 63,
                Children =
                [
                    Parts.SideButton("Pet", "Icon_PET_Roll", "宠物", Skin.Gold),
                    Parts.SideButton("Weapon", "Icon_WP_Broom", "武器", Skin.Blue, news: Show.At(m => m.WeaponNews)),
                    Parts.SideButton("Accessory", "Icon_HD_Lantern", "装备", Skin.Pink),
                    Parts.SideButton("Shop", "Icon_PG_CoinB", "商店", Skin.Violet, news: Show.At(m => m.ShopNews)),
                ],
            },
            Parts.Window(
                "Episode",
                "第3集 花灯街",
                Place.At(1, 0, -51, 318, 450, 285),
                new Picture("Boss") { Sprite = "Icon_task_KillEnemy", Place = Place.At(0, 0.5f, -10, 0, 183, 183) },
                new Label("BossName") { Text = "赤甲武将", Ink = Ink.Plain, Size = 37, Place = Place.At(1, 1, -10, 0, 230, 56) },
                new Panel("Reached") { Place = Place.At(1, 0, -10, 26, 230, 66), Children = [Parts.Stars(Show.At(m => m.Stars))] }),
            Parts.MainButton("Start", "开始奔跑", Place.At(1, 0, -51, 84, 450, 174)),
        ],
    };
}
