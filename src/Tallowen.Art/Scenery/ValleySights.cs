using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>What the third volume tells of, dreamt by a dragon.</summary>
public static class ValleySights
{
    public static readonly Sight[] All =
    [
        new("Snore", "山谷在打呼", static () => Head().Add(Bubble(2.6f, 2.6f, 1.15f), Bubble(3.6f, 4.2f, 0.55f), Bubble(1.6f, 4.3f, 0.4f))),
        new("Slide", "龙背滑梯", static () =>
        {
            Vector3[] way = [V(-3.4f, 4.3f, -0.4f), V(-1.2f, 4.0f, 0.2f), V(0.6f, 1.9f, 0.4f), V(3.6f, 0.7f, 0.4f)];
            var s = new Sculpt().Add(Tube(way, static t => new(0.95f - (0.25f * t), 0.6f), 10, 12).Colour("#245E66", "#8FDCB8"),
                Limb(V(-3.2f, 0, -0.4f), V(-3.2f, 4.0f, -0.4f), 0.3f, 0.3f, 7, 1).Colour("#A8503E", "#F0A068"));
            for (var i = 0; i < 7; i++)
                s.Add(Puff(0.14f, 0.3f, [new(-0.45f, 0), new(0.45f, 0), new(0.1f, 1.05f)]).Move(Along(way, 0.06f + (i * 0.14f)) + V(0, 0.45f, -0.5f))
                    .Colour("#E2857A", "#FFD0B0"));
            return s.Add(Ball(0.5f, 4).Move(1.2f, 2.5f, 0.4f).Colour("#FFD23F", "#FFF6C0"),
                Ball(0.34f, 4).Move(2.5f, 2.0f, 0.4f).Colour("#FFD23F", "#FFF6C0"));
        }),
        new("Boot", "一脚踢飞一窝", static () => new Sculpt().Add(
            Lathe(12, (0.9f, 0), (1.0f, 2.4f), (1.2f, 2.6f), (1.0f, 2.7f)).Turn(0, 0, 24).Move(-1.9f, 1.4f, 0).Colour("#A8363C", "#FF8A6A"),
            Ball(1.9f, 0.85f, 0.95f, 2.5f, 5).Turn(0, 0, 24).Move(-0.8f, 1.5f, 0).Colour("#A8363C", "#FF8A6A"),
            Block(3.6f, 0.3f, 1.7f, 0.1f).Turn(0, 0, 24).Move(-0.6f, 0.7f, 0).Colour("#3A2434"),
            Puff(0.12f, 0.2f, Star(9, 1.0f, 0.45f)).Move(1.3f, 2.5f, 0.3f).Colour("#FFB43E", "#FFF0A0").Glow(0.7f),
            Crate(2.2f, 1.2f, 20), Crate(3.2f, 2.6f, 50), Crate(2.2f, 3.9f, 75))),
        new("Overtime", "蓝跟头加班", static () => new Sculpt().Add(
            Ball(1.7f, 6).Move(-0.9f, 1.75f, 0).Colour("#2A5AC8", "#9AC8FF"),
            Ball(0.85f, 0.8f, 0.75f, 2.2f, 5).Move(-0.9f, 2.1f, 1.35f).Colour("#FFD8B0", "#FFF0DC"),
            Tube([V(-1.4f, 2.15f, 2.0f), V(-1.2f, 2.02f, 2.05f), V(-1.0f, 2.15f, 2.08f)], static _ => new(0.06f), 4, 4).Colour("#2A1A38"),
            Tube([V(-0.8f, 2.15f, 2.08f), V(-0.6f, 2.02f, 2.05f), V(-0.4f, 2.15f, 2.0f)], static _ => new(0.06f), 4, 4).Colour("#2A1A38"),
            Lathe(11, (0.9f, 2.7f), (0.7f, 3.3f), (0.15f, 4.3f)).Turn(0, 0, 14).Move(-0.2f, 0.2f, 0.7f).Colour("#C8405E", "#FF8FA0"),
            Limb(V(2.9f, 0, 0), V(2.9f, 3.2f, 0), 0.14f, 0.1f, 6, 1).Colour("#7A3E34", "#E8A45E"),
            Limb(V(2.9f, 3.2f, 0), V(1.9f, 4.2f, 0.3f), 0.1f, 0.1f, 6, 1).Colour("#7A3E34", "#E8A45E"),
            Lathe(11, (1.0f, -0.7f), (0.35f, 0.1f), (0.02f, 0.2f)).Turn(0, 0, -24).Move(1.7f, 4.1f, 0.3f).Colour("#2E6F73", "#8FE0CC"),
            Ball(0.5f, 4).Move(1.5f, 3.5f, 0.3f).Colour("#FFF0A0").Glow())),
        new("Alarm", "催稿大军", static () => new Sculpt().Add(
            Puff(0.9f, 0.3f, Ring(20, static _ => 1.9f)).Move(0, 2.2f, 0).Colour("#C8303E", "#FF8A5C"),
            Puff(0.2f, 0.2f, Ring(20, static _ => 1.5f)).Move(0, 2.2f, 0.9f).Colour("#FFF0DC", "#FFFFFF"),
            Block(0.18f, 1.2f, 0.12f).Move(0, 2.7f, 1.15f).Colour("#2A1A38"),
            Block(0.9f, 0.18f, 0.12f).Turn(0, 0, 24).Move(0.4f, 2.35f, 1.15f).Colour("#2A1A38"),
            Ball(0.85f, 0.6f, 0.7f, 2.2f, 4).Turn(0, 0, 32).Move(-1.35f, 4.0f, 0).Colour("#F0A02E", "#FFF0A0"),
            Ball(0.85f, 0.6f, 0.7f, 2.2f, 4).Turn(0, 0, -32).Move(1.35f, 4.0f, 0).Colour("#F0A02E", "#FFF0A0"),
            Ball(0.28f, 4).Move(0, 4.5f, 0).Colour("#2A1A38"),
            Limb(V(-1.0f, 0.8f, 0), V(-1.7f, 0.1f, 0.3f), 0.2f, 0.3f, 6, 1).Colour("#2A1A38"),
            Limb(V(1.0f, 0.8f, 0), V(1.7f, 0.1f, 0.3f), 0.2f, 0.3f, 6, 1).Colour("#2A1A38")).AddAt(WoodsSights.Letter(), V(3.0f, 0.3f, 0.2f), -14, 0.5f)
                .AddAt(WoodsSights.Letter(), V(-3.0f, 0.9f, 0.2f), 14, 0.5f)),
        new("Megaphone", "催场车", static () => new Sculpt().Add(
            Lathe(14, (0.5f, -2.0f), (0.7f, -0.6f), (1.8f, 1.9f), (1.95f, 2.0f), (1.6f, 1.85f), (0.4f, -0.6f)).Turn(0, 0, -82).Move(0.2f, 3.0f, 0)
                .Colour("#C8303E", "#FFB48A"), Block(4.6f, 0.5f, 2.2f, 0.1f).Move(0, 1.0f, 0).Colour("#8A4B2C", "#E8A45E"),
            Limb(V(-0.5f, 1.1f, 0), V(-0.5f, 2.6f, 0), 0.25f, 0.2f, 6, 1).Colour("#7A3E34"), Wheel(-1.6f), Wheel(1.6f),
            Tube([V(3.0f, 3.0f, 0.8f), V(3.4f, 3.7f, 0.8f), V(3.2f, 4.4f, 0.8f)], static _ => new(0.12f), 5, 5).Colour("#FFF0D2").Glow(0.5f),
            Tube([V(3.5f, 2.6f, 0.8f), V(4.1f, 3.6f, 0.8f), V(3.8f, 4.7f, 0.8f)], static _ => new(0.12f), 5, 5).Colour("#FFF0D2").Glow(0.5f))),
        new("Star", "石头也想红", static () => new Sculpt().Add(
            Ball(2.3f, 1.95f, 1.7f, 2.7f, 6).Move(0, 1.8f, 0).Colour("#A8503E", "#F7B084"),
            Ball(0.75f, 0.5f, 0.2f, 2.6f, 4).Move(-0.85f, 2.3f, 1.6f).Colour("#1E1230", "#5A4A80"),
            Ball(0.75f, 0.5f, 0.2f, 2.6f, 4).Move(0.85f, 2.3f, 1.6f).Colour("#1E1230", "#5A4A80"),
            Block(0.5f, 0.14f, 0.14f).Move(0, 2.45f, 1.75f).Colour("#1E1230"),
            Tube([V(-0.7f, 1.3f, 1.6f), V(0.1f, 1.0f, 1.75f), V(0.9f, 1.45f, 1.6f)], static _ => new(0.1f), 5, 6).Colour("#5A2434"),
            Puff(0.26f, 0.4f, Star(5, 1.15f, 0.55f)).Move(0, 4.5f, 0).Colour("#F0A02E", "#FFF0A0").Glow(0.4f),
            Puff(0.16f, 0.4f, Star(5, 0.6f, 0.28f)).Move(-2.7f, 3.6f, 0).Colour("#F0A02E", "#FFF0A0").Glow(0.4f),
            Puff(0.16f, 0.4f, Star(5, 0.6f, 0.28f)).Move(2.7f, 3.6f, 0).Colour("#F0A02E", "#FFF0A0").Glow(0.4f))),
        new("Bun", "馒头发过头", static () => new Sculpt().Add(
            Lathe(16, (2.2f, 0), (2.2f, 1.3f), (1.9f, 1.3f)).Colour("#B87838", "#F4CC88").Sharp(50),
            Lathe(16, (2.28f, 0.5f), (2.3f, 0.65f), (2.28f, 0.8f)).Colour("#8E5428"),
            Ball(2.75f, 1.75f, 2.3f, 2.1f, 7).Move(0, 2.7f, 0).Colour("#FFDDB8", "#FFFFFF"),
            Ball(0.16f, 0.24f, 0.1f, 2, 3).Move(-0.6f, 2.9f, 2.24f).Colour("#2A1A38"),
            Ball(0.16f, 0.24f, 0.1f, 2, 3).Move(0.6f, 2.9f, 2.24f).Colour("#2A1A38"),
            Ball(0.36f, 0.2f, 0.1f, 2, 3).Move(-1.2f, 2.5f, 2.05f).Colour("#FF9A9A"),
            Ball(0.36f, 0.2f, 0.1f, 2, 3).Move(1.2f, 2.5f, 2.05f).Colour("#FF9A9A"), TownSights.Steam(-2.6f, 4.5f, 1.2f), TownSights.Steam(2.7f, 4.3f),
            TownSights.Steam(2.2f, 5.0f, 0.6f))),
        new("Stamp", "最后一版退稿", static () => new Sculpt().Add(
            Block(5.4f, 0.3f, 3.0f, 0.05f).Turn(24).Move(0, 0.8f, 0.2f).Colour("#F4E4C8", "#FFFFFF"),
            Block(3.4f, 0.4f, 0.3f).Turn(0, 0, 26).Turn(-66).Move(0, 1.1f, 0.4f).Colour("#2A1A38"),
            Block(3.4f, 0.4f, 0.3f).Turn(0, 0, -26).Turn(-66).Move(0, 1.1f, 0.4f).Colour("#2A1A38"),
            Block(2.8f, 0.9f, 1.9f, 0.15f).Turn(0, 0, 12).Move(0.4f, 2.5f, -0.1f).Colour("#3A2A6A", "#8A7AE0"),
            Lathe(12, (0.5f, 0), (0.4f, 0.8f), (0.85f, 1.5f), (0.6f, 2.0f), (0.02f, 2.1f)).Turn(0, 0, 12).Move(0.3f, 2.9f, -0.1f)
                .Colour("#8A4B2C", "#F0B070"))),
        new("Teahouses", "两家茶馆一条路",
            static () => new Sculpt().AddAt(TownSights.Pot("#3E8E6A", "#A8E8B8"), V(-2.1f, 0, 0), 0, 0.85f)
                .AddAt(TownSights.Pot("#6A3AB8", "#C8A8FF"), V(2.1f, 0, 0), 180, 0.85f)
            .Add(Puff(0.16f, 0.2f, Star(8, 0.8f, 0.36f)).Move(0, 3.6f, 0.4f).Colour("#FFB43E", "#FFF0A0").Glow(), TownSights.Steam(-2.2f, 4.0f),
                TownSights.Steam(2.2f, 4.0f))),
        new("Crew", "全员到齐", static () =>
        {
            var s = new Sculpt().Add(Block(7.8f, 0.5f, 2.0f, 0.1f).Move(0, 0.25f, 0).Colour("#8A4B2C", "#E8A45E"));
            string[] coats = ["#3E8E6A", "#7A4B8C", "#B5512D", "#C8323C", "#7FC4D9"];
            for (var i = 0; i < 5; i++)
            {
                float x = (i - 2) * 1.55f, tall = i == 2 ? 1.25f : i % 2 == 0 ? 1.0f : 1.12f;
                s.Add(
                    Lathe(10, (0.75f, 0.5f), (0.62f, 1.3f * tall), (0.3f, 1.9f * tall)).Move(x, 0, 0).Colour(coats[i], "#FFE9C0"),
                    Ball(0.68f, 0.64f, 0.6f, 2.2f, 5).Move(x, 2.4f * tall, 0.1f).Colour("#FFD8B0", "#FFF0DC"),
                    Ball(0.72f, 0.5f, 0.62f, 2.2f, 4).Move(x, (2.4f * tall) + 0.3f, -0.1f)
                        .Colour(i == 4 ? "#E8F4FF" : "#5A2E24", i == 4 ? "#FFFFFF" : "#B8704A"),
                    Ball(0.08f, 3).Move(x - 0.22f, 2.36f * tall, 0.68f).Colour("#2A1A38"),
                    Ball(0.08f, 3).Move(x + 0.22f, 2.36f * tall, 0.68f).Colour("#2A1A38"),
                    Limb(V(x + 0.5f, 1.6f * tall, 0), V(x + 0.75f, 3.3f * tall, 0.2f), 0.16f, 0.14f, 5, 1).Colour(coats[i]));
            }

            // In the light of the ramp.
            return s.Bend(static part => part.Glow(0.45f));
        }),
        new("Tap", "水龙头没关", static () => new Sculpt().Add(
            Tube([V(-3.4f, 2.5f, 0), V(0.4f, 2.6f, 0), V(2.1f, 2.5f, 0), V(2.3f, 1.2f, 0)], static _ => new(0.62f), 11, 14).Colour("#B87A2A", "#FFE9A0"),
            Lathe(12, (0.85f, 0), (0.85f, 0.35f), (0.6f, 0.4f)).Move(2.3f, 0.9f, 0).Colour("#B87A2A", "#FFE9A0"),
            Lathe(12, (0.9f, -0.3f), (0.9f, 0.3f)).Turn(0, 0, 90).Move(-3.3f, 2.5f, 0).Colour("#8A4B2C", "#F0B070"),
            Limb(V(-0.3f, 2.8f, 0), V(-0.3f, 4.2f, 0), 0.3f, 0.22f, 8, 1).Colour("#B87A2A", "#FFE9A0"),
            Limb(V(-1.7f, 4.3f, 0), V(1.1f, 4.3f, 0), 0.27f, 0.27f, 7, 1).Colour("#C8303E", "#FF8A6A"),
            Ball(0.36f, 4).Move(-1.8f, 4.3f, 0).Colour("#C8303E", "#FF8A6A"), Ball(0.36f, 4).Move(1.2f, 4.3f, 0).Colour("#C8303E", "#FF8A6A"),
            Lathe(9, (0.02f, 0.7f), (0.3f, 0.1f), (0.26f, -0.2f), (0.02f, -0.3f)).Move(2.3f, 0.2f, 0).Colour("#4FC8F0", "#E0FFFF").Glow(0.5f),
            Ball(0.2f, 3).Move(0.9f, 3.2f, 0.62f).Colour("#2A1A38"), Ball(0.2f, 3).Move(1.6f, 3.15f, 0.62f).Colour("#2A1A38"))),
    ];

    private static Vector3 V(float x, float y, float z) => new(x, y, z);

    private static Shape Bubble(float x, float y, float r) => Ball(r, 5).Move(x, y, 0.6f).Colour("#A8E8F0", "#FFFFFF").Glow(0.6f);

    private static Shape Crate(float x, float y, float turn) => Block(1.0f, 1.0f, 1.0f, 0.1f).Turn(turn / 2, turn, turn).Move(x, y, 0)
        .Colour("#A8623A", "#F4CC88");

    private static Shape Wheel(float x) => Lathe(14, (0.02f, -0.18f), (0.95f, -0.18f), (0.95f, 0.18f), (0.02f, 0.18f)).Turn(90).Move(x, 0.95f, 1.3f)
        .Colour("#7A3E34", "#F0B070").Sharp(40);

    /// <summary>The sleeper with his night cap on.</summary>
    private static Sculpt Head() => new Sculpt().Add(
        Ball(2.0f, 1.6f, 1.5f, 2.4f, 6).Move(-1.4f, 1.7f, 0).Colour("#245E66", "#8FDCB8"),
        Ball(1.5f, 0.9f, 1.2f, 2.6f, 5).Move(0.7f, 1.1f, 0.3f).Colour("#245E66", "#8FDCB8"), Ball(0.24f, 3).Move(1.8f, 1.6f, 0.9f).Colour("#163E4A"),
        Tube([V(-1.5f, 2.1f, 1.5f), V(-0.9f, 1.7f, 1.62f), V(-0.3f, 2.0f, 1.45f)], static _ => new(0.1f), 5, 6).Colour("#163E4A"),
        Lathe(12, (1.5f, 2.7f), (1.6f, 3.0f), (1.0f, 3.9f), (0.25f, 4.7f)).Turn(0, 0, 10).Move(-1.0f, 0, 0).Colour("#C8405E", "#FF8FA0"),
        Lathe(12, (1.5f, 2.6f), (1.75f, 2.75f), (1.6f, 3.1f)).Turn(0, 0, 10).Move(-1.0f, 0, 0).Colour("#FFF0E4"),
        Ball(0.36f, 4).Move(-2.1f, 4.8f, 0).Colour("#FFFFFF"));
}
