using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>What the first volume tells of, built of paper, wood and lamp light.</summary>
public static class TownSights
{
    public static readonly Sight[] All =
    [
        new("Teapot", "茶凉了算我的", static () => new Sculpt().AddAt(Pot("#3E8E6A", "#A8E8B8"), V(1.2f, 0, 0), 180).AddAt(Cup(), V(-2.7f, 0, 0.8f), 0, 1.2f).Add(
            Ball(1.15f, 0.35f, 1.15f, 2.1f, 5).Move(1.2f, 3.25f, 0).Colour("#E4F0FF", "#FFFFFF"),
            Block(0.9f, 0.9f, 0.9f, 0.1f).Turn(20, 30, 15).Move(-2.7f, 1.5f, 0.8f).Colour("#6AC4F4", "#E4FAFF").Glow(0.4f),
            Icicle(-1.7f, 2.6f, 0, 1.3f), Icicle(-1.25f, 1.6f, 0, 0.9f), Icicle(-0.3f, 1.5f, 1.3f, 1.1f), Icicle(0.6f, 1.5f, 1.85f, 1.4f),
            Icicle(1.6f, 1.5f, 1.9f, 1.0f), Icicle(2.5f, 1.5f, 1.45f, 1.3f))),
        new("Buns", "龙套也要吃饭", static () =>
        {
            var s = new Sculpt();
            for (var i = 0; i < 2; i++)
                s.Add(
                    Lathe(16, (2.5f, i * 1.05f), (2.5f, 0.95f + (i * 1.05f)), (2.2f, 0.95f + (i * 1.05f)), (2.2f, 0.6f + (i * 1.05f)),
                        (0.02f, 0.6f + (i * 1.05f))).Colour("#B87838", "#F4CC88").Sharp(50),
                    Lathe(16, (2.58f, 0.3f + (i * 1.05f)), (2.6f, 0.4f + (i * 1.05f)), (2.58f, 0.5f + (i * 1.05f))).Colour("#8E5428"));
            foreach (var (x, z) in new[] { (-1.1f, 0.7f), (1.1f, 0.7f), (0, -0.9f) })
                s.Add(Ball(1.0f, 0.85f, 1.0f, 2.1f, 5).Move(x, 2.3f, z).Colour("#FFE4C4", "#FFFFFF"), Ball(0.22f, 3).Move(x, 3.12f, z).Colour("#F2602E"));
            return s.Add(Limb(V(-3.6f, 4.4f, 0.4f), V(0.9f, 2.7f, 1.5f), 0.13f, 0.08f, 6, 1).Colour("#C8323C"),
                Limb(V(-3.3f, 4.9f, 0.2f), V(1.2f, 3.1f, 1.4f), 0.13f, 0.08f, 6, 1).Colour("#C8323C"));
        }),
        new("Spout", "这招叫倒茶", static () => new Sculpt().AddAt(new Sculpt()
            .AddAt(Pot("#B8562E", "#FFC08A").Bend(static part => part.Turn(0, 0, -30)), V(-1.9f, 1.9f, 0), 0, 0.72f).AddAt(Cup(), V(3.1f, 0, 0), 0, 1.2f)
            .Add(Tube([V(0.7f, 2.4f, 0), V(1.6f, 3.0f, 0), V(2.4f, 3.2f, 0)], static t => new(0.24f - (0.08f * t)), 8, 8).Colour("#B8562E", "#FFC08A"),
                Tube([V(2.35f, 3.2f, 0), V(2.9f, 3.0f, 0), V(3.1f, 2.2f, 0), V(3.1f, 1.1f, 0)], static _ => new(0.2f), 7, 12).Colour("#FFB43E", "#FFF0A0")
                    .Glow(0.8f)), default, 180)),
        new("Umbrella", "雨棚不是蹦床",
            static () => new Sculpt().AddAt(Umbrella("#E8364F"), V(0, 0.5f, 0)).AddAt(Umbrella("#2FA8D8"), V(-2.9f, 0, 0.8f), 0, 0.6f)
                .AddAt(Umbrella("#F79A2E"), V(2.9f, 0, 0.8f), 0, 0.6f)),
        new("Cabbage", "谁扔的菜叶", static () =>
        {
            var s = new Sculpt().Add(Ball(1.75f, 1.6f, 1.7f, 2.1f, 6).Move(0, 1.7f, 0).Colour("#7ACB5A", "#F0FFC0"));
            for (var i = 0; i < 9; i++)
                s.Add(Ball(1.15f, 1.3f, 0.16f, 2.2f, 4).Turn(-24 - (i % 2 * 16)).Move(0, 1.35f, 1.65f + (i % 2 * 0.3f)).Turn(0, i * 40)
                    .Colour("#2F9A4E", i % 2 == 0 ? "#B8F07A" : "#8EDC62"));
            return s.Add(
                Ball(0.9f, 0.65f, 0.1f, 2.2f, 4).Turn(20, 10, 35).Move(-3.0f, 3.2f, 0).Colour("#4FB058", "#C8F48A"),
                Ball(0.7f, 0.5f, 0.1f, 2.2f, 4).Turn(-10, 0, -30).Move(3.0f, 3.7f, 0).Colour("#4FB058", "#C8F48A"));
        }),
        new("Masks", "对面有个对戏的",
            static () => new Sculpt().AddAt(Mask("#D8263C", "#FF7A5C"), V(-1.95f, 0, 0), 16).AddAt(Mask("#3A6AD0", "#9AC4FF"), V(1.95f, 0, 0), -16)),
        new("Puppet", "吊着的也算一个", static () => new Sculpt().Add(
            Block(6.4f, 0.34f, 0.4f, 0.08f).Move(0, 4.4f, 0).Colour("#8E4A2E", "#E8A45E"),
            Block(0.4f, 0.34f, 2.2f, 0.08f).Move(0, 4.5f, 0).Colour("#8E4A2E", "#E8A45E"),
            Ball(0.72f, 0.68f, 0.66f, 2.2f, 5).Move(0, 2.9f, 0).Colour("#FFD8B0", "#FFF0DC"), Ball(0.09f, 3).Move(-0.25f, 2.95f, 0.62f).Colour("#2A1A38"),
            Ball(0.09f, 3).Move(0.25f, 2.95f, 0.62f).Colour("#2A1A38"),
            Lathe(10, (0.85f, 3.3f), (0.7f, 3.5f), (0.1f, 4.0f)).Colour("#8A55EE", "#C8A8FF"),
            Lathe(10, (1.05f, 0.9f), (0.85f, 1.6f), (0.4f, 2.35f)).Colour("#E8364F", "#FF9A5C"),
            Limb(V(-0.5f, 2.1f, 0), V(-2.3f, 2.8f, 0.3f), 0.24f, 0.2f, 7, 1).Colour("#E8364F", "#FF9A5C"),
            Limb(V(0.5f, 2.1f, 0), V(2.2f, 1.5f, 0.3f), 0.24f, 0.2f, 7, 1).Colour("#E8364F", "#FF9A5C"),
            Limb(V(-0.4f, 1.0f, 0), V(-0.9f, 0.1f, 0.4f), 0.24f, 0.26f, 7, 1).Colour("#3A4A8E"),
            Limb(V(0.4f, 1.0f, 0), V(1.2f, 0.4f, 0.5f), 0.24f, 0.26f, 7, 1).Colour("#3A4A8E"),
            Limb(V(-2.3f, 2.8f, 0.3f), V(-3.0f, 4.3f, 0), 0.035f, 0.035f, 4, 1).Colour("#FFF0DC"),
            Limb(V(2.2f, 1.5f, 0.3f), V(3.0f, 4.3f, 0), 0.035f, 0.035f, 4, 1).Colour("#FFF0DC"))),
        new("Drums", "踩在鼓点上",
            static () => new Sculpt().AddAt(Drum(), V(0, 0, 0)).AddAt(Drum(), V(-3.0f, 0, 0.5f), 20, 0.6f).AddAt(Drum(), V(3.0f, 0, 0.5f), -20, 0.6f).Add(
            Limb(V(-2.6f, 4.7f, 1.9f), V(-0.5f, 2.7f, 1.6f), 0.12f, 0.14f, 6, 1).Colour("#FFD25E"), Ball(0.3f, 4).Move(-0.4f, 2.6f, 1.6f).Colour("#FFF0DC"),
            Limb(V(2.8f, 4.3f, 1.9f), V(0.7f, 3.3f, 1.7f), 0.12f, 0.14f, 6, 1).Colour("#FFD25E"), Ball(0.3f, 4).Move(0.6f, 3.2f, 1.7f).Colour("#FFF0DC"))),
        new("Brush", "作者在此", static () => new Sculpt().Add(
            Block(5.6f, 0.7f, 2.6f, 0.2f).Move(0, 0.35f, 0).Colour("#2A2440", "#6A6490"),
            Ball(1.5f, 0.12f, 0.95f, 2.3f, 4).Move(1.0f, 0.72f, 0).Colour("#0E0A1E", "#3A3464"),
            Limb(V(0.9f, 1.9f, 0), V(-1.5f, 5.0f, -0.3f), 0.26f, 0.2f, 8, 1).Colour("#C8743C", "#FFE0A8"),
            Lathe(9, (0.02f, -1.2f), (0.3f, -0.7f), (0.42f, 0), (0.28f, 0.4f)).Turn(0, 0, 38).Move(1.05f, 1.75f, 0).Colour("#1E1830", "#F4ECE0"),
            Block(2.2f, 3.0f, 0.1f).Turn(-8, 0, 6).Move(-2.3f, 2.0f, -0.4f).Colour("#FFF0D0", "#FFFFFF"),
            Block(1.5f, 0.14f, 0.06f).Turn(-8, 0, 6).Move(-2.25f, 2.9f, -0.2f).Colour("#3A3464"),
            Block(1.5f, 0.14f, 0.06f).Turn(-8, 0, 6).Move(-2.3f, 2.4f, -0.25f).Colour("#3A3464"),
            Block(0.8f, 0.14f, 0.06f).Turn(-8, 0, 6).Move(-2.6f, 1.9f, -0.28f).Colour("#3A3464"))),
        new("Hoops", "翻跟头不用看路",
            static () => new Sculpt().Add(Hoop(-2.7f, 1.5f, 1.35f, "#FF8A2E"), Hoop(0, 2.3f, 2.0f, "#FFD25E"), Hoop(2.7f, 1.5f, 1.35f, "#FF5A7A")).Add(
            Ball(0.95f, 5).Move(0, 2.3f, 0).Colour("#C8223C", "#FF7A5C"), Ball(0.5f, 4).Move(0.3f, 3.0f, 0.5f).Colour("#FFD8B0"),
            Limb(V(-0.4f, 1.9f, 0.6f), V(-1.1f, 2.7f, 0.9f), 0.2f, 0.24f, 6, 1).Colour("#2A1A38"),
            Limb(V(0.3f, 1.6f, 0.6f), V(-0.5f, 1.3f, 1.1f), 0.2f, 0.24f, 6, 1).Colour("#2A1A38"))),
        new("Riddle", "灯谜拦路",
            static () => new Sculpt().AddAt(Riddle("#FFB43E", "#FFF0A0"), V(0, 0, 0), 0, 1.15f)
                .AddAt(Riddle("#F2602E", "#FFB48A"), V(-2.8f, 0, 0.3f), 14, 0.8f).AddAt(Riddle("#D84A9A", "#FFB8E0"), V(2.8f, 0, 0.3f), -14, 0.8f)),
        new("Armour", "甲不离不离甲", static () => new Sculpt().Add(
            Lathe(14, (2.0f, 1.5f), (1.95f, 2.4f), (1.5f, 3.4f), (0.5f, 4.0f), (0.02f, 4.05f)).Colour("#8E2A24", "#F2704A").Sharp(60),
            Lathe(14, (2.9f, 1.0f), (2.75f, 1.25f), (1.95f, 1.75f)).Colour("#3A2434", "#A8503E"),
            Ball(1.35f, 1.1f, 1.1f, 2.5f, 5).Move(0, 1.0f, 0.6f).Colour("#2A1E2E", "#6A4450"),
            Ball(0.3f, 0.13f, 0.12f, 2, 3).Turn(0, 0, -14).Move(-0.55f, 1.3f, 1.62f).Colour("#FFE27A").Glow(),
            Ball(0.3f, 0.13f, 0.12f, 2, 3).Turn(0, 0, 14).Move(0.55f, 1.3f, 1.62f).Colour("#FFE27A").Glow(),
            Tube([V(-0.3f, 2.6f, 1.7f), V(-1.9f, 3.2f, 1.5f), V(-2.6f, 4.8f, 1.1f)], static t => new(0.3f - (0.24f * t)), 7, 7).Colour("#F0B03E", "#FFF0A0"),
            Tube([V(0.3f, 2.6f, 1.7f), V(1.9f, 3.2f, 1.5f), V(2.6f, 4.8f, 1.1f)], static t => new(0.3f - (0.24f * t)), 7, 7).Colour("#F0B03E", "#FFF0A0"),
            Ball(0.5f, 4).Move(0, 2.6f, 1.65f).Colour("#FFD25E", "#FFF6C0"))),
    ];

    /// <summary>The teahouse's own pot, at any size and in any colour.</summary>
    internal static Sculpt Pot(string low, string high) => new Sculpt().Add(
        Lathe(15, (0.9f, 0), (1.1f, 0.15f), (1.95f, 1.2f), (1.75f, 2.3f), (0.95f, 2.8f), (0.9f, 2.95f)).Colour(low, high),
        Lathe(12, (1.05f, 2.9f), (0.85f, 3.15f), (0.2f, 3.4f), (0.02f, 3.42f)).Colour(low, high),
        Ball(0.3f, 4).Move(0, 3.6f, 0).Colour("#FFD25E", "#FFF6C0"),
        Tube([V(1.5f, 0.9f, 0), V(2.5f, 1.5f, 0), V(2.9f, 2.7f, 0)], static t => new(0.5f - (0.26f * t)), 9, 7).Colour(low, high),
        Tube([V(-1.5f, 2.3f, 0), V(-2.7f, 2.5f, 0), V(-2.7f, 1.1f, 0), V(-1.7f, 0.8f, 0)], static _ => new(0.2f), 7, 10).Colour("#6A2E3E", "#C8743C"),
        Lathe(15, (1.98f, 1.35f), (2.0f, 1.5f), (1.96f, 1.65f)).Colour("#FFE9C0"));

    /// <summary>A round drum that shows its skin.</summary>
    internal static Sculpt Drum() => new Sculpt().Add(
        Lathe(16, (1.7f, -1.0f), (2.0f, 0), (1.7f, 1.0f)).Turn(90).Move(0, 2.05f, 0).Colour("#B8223C", "#F2604A"),
        Lathe(16, (1.72f, 0.98f), (1.6f, 1.1f), (0.02f, 1.1f)).Turn(90).Move(0, 2.05f, 0).Colour("#FFE9C8", "#FFFFFF"),
        Ball(0.75f, 0.75f, 0.05f, 2, 4).Move(0, 2.05f, 1.1f).Colour("#E8364F"), Block(3.0f, 0.4f, 1.6f, 0.1f).Move(0, 0.2f, 0).Colour("#6A2E3E", "#A8624E"));

    internal static Shape Steam(float x, float y, float size = 0.9f) => Ball(0.5f * size, 0.42f * size, 0.5f * size, 2.1f, 4).Move(x, y, 0)
        .Colour("#FFF6E4", "#FFFFFF").Glow(0.6f);

    private static Shape Icicle(float x, float y, float z, float length) => Lathe(6, (0.02f, -length), (0.17f, 0)).Move(x, y, z)
        .Colour("#8AD0F8", "#F0FCFF").Glow(0.4f);

    private static Vector3 V(float x, float y, float z) => new(x, y, z);

    private static Sculpt Cup() => new Sculpt()
        .Add(Lathe(12, (0.45f, 0), (0.5f, 0.15f), (0.95f, 0.6f), (1.0f, 1.15f), (0.85f, 1.15f), (0.8f, 0.95f), (0.02f, 0.95f)).Colour("#D4DCF4", "#FFFFFF")
            .Sharp(60),
        Lathe(12, (1.02f, 0.62f), (1.05f, 0.74f), (1.03f, 0.86f)).Colour("#E8364F"));

    private static Sculpt Umbrella(string colour)
    {
        var s = new Sculpt().Add(Limb(V(0, 0, 0), V(0, 4.3f, 0), 0.1f, 0.08f, 6, 1).Colour("#8E4A2E", "#E8A45E"));
        for (var i = 0; i < 12; i++)
        {
            var rim = V(MathF.Sin(i * MathF.Tau / 12) * 2.6f, 2.55f, MathF.Cos(i * MathF.Tau / 12) * 2.6f);
            var next = V(MathF.Sin((i + 1) * MathF.Tau / 12) * 2.6f, 2.55f, MathF.Cos((i + 1) * MathF.Tau / 12) * 2.6f);
            s.Add(Tube([V(0, 4.1f, 0), ((rim + next) / 4) + V(0, 2.25f, 0), (rim + next) / 2], static t => new(0.05f + (0.66f * t), 0.07f), 6, 4,
                side: next - rim).Colour(i % 2 == 0 ? colour : "#FFF3DC"));
        }

        return s;
    }

    private static Sculpt Mask(string low, string high) => new Sculpt().Add(
        Ball(1.7f, 2.1f, 0.75f, 2.4f, 6).Move(0, 2.15f, 0).Colour(low, high), Ball(1.1f, 0.55f, 0.2f, 2.3f, 4).Move(0, 2.65f, 0.62f).Colour("#FFF3DC"),
        Ball(0.3f, 0.2f, 0.1f, 2, 3).Turn(0, 0, -16).Move(-0.5f, 2.65f, 0.82f).Colour("#1E1230"),
        Ball(0.3f, 0.2f, 0.1f, 2, 3).Turn(0, 0, 16).Move(0.5f, 2.65f, 0.82f).Colour("#1E1230"),
        Tube([V(-1.2f, 3.3f, 0.6f), V(-0.6f, 3.7f, 0.65f), V(-0.15f, 3.1f, 0.75f)], static _ => new(0.12f), 5, 5).Colour("#1E1230"),
        Tube([V(1.2f, 3.3f, 0.6f), V(0.6f, 3.7f, 0.65f), V(0.15f, 3.1f, 0.75f)], static _ => new(0.12f), 5, 5).Colour("#1E1230"),
        Ball(0.24f, 0.3f, 0.3f, 2, 3).Move(0, 2.0f, 0.8f).Colour(high),
        Tube([V(-0.8f, 1.35f, 0.6f), V(0, 0.95f, 0.8f), V(0.8f, 1.35f, 0.6f)], static t => new(0.05f + (0.16f * MathF.Sin(t * MathF.PI))), 6, 7)
            .Colour("#FFD25E"));

    private static Shape Hoop(float x, float y, float r, string colour) =>
        Tube([.. Enumerable.Range(0, 17).Select(i => V(x + (MathF.Sin(i * MathF.Tau / 16) * r), y + (MathF.Cos(i * MathF.Tau / 16) * r), 0))],
            static _ => new(0.19f), 6, 20).Colour(colour, "#FFF0A0").Glow(0.7f);

    /// <summary>A lamp with a question on it.</summary>
    private static Sculpt Riddle(string low, string high) => new Sculpt().Add(
        Block(2.5f, 2.9f, 2.0f, 0.3f).Move(0, 1.9f, 0).Colour(low, high).Glow(0.75f),
        Block(2.7f, 0.3f, 2.2f, 0.08f).Move(0, 0.4f, 0).Colour("#6A2434", "#A8424A"),
        Block(2.7f, 0.3f, 2.2f, 0.08f).Move(0, 3.4f, 0).Colour("#6A2434", "#A8424A"),
        Tube([V(-0.55f, 2.5f, 1.05f), V(-0.3f, 3.05f, 1.05f), V(0.5f, 2.9f, 1.05f), V(0.35f, 2.1f, 1.05f), V(0, 1.85f, 1.05f), V(0, 1.5f, 1.05f)],
            static _ => new(0.15f), 5, 14).Colour("#8E1F34"), Ball(0.2f, 3).Move(0, 1.05f, 1.05f).Colour("#8E1F34"));
}
