using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>The pictures that tables and screens name. Most are photographs of the models themselves, cut out like stickers.</summary>
public static class Icons
{
    private const int Size = 192;

    private static readonly string[] Pet = ["Roll", "Crab", "Duck", "Owl", "Cat", "Goose", "Tortoise", "Kettle"];
    private static readonly string[] Crew = ["PAV", "REN", "OB", "MIL", "TUD"];

    /// <summary>Faces, skills and things of the heroes.</summary>
    public static readonly Painting[] Heroes =
    [
        .. Crew.Select((hero, i) => Person($"Icon_juese_touxiang_{i + 1}", hero, 2.1f, 0.40f)),
        .. new[]
        {
            "PAV", "REN", "OB", "MIL", "TUD", "Extra", "Rain", "Star",
        }.Select(body => Photo($"Icon_FA_{body}", () => Make($"Body_{body}"), new(6, 200, 0), Moves.Idle)),
        .. new[] { "Bowl", "Brush", "Beard", "Lantern", "Crown", "Cloud" }.Select(hat => Photo($"Icon_HD_{hat}", () => Make($"Hat_{hat}"), new(12, 24, 0))),
        .. new[] { "Box", "Stool", "Kite", "Clap", "Curtain" }.Select(bag => Photo($"Icon_BK_{bag}", () => Make($"Bag_{bag}"), new(10, 206, 0))),
        .. new[] { "Straw", "One", "Wheel", "Cotton", "Next" }.Select(feet => Photo($"Icon_SH_{feet}", () => Make($"Feet_{feet}"), new(24, 34, 0))),
        Thing("Icon_skill_Tornado", Keepsakes.Tornado, new(8, 0, 0)), Photo("Icon_skill_Arrow", () => Make("WP_Bow_3"), new(0, 20, 24)),
        Thing("Icon_skill_Fire", () => Keepsakes.Flame(), default),
        Photo("Icon_skill_Music", () => Make("WP_Suona_3"), new(0, 20, -42)), Thing("Icon_skill_Ice", Keepsakes.Snowflake, new(0, 18, 12)),
        Pair("Icon_ability_KillEnemySkillCoolDown", "Icon_task_KillEnemy", "Icon_task_TimeTicks"),
        Pair("Icon_ability_CriticalDamagePropobility", "Icon_task_KillEnemy", "Icon_skill_Arrow"),
        Pair("Icon_ability_HurtResumeHPTimes", "Icon_heart", "Ui_Plus"),
        Thing("Icon_ability_EffectDurationScale", Keepsakes.Hourglass, new(8, 20, 10)),
        Pair("Icon_ability_IgnoreEnemyDamagePropobility", "Icon_PU_BOOST", "Icon_PU_SHIELD"),
    ];

    public static readonly Painting[] Pets =
    [
        .. Pet.Select(pet => Photo($"Icon_PET_{pet}", () => Make($"PET_{pet}"), new(8, 28, 0), Moves.PetIdle)),
        .. Pet.Select(pet => Footprint($"Icon_FP_{pet}", $"Icon_PET_{pet}")),
        .. Pet.Zip([
            "Icon_PU_MAGNET", "Icon_PU_COIN", "Icon_PU_SHIELD", "Icon_PU_LOUD", "Icon_PU_CONVERT", "Icon_heart", "Icon_PU_BOOST",
            "Icon_PU_SCORE"]).Select(p => Pair($"Icon_PS_{p.First}", $"Icon_PET_{p.First}", p.Second)),
        Photo("Icon_PetFood_Small", () => Make("DogFood"), default), Thing("Icon_PetFood_Medium", Keepsakes.RiceBowl, new(22, 0, 0)),
        Thing("Icon_PetFood_Big", Keepsakes.Bucket, new(14, 0, 0)),
    ];

    public static readonly Painting[] Weapons =
    [
        .. new[] { "Page", "Broom", "Chalk", "Sling", "Tongs", "Rocket", "Spout", "Suona", "Lolly", "Clapper", "Bow", "Anvil", "Gong", "Fan", "Fridge" }
            .Select(weapon => Photo(
                $"Icon_WP_{weapon}", () => Make($"WP_{weapon}_1"),
                weapon is "Spout" ? new(0, -62, -12) : new(
                    4, 20, weapon is "Broom" or "Tongs" or "Rocket" or "Suona" or "Clapper" or "Lolly" ? -42 : -14))),
        Photo("Icon_attack_1", () => Make("Shot_Arrow"), new(0, -90, 34)), Photo("Icon_attack_2", () => Make("Shot_Letter"), new(36, 14, 0)), new(
            "Icon_attack_3", Size, Size, () => PaintedTexture.Paint(Size, Size, b =>
        {
            var arrow = Named("Icon_attack_1");
            foreach (var turn in new[] { -34f, 34, 0 }) b.At(96, 118, () => b.Picture(arrow, 0, -22, 150), turn: turn);
        })),
        Thing("Icon_FE_Metal", () => Keepsakes.Type("#A8621E", "#FFD27A", Signs.Gold), new(22, 28, 0)),
        Thing("Icon_FE_Wood", () => Keepsakes.Type("#6E3420", "#D0905A", Signs.Wood), new(22, 28, 0)),
        Thing("Icon_FE_Soil", () => Keepsakes.Type("#8A5A3E", "#E0B890", Signs.Soil), new(22, 28, 0)),
        Thing("Icon_FE_Water", () => Keepsakes.Scroll(Signs.Water, "#2F8CF0"), new(6, 24, -8)),
        Thing("Icon_FE_Fire", () => Keepsakes.Type("#8E1420", "#FF6A4E", Signs.Fire, 1), new(22, 28, 0)),
        .. new[] { "gold", "wood", "water", "fire", "soil" }.Select(seal => Photo($"icon_seal_{seal}", () => Make($"Seal_{seal}"), new(16, 26, 0))),
        Thing(
            "Icon_FW_Common",
            () => Keepsakes.Heap(i => [Shape.Lathe(7, (0.10f, -0.05f), (0.17f, -0.05f), (0.17f, 0.05f), (0.10f, 0.05f), (0.10f, -0.05f))
                .Colour("#7E8CB0", i % 2 == 0 ? "#E8F0FF" : "#FFE27A").Gloss(1).Sharp(30)]),
            new(20, 0, 0)),
        Thing(
            "Icon_FW_PAV",
            () => Keepsakes.Heap(_ => [Shape.Lathe(
                16, (0.02f, 0), (0.20f, 0), (0.21f, 0.03f), (0.10f, 0.09f), (0.03f, 0.10f), (0.05f, 0.15f), (0.01f, 0.16f))
                .Colour("#A8502E", "#FFC08A").Gloss(1)]),
            new(20, 0, 0)),
        Thing(
            "Icon_FW_REN",
            () => Keepsakes.Heap(i => [
                Shape.Tube(
                    [new(-0.3f, 0, 0), new(-0.1f, 0.14f, 0.05f), new(0.12f, -0.06f, 0), new(0.3f, 0.08f, 0)], _ => new(0.026f), 7,
                    12).Colour(i % 2 == 0 ? "#FFF3DC" : "#C99AF0").Gloss(0.6f),
                Shape.Ball(0.05f, 3).Move(0.3f, 0.08f, 0).Colour("#FFC23D").Gloss(1)]),
            new(20, 0, 0)),
        Thing(
            "Icon_FW_OB",
            () => Keepsakes.Heap(i => [Shape.Ball(0.19f, 0.14f, 0.16f, 2.8f, 3).Sharp(20).Colour("#3A3A52", i % 2 == 0 ? "#9AA4C4" : "#FF8A4E")
                .Gloss(0.8f)]),
            new(20, 0, 0)),
        Thing(
            "Icon_FW_MIL",
            () => Keepsakes.Heap(i => [
                Shape.Lathe(10, (0.03f, -0.16f), (0.05f, -0.02f), (0.07f, 0.16f), (0.02f, 0.17f)).Scale(1, 1, 0.5f)
                    .Colour("#C8923E", "#FFE9A8").Gloss(0.4f),
                Shape.Lathe(10, (0.055f, -0.05f), (0.065f, -0.03f), (0.055f, -0.01f)).Scale(1, 1, 0.6f).Colour("#E8364F")]),
            new(20, 0, 0)),
        Thing(
            "Icon_FW_TUD",
            () => Keepsakes.Heap(i => [
                Shape.Box(0.09f, 0.52f, 0.03f, 0.014f, 2).Colour("#C8925E", "#FFE6BC"),
                Shape.Box(0.095f, 0.16f, 0.034f, 0.014f).Move(0, 0.19f, 0).Colour(i % 2 == 0 ? "#8FE0A8" : "#FF9AB0")]),
            new(20, 0, 0)),
    ];

    public static readonly Painting[] Effects =
    [
        .. new[]
        {
            ("MAGNET", 14f), ("SHIELD", 0), ("BOOST", 0), ("PERFECT", 0), ("COIN", 16), ("SCORE", 10), ("CONVERT", 0), ("LOUD", 0),
        }.Select(p => Photo($"Icon_PU_{p.Item1}", () => Make($"PU_{p.Item1}"), new(4, p.Item2, 0))),
        Photo("Icon_Spring", () => Make("SpringStick"), new(4, 20, 14)),
        Photo("Icon_FlyKey", () => Make("FlyKey"), new(0, 14, 8)),
        Photo("Icon_ItemDriving", () => Make("ItemDriving"), new(0, 24, 8)),
        Thing("Icon_PowerUp_0", Keepsakes.Firecrackers, new(0, 16, -14)),
        Photo("Icon_PowerUp_1", () => Make("PU_SHIELD"), new(0, 30, 18)),
        Thing("Icon_PowerUp_2", Keepsakes.Spectacles, new(14, 24, 6)),
        Thing("Icon_PowerUp_3", () => Keepsakes.Scroll(Signs.Good), new(6, 20, -8)), Thing("Icon_PowerUp_4", Keepsakes.Socks, new(8, 20, 0)),
        Photo("Icon_PowerUp_5", () => Make("ItemGaint"), new(12, 0, 0)),
        Photo("Icon_heart", () => Make("ItemHP"), new(0, 14, 8)), Photo("Icon_equipment", () => Make("Bag_Box"), new(10, 206, 0)),
        Photo("icon_skill_15", () => Make("QuizPackage"), new(4, 18, -8)),
    ];

    public static readonly Painting[] Purse =
    [
        Thing("icon_item_gold", () => Keepsakes.Purse(2), new(18, 0, 0)), Thing("icon_Shop_diamonds_1", () => Keepsakes.Gems(5), new(12, 0, 0)),
        Thing("Icon_PG_CoinA", () => Keepsakes.Coins(2), new(30, 0, 0)), Thing("Icon_PG_CoinB", () => Keepsakes.Purse(2), new(18, 0, 0)),
        Thing("Icon_PG_CoinC", Keepsakes.Cart, new(18, 24, 0)),
        Thing("Icon_PG_DiaS", () => Keepsakes.Gems(3), new(12, 0, 0)), Thing("Icon_PG_DiaM", () => Keepsakes.Gems(7), new(12, 0, 0)),
        Thing("Icon_PG_DiaL", () => Keepsakes.Lamp(), new(14, 0, 0)),
        Thing("Icon_PG_New", () => Keepsakes.Gift("#1F8A5A", "#8FE87A", "#FFE27A"), new(20, 28, 0)),
        Photo("Icon_PG_Lucky", () => Make("PU_COIN"), new(6, 24, -10)),
        Thing("Icon_PG_VIP", () => Keepsakes.Gift("#6A2EB8", "#C08AFF", "#FFD25E"), new(20, 28, 0)),
        Photo("Icon_PG_Pet", () => Make("PET_Goose"), new(6, 30, 0), Moves.PetIdle),
        Thing("Icon_PG_Frag", () => Keepsakes.Type("#A8621E", "#FFD27A", Signs.Gold), new(22, 28, 0)),
        .. new[] { "REN", "OB", "MIL", "TUD" }.Select(hero => Pair($"Icon_PG_{hero}", $"Icon_gift_{hero}", $"Icon_FW_{hero}")),
        .. new[] { "REN", "OB", "MIL", "TUD" }.Select(hero => Person($"Icon_gift_{hero}", hero, 1, 0)),
        Photo("Icon_SP_Box", () => Make("Treasure"), new(14, 26, 0)),
        Thing("Icon_SP_Sign2", () => Keepsakes.Seal("#C8202E", "#FF9A7A", Signs.Signed), new(16, 26, 0)),
        Thing("Icon_tin", Keepsakes.Tin, new(14, 0, -6)),
        Pair("Icon_SP_Gold9", "icon_item_gold", "Ui_Star"), Thing("Icon_SP_Heart8", Keepsakes.Tea, new(20, 0, 0)),
        Thing("Icon_shangcheng_tili_1", Keepsakes.Tea, new(20, 0, 0)), Photo("Icon_baoxiang_2", () => Make("Treasure"), new(14, 26, 0)),
        Thing("Icon_AD", Keepsakes.Clapperboard, new(6, 20, -4)),
    ];

    /// <summary>Faces of who stands in the way, by the names of their models: for the bar over the road and the cast list.</summary>
    public static readonly Painting[] Cast =
    [
        .. new[] { "Samurai", "Barbarian", "Water" }.Select(boss => Photo(
            $"Icon_boss_{boss}", () => Make($"Boss_{boss}"), new(4, 14, 0), null, 2.1f,
            boss == "Water" ? 0.55f : 0.25f)),
        .. new[]
        {
            "NormalAttack", "JumpAttack", "ShootAttack", "EscapeEnemy", "DashEnemy", "BlueDashEnemy", "BigDashEnemy", "NinjaShootEnemy", "TankEnemy",
            "CounterEnemy",
            "RivalRunner", "FpsEnemy", "FpsFlyingEnemy",
        }.Select(enemy => Photo(
            $"Icon_enemy_{enemy}", () => Make(enemy), new(6, 16, 0), Moves.Idle, enemy is "CounterEnemy" or "RivalRunner" or "FpsEnemy" ? 2 : 1,
            enemy is "CounterEnemy" or "RivalRunner" or "FpsEnemy" ? 0.4f : 0)),
        Photo("Icon_enemy_FlyingEnemy", () => Make("FlyingEnemy"), new(6, 16, 0), null, 3.4f, -1.6f),
    ];

    public static readonly Painting[] Tasks =
    [
        Photo("Icon_task_KillEnemy", () => Make("NormalAttack"), new(6, 16, 0), Moves.Idle, 1.4f, 0.10f),
        Thing("Icon_task_CollectCoin", () => Keepsakes.Coins(2), new(30, 0, 0)), Photo("Icon_task_BrokenCrate", () => Make("Crate"), new(22, 32, 0)),
        Photo("Icon_task_JumpOverObstacle", () => Make("Jump_IceWorld"), new(10, 206, 0)), Photo("Icon_task_CollectRunes", () => Make("Rune"), new(8, 24, -6)),
        Pair("Icon_task_PerfectCollection", "Icon_task_CollectCoin", "Ui_Star"),
        Pair("Icon_task_PerfectKillEnemy", "Icon_task_KillEnemy", "Icon_PU_PERFECT"),
        Thing("Icon_task_TimeTicks", Keepsakes.ClockFace, new(0, 18, 0)), Photo("Icon_task_Score", () => Make("PU_SCORE"), new(4, 12, 0)),
        Photo("Icon_task_Distance", () => Make("PU_BOOST"), default), Photo("Icon_guanka_defen", () => Make("PU_SCORE"), new(4, 12, 0)),
        Thing("Icon_chapter_1", () => Keepsakes.Book("#1E2A6A", "#7A9AF0", Signs.One), new(8, 24, -6)),
        Thing("Icon_chapter_2", () => Keepsakes.Book("#2F6A3E", "#A8D87A", Signs.Two), new(8, 24, -6)),
        Thing("Icon_chapter_3", () => Keepsakes.Book("#A8502E", "#FFB87A", Signs.Three), new(8, 24, -6)),
        Photo("Icon_minion_1", () => Make("Bag_Clap"), new(4, 196, 0)),
        Thing("Icon_minion_2", () => Keepsakes.Scroll(Signs.Script, "#2F7F5A"), new(6, 20, -8)),
        Photo("Icon_minion_3", () => Make("Bag_Curtain"), new(4, 196, 0)),
    ];

    public static readonly Painting[] Ranks =
    [
        .. new[] { "Bronze", "Silver", "Gold", "Platinum", "Diamond", "Master", "Ace" }.Select(r => Photo(
            $"Icon_ladder_{r}", () => Make($"Medal_{r}"), new(0, 14, 0))),
        Thing("Icon_jiangbei_1", () => Keepsakes.Trophy("#8E4A2A", "#F0A878"), new(8, 12, 0)),
        Thing("Icon_jiangbei_2", () => Keepsakes.Trophy("#7E8CB0", "#F4F8FF"), new(8, 12, 0)),
        Thing("Icon_jiangbei_3", () => Keepsakes.Trophy("#E0861E", "#FFEC6E"), new(8, 12, 0)),
        .. new[]
        {
            ("#8797B4", "#E4ECF8"), ("#3DB870", "#C4F8A0"), ("#3B8CF2", "#B4ECFF"), ("#8E52F0", "#E4C4FF"), ("#FF9C24", "#FFF08A"),
            ("#F0364E", "#FFC0A0"),
        }.Select((c, i) => Cup($"Icon_vip_{i}", i, c.Item1, c.Item2)),
        .. new[]
        {
            ("ss", "#FF9A7A", "#F0364E", "#98143A"), ("s", "#FFE66E", "#FF9C24", "#B8560E"), ("a", "#D7A6FF", "#8E52F0", "#5526B0"),
            ("b", "#86DBFF", "#3B8CF2", "#1E55B4"), ("c", "#C4CFE0", "#8797B4", "#55637F"),
        }
            .SelectMany(g => new[]
            {
                Grade($"ICON_class_{g.Item1}", g),
                Grade($"ICON_class_{(g.Item1.Length > 1 || g.Item1 == "s" ? g.Item1 : g.Item1.ToUpperInvariant())}2", g),
            }),
        Word("txt_miss", "落空", "#FFFFFF", "#5A6A94"), Word("txt_Hurtx2", "双倍!", "#FFE45C", "#A81E30"),
    ];

    /// <summary>Frames behind things, by grade, 192 wide; they may be stretched.</summary>
    public static readonly Painting[] Frames =
    [
        .. new[]
        {
            ("BG_icon1", "#C4CFE0", "#8797B4", "#55637F"), ("BG_icon1_4", "#86DBFF", "#3B8CF2", "#1E55B4"),
            ("BG_icon1_3", "#D7A6FF", "#8E52F0", "#5526B0"), ("BG_icon1_6", "#FFE66E", "#FF9C24", "#B8560E"),
            ("BG_icon1_5", "#FF9A7A", "#F0364E", "#98143A"), ("icon_bg", "#F4EEFF", "#D8C8F4", "#8A6AC8"),
            ("bag_bg2", "#FFF6E0", "#F2DDB4", "#C8965A"),
        }.Select(f => Frame(f)),
        new("bg_t", 8, 8, static _ => { }),
    ];

    private static ModelData Make(string model) => Model.Named(model)!.Make(1);

    private static PaintedTexture Named(string name) => Painting.Named(name)!.Texture;

    private static Painting Photo(string name, Func<ModelData> model, Vector3 turn, Clip? clip = null, float zoom = 1, float rise = 0) => new(
        name, Size, Size, () =>
    {
        var made = model();
        var pose = made.Rig == null ? null : new Pose(made.Rig);
        if (clip != null) pose?.Mix(clip, 0.4f);
        return new Portrait { Model = made, Pose = pose?.Solve(), Turn = turn, Zoom = zoom, Rise = rise }.Sticker(Size);
    });

    private static Painting Thing(string name, Func<Sculpt> make, Vector3 turn) => Photo(name, () => Shape.WithDetail(1, () => make().Bake()), turn);

    private static Painting Person(string name, string hero, float zoom, float rise) =>
        Photo(name, () => Figures.Heroes.Whole(hero), new(4, 18, 0), Moves.Idle, zoom, rise);

    /// <summary>A picture with a small second one at its lower right.</summary>
    private static Painting Pair(string name, string first, string second) => new(name, Size, Size, () =>
    {
        PaintedTexture large = Named(first), small = Named(second);
        return PaintedTexture.Paint(Size, Size, b => b.Picture(large, 86, 86, 172).Picture(small, 142, 142, 96));
    });

    private static Painting Footprint(string name, string pet) => new(name, Size, Size, () =>
    {
        var face = Named(pet);
        return PaintedTexture.Paint(Size, Size, b =>
        {
            foreach (var (grow, colour) in new[] { (8f, "#FFFFFF"), (0f, "#C8743C") })
            {
                b.Oval(88, 124, 48 + grow, 42 + grow, colour);
                foreach (var (x, y) in new[] { (36, 78), (68, 46), (110, 46), (142, 78) }) b.Oval(x, y, 19 + grow, 24 + grow, colour);
            }

            b.Oval(88, 120, 38, 32, "#F0A868", "#D98446").Picture(face, 136, 138, 106);
        });
    });

    private static Painting Cup(string name, int level, string low, string high) => new(name, Size, Size, () =>
    {
        var cup = new Portrait { Model = Shape.WithDetail(1, () => Keepsakes.Tea().Bake()), Turn = new(20, 0, 0), Edge = 0 }.Sticker(130);
        return PaintedTexture.Paint(Size, Size, b => b
            .Fill("M96 6 L168 34 V100 Q166 158 96 186 Q26 158 24 100 V34 Z", "#FFFFFF")
            .Fill("M96 14 L160 39 V100 Q158 152 96 177 Q34 152 32 100 V39 Z", high, low).Rays(96, 92, 78, 9, "#FFFFFF80")
            .Picture(cup, 96, 84, 112).Text(level.ToString(), 96, 168, 52, "#FFFFFF", 6, "#3B2463"));
    });

    private static Painting Grade(string name, (string Letter, string Top, string Low, string Edge) g) => new(name, 144, 112, b =>
        b.Text(g.Letter.ToUpperInvariant(), 70, 92, 104, "#FFFFFF", 13, "#FFFFFF").Text(g.Letter.ToUpperInvariant(), 70, 92, 104, g.Top, 8, g.Edge)
            .Inside("M0 58 H144 V112 H0 Z", () => b.Text(g.Letter.ToUpperInvariant(), 70, 92, 104, g.Low)));

    private static Painting Word(string name, string text, string colour, string edge) => new(name, 220, 100, b => b.Text(text, 110, 76, 78, colour, 10, edge));

    private static Painting Frame((string Name, string Top, string Low, string Edge) f) => new(f.Name, Size, Size, b => b
        .Box(2, 2, 188, 188, 36, f.Edge).Box(8, 8, 176, 172, 30, f.Top, f.Low)
        .Inside(
            "M38 8 H154 a30 30 0 0 1 30 30 V150 a30 30 0 0 1 -30 30 H38 a30 30 0 0 1 -30 -30 V38 a30 30 0 0 1 30 -30 Z",
            () => b.Rays(96, 94, 130, 10, "#FFFFFF70"))
        .Box(22, 14, 148, 26, 13, "#FFFFFF60", "#FFFFFF10"))
    {
        Border = new(44, 44, 44, 44),
    };
}
