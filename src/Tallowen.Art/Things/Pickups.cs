using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Things;

/// <summary>What the runner collects: tips, snacks and things with an effect. All stand around their middle, so that they can spin.</summary>
public static class Pickups
{
    public static readonly Model CoinIron = new("CoinIron", () => Coin("#D9662C", "#FFB27A", "#8E3A1E"));
    public static readonly Model CoinSilver = new("CoinSilver", () => Coin("#9FB4D4", "#F4FAFF", "#5A6A94"));
    public static readonly Model CoinGold = new("CoinGold", () => Coin("#FFB82E", "#FFEC6E", "#B8560E"));
    public static readonly Model CoinBigGold = new("CoinBigGold", () => Coin("#FFB82E", "#FFEC6E", "#B8560E", 1.7f));
    public static readonly Model CoinFly = new("CoinFly", () => Bake(Coin(1, "#FFB82E", "#FFEC6E", "#B8560E").Both(Wing())));

    public static readonly Model Diamond = new("Diamond", () => Bake(Thing().Add(
        Lathe(8, (0.01f, -0.36f), (0.31f, 0.07f), (0.32f, 0.11f), (0.20f, 0.25f), (0.01f, 0.26f)).Colour("#2E7BFF", "#9BF3FF").Gloss(1).Sharp(10))));

    public static readonly Model Energy = new("Energy", () => Bake(Thing().Add(
        Lathe(10, (0.01f, -0.26f), (0.17f, -0.20f), (0.21f, -0.04f), (0.13f, 0.14f), (0.01f, 0.38f)).Colour("#FF6A2E", "#FFE66E").Glow(0.8f),
        Lathe(10, (0.10f, -0.34f), (0.22f, -0.32f), (0.24f, -0.24f), (0.18f, -0.18f)).Colour("#B8562E", "#FFC23D").Gloss(0.9f))));

    /// <summary>A character that has fallen out of a manuscript; it can be read from both sides.</summary>
    public static readonly Model Rune = new("Rune", () => Bake(Thing().Add(
        Box(0.62f, 0.68f, 0.10f, 0.04f, 2).Colour("#D8D0E8", "#FFFFFF").Glow(0.6f).Decal(Signs.Rune, 0, 0, 0.56f, 0.56f),
        Box(0.56f, 0.56f, 0.02f, 0.01f).Move(0, 0, -0.05f).Colour("#FFFFFF").Glow(0.6f).BackDecal(Signs.Rune, 0, 0, 0.56f, 0.56f))));

    // Snacks: 1 bun, 2 candied haws, 3 drumstick, 4 tea egg; the medium ones are a treat for four.
    public static readonly Model ScoreSmall1 = new("ScoreSmall1", () => Bake(Bun()));
    public static readonly Model ScoreSmall2 = new("ScoreSmall2", () => Bake(Haws(3)));
    public static readonly Model ScoreSmall3 = new("ScoreSmall3", () => Bake(Drumstick()));
    public static readonly Model ScoreSmall4 = new("ScoreSmall4", () => Bake(Thing().Add(
        Ball(0.19f, 0.24f, 0.19f).Turn(0, 0, 18).Colour("#C98A52", "#FFE3BC").Cover(Signs.Cracks, 0.5f).Gloss(0.5f))));

    public static readonly Model ScoreMedium1 = new("ScoreMedium1", () =>
    {
        var basket = Thing().Add(
            Lathe(14, (0.02f, -0.30f), (0.34f, -0.30f), (0.36f, -0.26f), (0.36f, -0.04f), (0.31f, -0.04f), (0.30f, -0.10f), (0.02f, -0.10f))
                .Colour("#B8743A", "#F0C07A").Sharp(50),
            Lathe(14, (0.35f, -0.20f), (0.38f, -0.18f), (0.35f, -0.16f)).Colour("#8A4B2C"));
        foreach (var (x, y, z) in new[] { (0.15f, 0.02f, 0.09f), (-0.15f, 0.02f, 0.09f), (0, 0.02f, -0.17f), (0, 0.19f, 0) })
            basket.Add(
                Ball(0.165f, 0.125f, 0.165f, 2.3f, 5).Move(x, y, z).Colour("#E6C8A4", "#FFFBF0").Gloss(0.3f),
                Ball(0.03f, 0.02f, 0.03f, 2, 3).Move(x, y + 0.12f, z).Colour("#E8364F"));
        return Bake(basket);
    });

    public static readonly Model ScoreMedium2 = new("ScoreMedium2", () => Bake(Thing().AddAt(Haws(5), default, 0, 1.15f)));
    public static readonly Model ScoreMedium3 = new("ScoreMedium3", () => Bake(Thing().AddAt(Drumstick(), default, 0, 1.55f)));

    public static readonly Model ScoreMedium4 = new("ScoreMedium4", () =>
    {
        var bowl = Thing().Add(
            Lathe(16, (0.12f, -0.28f), (0.16f, -0.26f), (0.30f, -0.10f), (0.38f, 0.08f), (0.34f, 0.09f), (0.28f, 0.02f), (0.02f, 0.02f))
                .Colour("#2F6FC4", "#F4FAFF").Gloss(0.7f).Sharp(60),
            Lathe(14, (0.33f, 0.05f), (0.2f, 0.09f), (0.02f, 0.11f)).Colour("#FFB84E", "#FFE08A").Gloss(0.6f),
            Ball(0.11f, 0.06f, 0.11f).Move(-0.12f, 0.12f, 0.06f).Colour("#FFF3DC", "#FFFFFF").Gloss(0.5f),
            Ball(0.05f, 0.035f, 0.05f).Move(-0.12f, 0.165f, 0.06f).Colour("#FF9A2E").Gloss(0.5f));
        for (var i = 0; i < 4; i++) bowl.Add(Ball(0.045f, 0.03f, 0.045f).Move(0.10f + (0.05f * (i % 2)), 0.13f, -0.10f + (0.08f * i)).Colour("#4FBF5B"));
        return Bake(bowl.Add(
            Limb(new(0.02f, 0.08f, -0.05f), new(0.36f, 0.44f, -0.20f), 0.014f, 0.018f, 6, 1).Colour("#C8323C"),
            Limb(new(0.06f, 0.08f, 0), new(0.42f, 0.40f, -0.12f), 0.014f, 0.018f, 6, 1).Colour("#C8323C")));
    });

    public static readonly Model ScoreFly = new("ScoreFly", () => Bake(Bun().Both(Wing())));

    public static readonly Model CoinDoll = new("CoinDoll", () => Bake(Thing().Add(
        Lathe(14, (0.02f, -0.36f), (0.20f, -0.33f), (0.27f, -0.16f), (0.20f, 0.02f), (0.16f, 0.06f)).Colour("#D9860E", "#FFE66E").Gloss(0.9f),
        Ball(0.19f, 0.17f, 0.17f, 2.4f).Move(0, 0.17f, 0).Colour("#FFD95E").Gloss(0.8f).Decal(Signs.Fortune, 0, 0.17f, 0.24f, 0.24f),
        Lathe(10, (0.14f, 0.28f), (0.16f, 0.31f), (0.03f, 0.42f)).Colour("#C8323C").Gloss(0.6f))));

    public static readonly Model ItemHp = new("ItemHP", () => Bake(Heart()));

    public static readonly Model HotTea = new("HotTea", () => Bake(Thing().AddAt(Keepsakes.Tea(), default, 0, 1.15f)));

    public static readonly Model Gong = new("TipGong", () => Bake(Thing().Add(
        Lathe(20, (0.02f, -0.03f), (0.34f, -0.05f), (0.40f, 0), (0.34f, 0.05f), (0.14f, 0.04f), (0.02f, 0.08f))
            .Turn(90).Colour("#E0861E", "#FFEC6E").Gloss(1).Sharp(35),
        Tube([new(-0.30f, 0.28f, 0), new(-0.16f, 0.52f, 0), new(0.16f, 0.52f, 0), new(0.30f, 0.28f, 0)], _ => new(0.035f), 6, 10)
            .Colour("#C8323C", "#FF7A5C").Gloss(0.6f),
        Ball(0.10f, 0.10f, 0.05f).Move(0, 0, 0.05f).Colour("#C8323C"))));

    public static readonly Model Magnet = new("PU_MAGNET", () => Bake(MagnetShape()));
    public static readonly Model ItemMagnet = new("ItemMagnet", () => Bake(MagnetShape()));

    public static readonly Model Lid = new("PU_SHIELD", () => Bake(LidShape()));
    public static readonly Model ItemDef = new("ItemDef", () => Bake(LidShape()));

    public static readonly Model Oil = new("PU_BOOST", () => Bake(GreasedShoes()));
    public static readonly Model ItemRush = new("ItemRush", () => Bake(GreasedShoes()));

    public static readonly Model Drum = new("PU_PERFECT", () => Bake(DrumShape()));
    public static readonly Model ItemStamp = new("ItemStamp", () => Bake(DrumShape()));

    public static readonly Model Packet = new("PU_COIN", () => Bake(PacketShape()));
    public static readonly Model ItemGold = new("ItemGold", () => Bake(PacketShape()));

    public static readonly Model Bold = new("PU_SCORE", () => Bake(CaptionShape()));
    public static readonly Model ItemDouble = new("ItemDouble", () => Bake(CaptionShape()));

    public static readonly Model Bell = new("PU_CONVERT", () => Bake(BellShape()));
    public static readonly Model ItemChange = new("ItemChange", () => Bake(BellShape()));

    public static readonly Model Loud = new("PU_LOUD", () => Bake(MegaphoneShape()));
    public static readonly Model ItemRevert = new("ItemRevert", () => Bake(MegaphoneShape()));

    public static readonly Model ItemGaint = new("ItemGaint", () => Bake(Thing().AddAt(Bun(), default, 0, 1.5f)));

    public static readonly Model ItemDriving = new("ItemDriving", () =>
    {
        var wheel = Thing().Add(
            Tube(Ring3(0.33f), _ => new(0.055f), 8, 24).Colour("#8A4B2C", "#D9A06A").Gloss(0.5f),
            Ball(0.08f, 0.08f, 0.09f).Colour("#FFC23D").Gloss(0.9f));
        for (var i = 0; i < 3; i++) wheel.Add(Limb(new(0, -0.31f, 0), new(0, 0.31f, 0), 0.028f, 0.028f, 6, 1).Turn(0, 0, i * 60).Colour("#C98C5A"));
        return Bake(wheel);
    });

    public static readonly Model FlyKey = new("FlyKey", () => Bake(Thing().Add(
        Tube([.. Ring3(0.13f).Select(p => p + new Vector3(0, 0.22f, 0))], _ => new(0.04f), 8, 16).Colour("#FFB82E", "#FFEC6E").Gloss(1),
        Limb(new(0, 0.10f, 0), new(0, -0.34f, 0), 0.035f, 0.035f, 8, 1).Colour("#FFB82E", "#FFEC6E").Gloss(1),
        Box(0.14f, 0.05f, 0.05f, 0.015f).Move(0.08f, -0.30f, 0).Colour("#FFC23D").Gloss(1),
        Box(0.10f, 0.05f, 0.05f, 0.015f).Move(0.06f, -0.19f, 0).Colour("#FFC23D").Gloss(1)).Both(Wing())));

    public static readonly Model Treasure = new("Treasure", () => Bake(Chests.Closed()));

    public static readonly Model Bone = new("DogFood", () => Bake(BoneShape()));

    public static readonly Model Riddle = new("QuizPackage", () => Bake(Thing().Add(
        Box(0.62f, 0.84f, 0.08f, 0.035f, 2).Colour("#C8323C", "#FF7A5C").Decal(Signs.Riddle, 0, 0, 0.54f, 0.76f).Gloss(0.3f),
        Ball(0.07f, 0.05f, 0.06f).Move(0, 0.45f, 0).Colour("#FFC23D").Gloss(0.9f))));

    /// <summary>A tied bag; nobody has looked inside.</summary>
    public static readonly Model Surprise = new("ItemSurprise", () => Bake(Thing().Add(
        Ball(0.35f, 0.31f, 0.27f, 2.3f, 8)
            .Map(static p => p.Y > 0.1f ? p * new Vector3(1 - (0.45f * Smooth(0.1f, 0.32f, p.Y)), 1, 1 - (0.45f * Smooth(0.1f, 0.32f, p.Y))) : p)
            .Move(0, -0.08f, 0)
            .Colour("#8E2FB8", "#E87AE8").Gloss(0.5f).Decal(Signs.Surprise, 0, -0.10f, 0.42f, 0.42f),
        Lathe(14, (0.10f, 0.20f), (0.15f, 0.235f), (0.10f, 0.27f)).Colour("#FFB82E", "#FFEC6E").Gloss(1),
        Lathe(12, (0.07f, 0.24f), (0.13f, 0.33f), (0.21f, 0.43f), (0.17f, 0.42f), (0.03f, 0.31f)).Colour("#8E2FB8", "#FFA8FF").Sharp(50),
        Ball(0.05f, 5).Move(0, 0.235f, 0.16f).Colour("#FFC23D", "#FFF0A0").Gloss(1))));

    public static Sculpt Thing() => new() { Sheet = Signs.Sheet, Reach = 0.12f, Outline = 0.011f };

    public static Sculpt Heart() => Thing().Add(Pillow(0.17f, HeartLine(0.34f)).Colour("#F0264F", "#FF7A8E").Gloss(0.8f));

    public static Vector2[] HeartLine(float size) =>
    [
        .. Enumerable.Range(0, 26).Select(i => i * MathF.Tau / 26).Select(a => size / 16 * new Vector2(
            -16 * MathF.Pow(MathF.Sin(a), 3), (13 * MathF.Cos(a)) - (5 * MathF.Cos(2 * a)) - (2 * MathF.Cos(3 * a)) - MathF.Cos(4 * a))),
    ];

    public static Vector3[] Ring3(float radius) =>
        [.. Enumerable.Range(0, 13).Select(i => i * MathF.Tau / 12).Select(a => new Vector3(MathF.Sin(a) * radius, MathF.Cos(a) * radius, 0))];

    public static Sculpt BoneShape()
    {
        var bone = Thing().Add(Limb(new(-0.22f, 0, 0), new(0.22f, 0, 0), 0.07f, 0.07f, 9, 2).Colour("#E8CFA8", "#FFF8E8").Gloss(0.4f));
        foreach (var (x, y) in new[] { (-0.27f, 0.075f), (-0.27f, -0.075f), (0.27f, 0.075f), (0.27f, -0.075f) })
            bone.Add(Ball(0.095f, 4).Move(x, y, 0).Colour("#E8CFA8", "#FFF8E8").Gloss(0.4f));
        return bone.Bend(p => p.Turn(0, 0, 35));
    }

    private static ModelData Bake(Sculpt sculpt) => sculpt.Bake();

    private static ModelData Coin(string low, string high, string hole, float size = 1) => Bake(Coin(size, low, high, hole));

    /// <summary>Round with a square hole, as tips should be.</summary>
    private static Sculpt Coin(float size, string low, string high, string hole) => Thing().Add(
        Lathe(20, (0.02f, -0.035f), (0.235f, -0.035f), (0.285f, -0.055f), (0.32f, 0), (0.285f, 0.055f), (0.235f, 0.035f), (0.02f, 0.035f)).Turn(90)
            .Scale(size, size, size).Colour(low, high).Gloss(1).Sharp(35),
        Block(0.20f * size, 0.20f * size, 0.10f * size).Colour(high).Gloss(1), Block(0.13f * size, 0.13f * size, 0.106f * size).Colour(hole));

    private static Shape[] Wing() =>
    [
        .. new[] { (0.34f, 28f), (0.28f, 0f), (0.20f, -28f) }.Select(f =>
            Ball(f.Item1 / 2, 0.055f, 0.025f, 2.2f, 5).Move(f.Item1 / 2, 0, 0).Turn(0, 18, f.Item2).Move(0.26f, 0.06f, 0).Colour("#DCE6FF", "#FFFFFF")),
    ];

    private static Sculpt Bun()
    {
        var s = Thing().Add(Ball(0.27f, 0.20f, 0.27f, 2.3f, 7)
            .Map(p => p.Y > 0.06f ? p + new Vector3(0, 0.07f * Smooth(0.12f, 0, new Vector2(p.X, p.Z).Length()), 0) : p).Colour("#E6C8A4", "#FFFBF0")
            .Gloss(0.3f));
        for (var i = 0; i < 7; i++)
            s.Add(Tuft(0.022f, 0.016f, new(0.02f, 0.245f, 0), new(0.09f, 0.205f, 0.02f), new(0.16f, 0.14f, 0.05f)).Turn(0, i * 51)
                .Colour("#F0DCC0", "#FFFFFF"));
        return s.Add(Ball(0.035f, 0.02f, 0.035f, 2, 3).Move(0, 0.27f, 0).Colour("#E8364F"));
    }

    private static Sculpt Haws(int count)
    {
        var s = Thing().Add(Limb(new(0, -0.40f, 0), new(0, 0.34f, 0), 0.014f, 0.014f, 6, 1).Colour("#D9A06A"));
        var size = 0.30f / count;
        for (var i = 0; i < count; i++)
            s.Add(Ball(size * 1.12f, 5).Move(0, -0.18f + ((i + 0.5f) * 0.54f / count), 0).Colour("#B8142E", "#FF5C4E").Gloss(1),
                Ball(size * 0.35f, size * 0.12f, size * 0.35f, 2, 3).Move(0, -0.18f + ((i + 0.5f) * 0.54f / count) + size, 0).Colour("#FFE6A8"));
        return s.Bend(p => p.Turn(0, 0, -20));
    }

    private static Sculpt Drumstick() => Thing().Add(
        Ball(0.19f, 0.17f, 0.17f, 2.1f, 7).Map(p => p * (1 - (0.35f * Smooth(0.05f, -0.2f, p.X)))).Move(0.10f, 0, 0).Colour("#B8562E", "#F7A84E").Gloss(0.9f),
        Limb(new(0, 0, 0), new(-0.28f, 0, 0), 0.045f, 0.035f, 8, 1).Colour("#FFF3DC"),
        Ball(0.05f, 4).Move(-0.30f, 0.04f, 0).Colour("#FFF3DC"), Ball(0.05f, 4).Move(-0.30f, -0.04f, 0).Colour("#FFF3DC")).Bend(p => p.Turn(0, 0, 40));

    private static Sculpt MagnetShape()
    {
        Vector3[] arc = [
            new(-0.26f, 0.32f, 0), new(-0.27f, 0.04f, 0), new(-0.18f, -0.22f, 0), new(0, -0.30f, 0), new(0.18f, -0.22f, 0), new(0.27f, 0.04f, 0),
            new(0.26f, 0.32f, 0)];
        return Thing().Add(Tube(arc, _ => new(0.12f), 12, 20, 3, 0.3f).Colour("#E8214B", "#FF5C6E").Gloss(1))
            .Both(Box(0.25f, 0.16f, 0.25f, 0.05f, 2).Move(0.26f, 0.36f, 0).Colour("#F4F7FF").Gloss(1));
    }

    /// <summary>The pot lid that takes one hit.</summary>
    private static Sculpt LidShape() => Thing().Add(
        Lathe(20, (0.02f, -0.02f), (0.33f, -0.02f), (0.38f, 0.0f), (0.38f, 0.05f), (0.33f, 0.07f), (0.24f, 0.12f), (0.02f, 0.17f))
            .Colour("#7E8CB8", "#E8F0FF").Gloss(1).Sharp(40),
        Lathe(10, (0.03f, 0.15f), (0.03f, 0.20f), (0.08f, 0.22f), (0.08f, 0.27f), (0.01f, 0.29f)).Colour("#5A2E22", "#C8743C").Gloss(0.6f),
        Lathe(20, (0.26f, 0.105f), (0.27f, 0.125f), (0.24f, 0.125f)).Colour("#FFC23D").Gloss(1)).Bend(p => p.Turn(62, 0, 0));

    private static Sculpt GreasedShoes() => Thing().Add(
        Ball(0.15f, 0.05f, 0.35f, 3.2f, 6).Move(0, -0.17f, 0).Colour("#FFFFFF"),
        Ball(0.145f, 0.15f, 0.33f, 2.8f, 7).Map(p => p.Y > 0 ? p * new Vector3(1, 1 - (0.4f * Smooth(0, 0.3f, p.Z)), 1) : p).Move(0, -0.06f, 0)
            .Colour("#15A8A4", "#3FE0CF").Gloss(1),
        Lathe(14, (0.08f, -0.02f), (0.125f, 0), (0.145f, 0.12f), (0.13f, 0.15f), (0.08f, 0.13f)).Move(0, 0.02f, -0.13f).Colour("#FFC531"),
        Ball(0.10f, 0.07f, 0.10f, 2.1f, 5).Move(0, 0.06f, 0.20f).Colour("#FFB52E", "#FFF0A0").Gloss(1)).Both(
        Ball(0.20f, 0.04f, 0.02f, 2.2f, 5).Turn(0, 70, 30).Move(0.15f, 0.10f, -0.27f).Colour("#FFFFFF"),
        Ball(0.16f, 0.035f, 0.02f, 2.2f, 5).Turn(0, 70, 6).Move(0.15f, 0.02f, -0.27f).Colour("#FFFFFF"))
        .Bend(p => p.Turn(-14, 62, 0));

    private static Sculpt DrumShape()
    {
        var s = Thing().Add(Lathe(18, (0.02f, -0.20f), (0.26f, -0.20f), (0.28f, -0.17f), (0.35f, 0), (0.28f, 0.17f), (0.26f, 0.20f), (0.02f, 0.20f))
            .Colour(p => Rgb(MathF.Abs(p.Y) > 0.19f ? "#FFF3DC" : "#D8324A")).Gloss(0.6f).Sharp(45));
        for (var i = 0; i < 10; i++) s.Add(Ball(0.03f, 3).Move(0, i % 2 == 0 ? 0.165f : -0.165f, 0.285f).Turn(0, i * 36).Colour("#FFC23D").Gloss(1));
        foreach (var x in new[] { -1, 1 })
            s.Add(
                Limb(new(x * 0.10f, 0.26f, 0.1f), new(x * 0.36f, 0.40f, -0.16f), 0.02f, 0.02f, 6, 1).Colour("#D9A06A"),
                Ball(0.045f, 4).Move(x * 0.10f, 0.26f, 0.1f).Colour("#FFF3DC"));
        return s.Bend(p => p.Turn(38, 0, 0));
    }

    private static Sculpt PacketShape() => Thing().Add(
        Box(0.46f, 0.64f, 0.10f, 0.04f, 2).Colour("#C8182E", "#FF5C4E").Decal(Signs.Money, 0, 0, 0.44f, 0.62f).Gloss(0.6f),
        Box(0.38f, 0.16f, 0.04f, 0.015f).Move(0.02f, 0.34f, -0.02f).Turn(0, 0, 6).Colour("#FFB82E", "#FFEC6E").Gloss(1));

    private static Sculpt CaptionShape() => Thing().Add(
        Box(0.74f, 0.50f, 0.10f, 0.05f, 2).Colour("#5A2FB8", "#A878FF").Decal(Signs.Caption, 0, 0.01f, 0.68f, 0.42f).Gloss(0.5f),
        Puff(0.05f, 0.3f, Star(4, 0.15f, 0.05f)).Move(0.32f, 0.24f, 0.08f).Colour("#FFF3A8").Glow(0.6f),
        Tuft(0.07f, 0.05f, new(0.12f, -0.20f, 0), new(0.16f, -0.32f, 0.02f), new(0.24f, -0.42f, 0.02f)).Colour("#5A2FB8"));

    private static Sculpt BellShape() => Thing().Add(
        Lathe(18, (0.04f, -0.22f), (0.31f, -0.24f), (0.32f, -0.19f), (0.24f, -0.06f), (0.20f, 0.12f), (0.11f, 0.22f), (0.02f, 0.24f))
            .Colour("#E0861E", "#FFEC6E").Gloss(1),
        Tube([.. Ring3(0.08f).Select(p => p + new Vector3(0, 0.30f, 0))], _ => new(0.025f), 6, 12).Colour("#FFC23D").Gloss(1),
        Ball(0.075f, 4).Move(0, -0.27f, 0).Colour("#8E3A1E").Gloss(0.6f),
        Lathe(16, (0.26f, -0.10f), (0.28f, -0.085f), (0.25f, -0.07f)).Colour("#C8323C")).Bend(p => p.Turn(0, 0, -16));

    private static Sculpt MegaphoneShape() => Thing().Add(
        Lathe(18, (0.07f, -0.26f), (0.10f, -0.25f), (0.13f, -0.02f), (0.30f, 0.26f), (0.33f, 0.27f), (0.31f, 0.30f), (0.24f, 0.22f), (0.02f, 0.05f))
            .Colour(p => Rgb(p.Y > 0.235f ? "#FFFFFF" : "#FF7A2E")).Gloss(0.8f).Turn(80, 40, 0),
        Box(0.06f, 0.22f, 0.08f, 0.025f).Turn(0, 40, 0).Move(-0.05f, -0.20f, -0.05f).Colour("#4A3A6E")).Bend(p => p.Turn(-10, 0, 0));
}
