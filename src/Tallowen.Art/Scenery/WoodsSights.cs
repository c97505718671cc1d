using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>What the second volume tells of, left behind by an army and larger than it was.</summary>
public static class WoodsSights
{
    public static readonly Sight[] All =
    [
        new("Bugle", "空营点名", static () => new Sculpt().Add(
            Lathe(14, (0.2f, -3.4f), (0.26f, 0), (0.5f, 1.6f), (1.7f, 2.9f), (1.75f, 3.0f), (1.5f, 2.9f), (0.3f, 1.6f)).Turn(0, 0, -74).Move(0, 2.3f, 0)
                .Colour("#C8843A", "#FFE9A0"),
            Tube([V(-2.6f, 1.6f, 0.3f), V(-1.0f, 0.8f, 0.4f), V(1.0f, 1.3f, 0.4f), V(0.9f, 2.7f, 0.35f), V(-1.2f, 2.3f, 0.3f)], static _ => new(0.2f), 7, 16)
                .Colour("#C8843A", "#FFE9A0"),
            Block(1.9f, 1.5f, 0.08f).Move(-0.6f, 0.9f, 0.75f).Colour("#A6512E", "#F0784A"),
            Ball(0.4f, 0.4f, 0.06f, 2, 4).Move(-0.6f, 1.0f, 0.8f).Colour("#FFE9C0"))),
        new("Bomb", "别坐那个箱子", static () => new Sculpt().Add(
            Block(3.6f, 1.7f, 2.6f, 0.12f).Move(0, 0.85f, 0).Colour("#8A4A2E", "#E8A45E"), Block(3.8f, 0.3f, 2.8f, 0.05f).Move(0, 0.3f, 0).Colour("#6E3A2E"),
            Block(3.8f, 0.3f, 2.8f, 0.05f).Move(0, 1.5f, 0).Colour("#6E3A2E"),
            Ball(1.35f, 6).Move(0, 2.9f, 0).Colour("#1E2238", "#6A7498"),
            Lathe(9, (0.45f, 0), (0.45f, 0.4f), (0.3f, 0.4f)).Move(0, 4.1f, 0).Colour("#33384E", "#8A94B8"),
            Tube([V(0, 4.4f, 0), V(0.4f, 5.0f, 0), V(1.2f, 4.8f, 0.2f)], static _ => new(0.09f), 5, 6).Colour("#F4E4B8"),
            Puff(0.2f, 0.2f, Star(8, 0.75f, 0.34f)).Move(1.3f, 4.8f, 0.2f).Colour("#FF8A2E", "#FFF0A0").Glow())),
        new("Abacus", "账房卷款", static () =>
        {
            var s = new Sculpt().Add(
                Block(7.0f, 0.4f, 0.7f, 0.08f).Move(0, 0.3f, 0).Colour("#6E3A2E", "#B8704A"),
                Block(7.0f, 0.4f, 0.7f, 0.08f).Move(0, 4.0f, 0).Colour("#6E3A2E", "#B8704A"),
                Block(7.0f, 0.22f, 0.5f).Move(0, 2.9f, 0).Colour("#6E3A2E", "#B8704A"),
                Block(0.4f, 4.1f, 0.7f, 0.08f).Move(-3.4f, 2.15f, 0).Colour("#6E3A2E", "#B8704A"),
                Block(0.4f, 4.1f, 0.7f, 0.08f).Move(3.4f, 2.15f, 0).Colour("#6E3A2E", "#B8704A"));
            for (var i = 0; i < 6; i++)
            {
                var x = (i - 2.5f) * 1.1f;
                s.Add(Limb(V(x, 0.4f, 0), V(x, 3.9f, 0), 0.05f, 0.05f, 4, 1).Colour("#FFE9C0"));
                for (var k = 0; k < 4; k++)
                    s.Add(Lathe(8, (0.16f, -0.22f), (0.5f, 0), (0.16f, 0.22f)).Move(x, k == 3 ? 3.4f : 0.75f + (k * 0.47f) + (k >= i % 4 ? 0.6f : 0), 0)
                        .Colour(i % 2 == 0 ? "#E8503E" : "#F0A02E", i % 2 == 0 ? "#FF9A78" : "#FFE27A"));
            }

            return s;
        }),
        new("Pine", "松树请客", static () => new Sculpt().AddAt(CampWoods.Fir(4.9f), V(0, 0, -0.3f)).Add(
            Ball(0.16f, 3).Move(-0.3f, 2.2f, 0.85f).Colour("#2A1A38"), Ball(0.16f, 3).Move(0.3f, 2.2f, 0.85f).Colour("#2A1A38"),
            Tube([V(-0.4f, 1.8f, 0.95f), V(0, 1.55f, 1.05f), V(0.4f, 1.8f, 0.95f)], static _ => new(0.07f), 5, 5).Colour("#2A1A38"),
            Limb(V(-0.6f, 1.7f, 0), V(-2.5f, 2.2f, 0.3f), 0.17f, 0.13f, 6, 1).Colour("#7A4E42"),
            Limb(V(0.6f, 1.7f, 0), V(2.5f, 2.2f, 0.3f), 0.17f, 0.13f, 6, 1).Colour("#7A4E42"),
            Lathe(12, (0.02f, 0), (0.9f, 0.05f), (1.2f, 0.25f), (0.02f, 0.2f)).Move(-2.7f, 2.35f, 0.3f).Colour("#D4DCF4", "#FFFFFF"),
            Lathe(12, (0.02f, 0), (0.9f, 0.05f), (1.2f, 0.25f), (0.02f, 0.2f)).Move(2.7f, 2.35f, 0.3f).Colour("#D4DCF4", "#FFFFFF"),
            Ball(0.75f, 0.65f, 0.75f, 2.1f, 4).Move(-2.7f, 3.0f, 0.3f).Colour("#E8A04E", "#FFE0A8"),
            Ball(0.45f, 0.6f, 0.45f, 2.1f, 4).Move(2.4f, 3.0f, 0.3f).Colour("#C8503E", "#FF9A78"),
            Ball(0.45f, 0.6f, 0.45f, 2.1f, 4).Move(3.1f, 3.0f, 0.3f).Colour("#F0A02E", "#FFE27A"))),
        new("Letters", "退稿信来了",
            static () => new Sculpt().AddAt(Letter(), V(0, 1.2f, 0), 0, 1.25f).AddAt(Letter(), V(-2.8f, 0.3f, 0.4f), 18, 0.7f)
                .AddAt(Letter(), V(2.8f, 0.6f, 0.4f), -18, 0.7f)),
        new("Swords", "加场对戏", static () => new Sculpt().Add(
            Puff(0.3f, 0.3f, Ring(18, static _ => 1.6f)).Move(0, 2.3f, -0.2f).Colour("#A6512E", "#F0945A"),
            Puff(0.14f, 0.3f, Star(5, 1.1f, 0.5f)).Move(0, 2.3f, 0.15f).Colour("#FFE9C0")).AddAt(Sword(-42), default).AddAt(Sword(42), V(0, 0, 0.25f))),
        new("Scenery", "会走路的布景", static () =>
        {
            var s = new Sculpt();
            foreach (var (x, tall, low, high) in new[] { (-1.7f, 1.0f, "#2C9655", "#B0E65E"), (1.7f, 0.85f, "#1E6F62", "#6FD48A") })
                s.Add(
                    Puff(0.1f, 0.1f, [new(-1.5f * tall, 1.2f), new(1.5f * tall, 1.2f), new(0.7f * tall, 2.4f * tall), new(1.1f * tall, 2.4f * tall),
                        new(0, 4.6f * tall), new(-1.1f * tall, 2.4f * tall), new(-0.7f * tall, 2.4f * tall)]).Move(x, 0, 0).Colour(low, high),
                    Limb(V(x - 0.5f, 1.3f, 0), V(x - 0.7f, 0.3f, 0.1f), 0.16f, 0.16f, 6, 1).Colour("#FFD8B0"),
                    Limb(V(x + 0.5f, 1.3f, 0), V(x + 0.8f, 0.45f, 0.4f), 0.16f, 0.16f, 6, 1).Colour("#FFD8B0"),
                    Ball(0.34f, 0.24f, 0.55f, 2.4f, 4).Move(x - 0.7f, 0.2f, 0.3f).Colour("#7A3E2E", "#C8704A"),
                    Ball(0.34f, 0.24f, 0.55f, 2.4f, 4).Move(x + 0.8f, 0.35f, 0.6f).Colour("#7A3E2E", "#C8704A"));
            return s.Add(Puff(0.1f, 0.1f, Star(12, 1.0f, 0.7f)).Move(0, 4.1f, -0.3f).Colour("#FFB43E", "#FFE27A"));
        }),
        new("Shoe", "隔壁馆的快腿", static () => new Sculpt().Add(
            Ball(2.5f, 0.95f, 1.1f, 2.6f, 6).Move(0.3f, 1.1f, 0).Colour("#6A3AB8", "#C09AFF"),
            Ball(1.2f, 1.4f, 1.0f, 2.6f, 5).Move(-1.3f, 2.2f, 0).Colour("#6A3AB8", "#C09AFF"),
            Lathe(12, (1.0f, 0), (1.15f, 0.15f), (1.0f, 0.3f)).Move(-1.3f, 3.3f, 0).Colour("#FFD25E"),
            Block(5.2f, 0.4f, 2.2f, 0.15f).Move(0.2f, 0.2f, 0).Colour("#F4ECE0", "#FFFFFF"),
            Block(0.9f, 0.14f, 1.7f).Turn(0, 0, -24).Move(0.5f, 2.0f, 0).Colour("#FFF3DC"),
            Block(0.9f, 0.14f, 1.7f).Turn(0, 0, -24).Move(1.1f, 1.85f, 0).Colour("#FFF3DC"),
            Puff(0.14f, 0.3f, [new(0, 0), new(-0.8f, 0.1f), new(-2.6f, 1.9f), new(-1.5f, 1.7f), new(-1.9f, 2.7f), new(-0.7f, 2.1f), new(-0.4f, 2.9f),
                new(0.4f, 1.1f)]).Move(-1.5f, 1.5f, 1.15f).Colour("#FFE9C0", "#FFFFFF"))),
        new("Pyramid", "叠罗汉下山", static () =>
        {
            var s = new Sculpt();
            string[] suits = ["#E8503E", "#F0A02E", "#3FA5C8", "#8A55EE", "#3FA552", "#E85A9A"];
            for (var i = 0; i < 6; i++)
            {
                var (x, y) = i < 3 ? ((i - 1) * 2.0f, 0f) : i < 5 ? (i == 3 ? -1.0f : 1.0f, 1.55f) : (0, 3.1f);
                s.Add(
                    Ball(1.02f, 0.8f, 0.85f, 2.3f, 4).Move(x, y + 0.75f, 0).Colour(suits[i], "#FFE0B0"),
                    Ball(0.55f, 0.5f, 0.5f, 2.2f, 4).Move(x, y + 1.0f, 0.7f).Colour("#FFD8B0", "#FFF0DC"),
                    Ball(0.08f, 3).Move(x - 0.2f, y + 1.05f, 1.17f).Colour("#2A1A38"), Ball(0.08f, 3).Move(x + 0.2f, y + 1.05f, 1.17f).Colour("#2A1A38"));
            }

            return s;
        }),
        new("Tent", "帐篷会搬家", static () =>
        {
            var s = new Sculpt().AddAt(CampWoods.Camp(new Random(1), 1), V(0, 1.2f, -1.2f), 0, 1.55f)
                .Add(Block(4.8f, 0.4f, 3.6f, 0.1f).Move(0, 1.1f, 0).Colour("#6E4640", "#C08A5C"));
            foreach (var x in new[] { -1.9f, 1.9f }) s.Add(Lathe(14, (0.02f, -0.18f), (0.95f, -0.18f), (0.95f, 0.18f), (0.02f, 0.18f)).Turn(90)
                .Move(x, 0.95f, 1.9f).Colour("#8A4A2E", "#F0B070").Sharp(40), Ball(0.25f, 3).Move(x, 0.95f, 2.1f).Colour("#FFD25E"));
            return s;
        }),
        new("Stagehand", "检场的看不见", static () => new Sculpt().Add(
            Lathe(14, (2.6f, 0), (2.2f, 1.6f), (1.4f, 3.0f), (1.3f, 3.9f), (0.7f, 4.7f), (0.02f, 4.8f)).Colour("#14142A", "#4A4A78"),
            Ball(1.0f, 0.5f, 0.5f, 2.4f, 4).Move(0, 3.6f, 0.95f).Colour("#0A0A18"),
            Ball(0.3f, 0.22f, 0.12f, 2, 4).Move(-0.42f, 3.65f, 1.42f).Colour("#FFF0A0").Glow(),
            Ball(0.3f, 0.22f, 0.12f, 2, 4).Move(0.42f, 3.65f, 1.42f).Colour("#FFF0A0").Glow(),
            Limb(V(-1.2f, 2.4f, 0.6f), V(-2.9f, 1.8f, 1.0f), 0.42f, 0.3f, 7, 1).Colour("#14142A", "#4A4A78"),
            Block(0.22f, 3.0f, 0.22f).Turn(0, 0, 14).Move(-3.1f, 2.1f, 1.1f).Colour("#C8743C", "#FFD8A0"))),
        new("Blades", "霍霍磨刀霍霍", static () => new Sculpt().Add(
            Block(5.0f, 0.9f, 2.0f, 0.2f).Move(0, 0.45f, 0).Colour("#6A7488", "#C8D4DC"),
            Block(3.6f, 0.3f, 1.5f, 0.1f).Move(0, 1.0f, 0).Colour("#8A94A8", "#E4ECF0"),
            Puff(0.3f, 0.3f, Star(9, 1.0f, 0.4f)).Move(0, 2.6f, 0.5f).Colour("#FFB43E", "#FFF6C0").Glow()).AddAt(Blade(-34), V(-0.2f, 0.8f, 0))
                .AddAt(Blade(34), V(0.2f, 0.8f, 0.3f))),
    ];

    internal static Sculpt Letter() => new Sculpt().Add(
        Block(2.6f, 1.8f, 0.16f, 0.04f).Move(0, 1.4f, 0).Colour("#F4E4C8", "#FFFFFF"),
        Puff(0.08f, 0.1f, [new(-1.3f, 2.3f), new(0, 1.2f), new(1.3f, 2.3f)]).Move(0, 0, 0.12f).Colour("#E4CFA8", "#FFF3DC"),
        Ball(0.36f, 0.36f, 0.1f, 2, 4).Move(0, 1.3f, 0.22f).Colour("#D8263C", "#FF6A5C"),
        Puff(0.08f, 0.1f, [new(-1.3f, 1.3f), new(-1.3f, 2.2f), new(-3.0f, 3.2f), new(-2.7f, 2.1f)]).Colour("#F4E4C8", "#FFFFFF"),
        Puff(0.08f, 0.1f, [new(1.3f, 1.3f), new(2.7f, 2.1f), new(3.0f, 3.2f), new(1.3f, 2.2f)]).Colour("#F4E4C8", "#FFFFFF"));

    private static Vector3 V(float x, float y, float z) => new(x, y, z);

    private static Sculpt Sword(float turn) => new Sculpt().Add(
        Puff(0.14f, 0.4f, [new(-0.34f, 0.9f), new(0.34f, 0.9f), new(0.34f, 4.4f), new(0, 5.2f), new(-0.34f, 4.4f)]).Move(0, -2.3f, 0).Turn(0, 0, turn)
            .Move(0, 2.3f, 0.4f).Colour("#C89A5E", "#FFE9C0"),
        Block(1.5f, 0.3f, 0.4f, 0.08f).Move(0, -1.5f, 0).Turn(0, 0, turn).Move(0, 2.3f, 0.4f).Colour("#C8503E"),
        Block(0.3f, 1.1f, 0.3f, 0.08f).Move(0, -2.1f, 0).Turn(0, 0, turn).Move(0, 2.3f, 0.4f).Colour("#6E4640"));

    private static Sculpt Blade(float turn) => new Sculpt().Add(
        Puff(0.14f, 0.3f, [new(-0.3f, 0.9f), new(0.9f, 1.0f), new(1.15f, 2.6f), new(0.7f, 4.0f), new(-0.3f, 4.1f)]).Move(0, -1.0f, 0).Turn(0, 0, turn)
            .Move(0, 1.0f, 0.3f).Colour("#9FB4C8", "#F4FCFF"),
        Limb(V(0, -1.1f, 0), V(0, 0.1f, 0), 0.2f, 0.2f, 7, 1).Turn(0, 0, turn).Move(0, 1.0f, 0.3f).Colour("#6E3A2E", "#C8704A"));
}
