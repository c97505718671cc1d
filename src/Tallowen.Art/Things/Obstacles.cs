using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Things;

/// <summary>
/// What stands in the lanes. Each place has its own low barrier (Jump, 1 m high), high one (Slide, free below 1.26 m),
/// lane blocker (Block) and thing that throws the runner up (Bumper); crates and pads are the same everywhere.
/// </summary>
public static class Obstacles
{
    public static readonly Model Crate = new("Crate", () => Thing().Add(Box(1.5f, 1.35f, 1.35f, 0.07f).Move(0, 0.675f, 0).Cover(Signs.Crate, 1.46f)).Bake());

    public static readonly Model BombCrate = new("CrateBomb", () => Thing().Add(
        Box(1.5f, 1.35f, 1.35f, 0.07f).Move(0, 0.675f, 0).Cover(Signs.Bomb, 1.46f),
        Tube([new(0, 1.3f, 0), new(0.05f, 1.55f, 0), new(0.22f, 1.66f, 0)], _ => new(0.035f), 6, 5).Colour("#FFF3DC"),
        Puff(0.09f, 0.3f, Star(6, 0.17f, 0.07f)).Move(0.26f, 1.68f, 0).Colour("#FF7A2E", "#FFE45C").Glow()).Bake());

    /// <summary>Bound with iron: no shot breaks it.</summary>
    public static readonly Model IronCrate = new("CrateIron", () => Thing().Add(
        Box(1.5f, 1.35f, 1.35f, 0.07f).Move(0, 0.675f, 0).Cover(Signs.Crate, 1.46f),
        Box(1.58f, 0.2f, 1.43f, 0.03f).Move(0, 0.22f, 0).Colour("#5A5578", "#9A98C0").Gloss(0.7f),
        Box(1.58f, 0.2f, 1.43f, 0.03f).Move(0, 1.13f, 0).Colour("#5A5578", "#9A98C0").Gloss(0.7f)).Bake());

    /// <summary>With a bell on its lid, for whoever waits inside.</summary>
    public static readonly Model BellCrate = new("CrateBell", () => Thing().Add(
        Box(1.5f, 1.35f, 1.35f, 0.07f).Move(0, 0.675f, 0).Cover(Signs.Crate, 1.46f),
        Lathe(12, (0.26f, 1.35f), (0.22f, 1.45f), (0.18f, 1.62f), (0.02f, 1.7f)).Colour("#D9860E", "#FFE66E").Gloss(0.9f),
        Ball(0.05f, 0.05f, 0.05f).Move(0, 1.74f, 0).Colour("#C8323C")).Bake());

    /// <summary>Somebody has put his feet through the bottom, and looks out under the lid.</summary>
    public static readonly Model HopCrate = new("CrateHop", () => Thing()
        .Both(
            Ball(0.2f, 0.13f, 0.27f, 2.3f).Move(0.32f, 0.12f, -0.08f).Colour("#C8323C", "#FF7A5C").Gloss(0.4f),
            Limb(new(0.32f, 0.16f, 0), new(0.3f, 0.42f, 0), 0.08f, 0.08f, 6, 1).Colour("#FFD2A8"),
            Ball(0.13f, 0.15f, 0.05f).Move(0.24f, 1.17f, -0.6f).Colour("#FFFFFF"), Ball(0.06f, 0.08f, 0.03f).Move(0.22f, 1.16f, -0.66f).Colour("#2B2140"))
        .Add(
            Box(1.4f, 0.76f, 1.25f, 0.07f).Move(0, 0.68f, 0).Cover(Signs.Crate, 1.46f), Box(1.2f, 0.3f, 1.05f, 0.03f).Move(0, 1.17f, 0).Colour("#3A2A44"),
            Box(1.46f, 0.1f, 1.3f, 0.04f).Turn(-6, 0, 0).Move(0, 1.38f, 0).Colour("#B8743A", "#F0C07A")).Bake());

    /// <summary>Half a crate lid, a corner and a plank: what flies when one breaks.</summary>
    public static readonly Model CrateShard = new(
        "CrateShard", () => Thing().Add(Box(0.62f, 0.34f, 0.08f, 0.02f).Turn(0, 0, 14).Cover(Signs.Crate, 0.8f)).Bake());

    public static readonly Model BoostPad = new("BoostPad", () => Ground().Add(
        Box(2.1f, 0.08f, 3.2f, 0.03f).Move(0, 0.03f, 0).Colour("#FF7A2E", "#FFB23E"),
        Block(1.86f, 0.02f, 2.96f).Move(0, 0.075f, 0).Colour("#FF9A2E")
            .Project((p, n) => n.Y > 0.5f ? Signs.Arrows.At((p.X / 1.86f) + 0.5f, 0.5f - (p.Z / 2.96f)) : default).Glow(0.6f)).Bake());

    // Snow Lantern Festival

    public static readonly Model JumpIceWorld = new("Jump_IceWorld", () => Thing()
        .Both(
            Box(0.10f, 1.05f, 0.10f, 0.03f).Turn(14, 0, 0).Move(0.80f, 0.47f, 0.13f).Colour("#6E3A34", "#B8683E"),
            Box(0.10f, 1.05f, 0.10f, 0.03f).Turn(-14, 0, 0).Move(0.80f, 0.47f, -0.13f).Colour("#6E3A34", "#B8683E"),
            Ball(0.16f, 0.15f, 0.16f, 2.2f, 4).Move(0.80f, 1.12f, 0).Colour("#FF8A2E", "#FFD25E").Glow(0.7f),
            Block(0.1f, 0.05f, 0.1f).Move(0.80f, 1.27f, 0).Colour("#8E3A1E"))
        .Add(Box(2.05f, 0.30f, 0.10f, 0.04f).Move(0, 0.80f, -0.06f).Colour("#FF6A3C").BackDecal(Signs.Stripes, 0, 0.80f, 2.03f, 0.29f),
            Box(1.9f, 0.14f, 0.08f, 0.03f).Move(0, 0.36f, -0.12f).Colour("#B8683E", "#E09A5A"),
            Snow(1.9f, 0.06f, 0.16f).Move(0, 0.96f, -0.06f)).Bake());

    /// <summary>A laundry line: the sheets hang down to 1.26 m.</summary>
    public static readonly Model SlideIceWorld = new("Slide_IceWorld", () => Thing()
        .Both(
            Lathe(7, (0.16f, 0), (0.15f, 0.12f), (0.07f, 0.18f), (0.06f, 2.6f)).Move(1.08f, 0, 0).Colour("#5A3A44", "#A8685A"),
            Ball(0.10f, 4).Move(1.08f, 2.65f, 0).Colour("#FFC23D").Gloss(0.8f),
            Limb(new(0.80f, 2.44f, 0), new(1.30f, 2.44f, 0), 0.04f, 0.04f, 6, 1).Colour("#A8685A"))
        .Add(Tube([new(-1.08f, 2.46f, 0), new(0, 2.36f, 0), new(1.08f, 2.46f, 0)], _ => new(0.022f), 5, 4).Colour("#FFF3DC"),
            Cloth(0.86f, 1.04f).Move(-0.52f, 1.32f, 0).Colour("#3F7FD0", "#7FB4F4").Cover(Signs.Flowers, 1.0f),
            Cloth(0.56f, 0.86f).Move(0.24f, 1.50f, 0).Colour("#E8506A", "#FF9AA8"),
            Cloth(0.40f, 1.02f).Move(0.78f, 1.34f, 0).Colour("#F6D878", "#FFF0B4").Cover(Signs.Checks, 0.8f)).Bake());

    /// <summary>A parked tea cart, 2.0 x 3.6 x 1.6; it also rolls.</summary>
    public static readonly Model BlockIceWorld = new("Block_IceWorld", () => Cart("#C8323C", "#FF7A5C", Signs.Tea));

    /// <summary>Cloth of an awning, low enough to be stepped on: it throws the runner up.</summary>
    public static readonly Model AwningCloth = new("AwningCloth", () => Thing().Add(
        Cloth(2.2f, 1.7f, 0.14f).Turn(75, 0, 0).Move(0, 0.70f, -0.84f).Colour("#2FA8D8")
            .Project((p, _) => Signs.Awning.At((p.X / 2.2f) + 0.5f, 0.5f)).Gloss(0.3f),
        Block(2.2f, 0.24f, 0.05f).Move(0, 0.58f, -0.86f).Colour("#2FA8D8").Project((p, _) => Signs.Awning.At((p.X / 2.2f) + 0.5f, 0.5f))).Bake());

    /// <summary>The stall below it.</summary>
    public static readonly Model AwningStall = new("AwningStall", () => Thing()
        .Both(
            Box(0.10f, 0.46f, 0.10f, 0.03f).Move(0.98f, 0.23f, -0.72f).Colour("#8E4A36", "#C8743C"),
            Box(0.10f, 0.72f, 0.10f, 0.03f).Move(0.98f, 0.36f, 0.72f).Colour("#8E4A36", "#C8743C"))
        .Add(Box(1.9f, 0.42f, 0.7f, 0.05f).Move(0, 0.21f, 0.3f).Colour("#B8683E", "#E8A05C")).Bake());

    /// <summary>Holds three panes, one a lane; on its way to a shop, and left in the street for a moment.</summary>
    public static readonly Model WindowFrame = new("WindowFrame", () => Thing()
        .Both(
            Box(0.16f, 3.3f, 0.16f, 0.04f).Move(1.25f, 1.65f, 0).Colour("#8E2E2A", "#E8503E"),
            Box(0.22f, 3.5f, 0.22f, 0.05f).Move(3.75f, 1.75f, 0).Colour("#8E2E2A", "#E8503E"),
            Ball(0.2f, 0.2f, 0.2f, 2.2f, 4).Move(3.75f, 3.62f, 0).Colour("#FFB82E", "#FFF0A0"))
        .Add(Box(7.7f, 0.24f, 0.24f, 0.05f).Move(0, 3.3f, 0).Colour("#8E2E2A", "#FF7A5C"), Snow(7.4f, 0.08f, 0.26f).Move(0, 3.43f, 0)).Bake());

    // Empty Camp Woods

    public static readonly Model JumpForest = new("Jump_Forest", () => Thing().Add(
        Log(1.12f, 0.38f).Turn(0, 90).Move(0, 0.40f, 0),
        Limb(new(-0.4f, 0.6f, -0.1f), new(-0.52f, 1.02f, -0.2f), 0.09f, 0.05f, 7, 1).Colour("#8A5A48"),
        Ball(0.5f, 0.10f, 0.22f, 2.2f, 4).Move(0.25f, 0.80f, -0.04f).Colour("#3FA552", "#A6E05A"), Mushroom(0.55f).Move(0.62f, 0.78f, -0.14f),
        MushroomCap(0.55f).Move(0.62f, 0.78f, -0.14f)).Bake());

    /// <summary>The camp's gate board hangs between two spears.</summary>
    public static readonly Model SlideForest = new("Slide_Forest", () => Thing()
        .Both(
            Limb(new(1.05f, 0, 0), new(1.05f, 2.75f, 0), 0.07f, 0.05f, 7, 1).Colour("#6E4640", "#B07A55"),
            Puff(0.05f, 0.4f, [new(0, 0.36f), new(-0.12f, 0.08f), new(-0.05f, 0), new(0.05f, 0), new(0.12f, 0.08f)]).Move(1.05f, 2.75f, 0)
                .Colour("#9FB4C8", "#F4FCFF").Gloss(1),
            Ball(0.28f, 0.16f, 0.28f, 2.4f, 4).Move(1.05f, 0.06f, 0).Colour("#7C8AA4", "#C8D4DC"))
        .Add(Cloth(2.1f, 0.98f, 0.05f).Move(0, 1.36f, 0).Colour("#A6512E", "#E8845A").BackDecal(Signs.Lunch, 0, 1.85f, 2.0f, 0.94f),
            Limb(new(-1.14f, 2.40f, 0), new(1.14f, 2.40f, 0), 0.05f, 0.05f, 7, 1).Colour("#8A5A48")).Bake());

    /// <summary>A tent that its owner will surely need again after lunch.</summary>
    public static readonly Model BlockForest = new("Block_Forest", () => Thing().Add(
        Tent().Colour("#A88E62", "#F0DDB0"),
        Puff(0.03f, 0.1f, [new(0, 1.50f), new(-0.86f, 0.1f), new(-0.9f, 0.02f), new(0.9f, 0.02f), new(0.86f, 0.1f)]).Move(0, 0, -1.48f)
            .Colour("#B89C6C", "#F5E4BA"),
        Puff(0.03f, 0.1f, [new(0, 1.50f), new(-0.86f, 0.1f), new(-0.9f, 0.02f), new(0.9f, 0.02f), new(0.86f, 0.1f)]).Move(0, 0, 1.48f)
            .Colour("#B89C6C", "#F5E4BA"),
        Puff(0.03f, 0.1f, [new(0, 1.10f), new(-0.46f, 0.04f), new(0.46f, 0.04f)]).Move(0, 0, -1.52f).Colour("#4A3444"),
        Limb(new(0, 1.52f, -1.55f), new(0, 1.52f, 1.55f), 0.05f, 0.05f, 6, 1).Colour("#8A5A48"),
        Block(0.9f, 0.26f, 0.02f).Turn(0, 0, -4).Move(0, 1.12f, -1.56f).Colour("#A6512E")).Bake());

    /// <summary>A bent branch with a leaf cushion that snaps up.</summary>
    public static readonly Model BumperForest = new("Bumper_Forest", () => Thing().Add(
        Tube([new(-1.3f, 0.1f, 0.5f), new(-0.9f, 0.34f, 0.2f), new(0, 0.30f, 0), new(0.95f, 0.42f, 0)], t => new(0.15f - (0.07f * t)), 8, 8)
            .Colour("#6E4640", "#B07A55"),
        Ball(0.95f, 0.24f, 0.85f, 2.3f, 6).Move(0, 0.42f, 0).Colour("#2C9655", "#B0E65E").Gloss(0.2f),
        Ball(0.6f, 0.18f, 0.55f, 2.3f, 5).Move(0, 0.60f, 0).Colour("#4FBF5B", "#D6F06A")).Bake());

    /// <summary>Swings across the lanes; its ropes end 6 m up. The origin is the middle of the log.</summary>
    public static readonly Model SwingLog = new("SwingLog", () => Thing().Add(
        Log(1.1f, 0.36f))
        .Add([.. new[] { -0.75f, 0.75f }.SelectMany(z => new[]
        {
            Lathe(12, (0.37f, -0.07f), (0.40f, -0.05f), (0.40f, 0.05f), (0.37f, 0.07f)).Turn(90).Move(0, 0, z).Colour("#5A5578", "#9A98C0").Gloss(0.7f),
            Limb(new(0, 0.36f, z), new(0, 6, z * 0.6f), 0.03f, 0.03f, 5, 1).Colour("#E0C08A"),

            // Seen along the lane it is only this end.
            Lathe(16, (0, -0.03f), (0.37f, -0.03f), (0.37f, 0.03f), (0, 0.03f)).Turn(90).Move(0, 0, z * 1.5f).Colour("#C8323C", "#FF7A5C"),
            Lathe(16, (0, -0.04f), (0.16f, -0.04f), (0.16f, 0.04f), (0, 0.04f)).Turn(90).Move(0, 0, z * 1.5f).Colour("#FFE9C8"),
        })]).Bake());

    /// <summary>Stands over the whole road and carries the log; its beam is 6.5 m up.</summary>
    public static readonly Model SwingFrame = new("SwingFrame", () => Thing()
        .Both(
            Limb(new(6.1f, 0, 0), new(5.9f, 6.9f, 0), 0.20f, 0.15f, 8, 1).Colour("#6E4640", "#B07A55"),
            Limb(new(7.3f, 0, 0), new(5.95f, 4.6f, 0), 0.13f, 0.10f, 7, 1).Colour("#6E4640", "#B07A55"),
            Ball(0.5f, 0.22f, 0.5f, 2.4f, 4).Move(6.1f, 0.08f, 0).Colour("#7C8AA4", "#C8D4DC"))
        .Add(Limb(new(-6.4f, 6.5f, 0), new(6.4f, 6.5f, 0), 0.17f, 0.17f, 8, 1).Colour("#8A5A48", "#C98C5A"))
        .Add([.. new[] { -5.93f, 0, 5.93f }.Select(x => Ball(0.24f, 0.24f, 0.24f, 2.4f, 4).Move(x, 6.5f, 0).Colour("#C8A46E", "#F2DCA8"))]).Bake());

    /// <summary>A raft of planks for three lanes' worth of marsh; its top is the ground.</summary>
    public static readonly Model Platform = new("Platform", () =>
    {
        var s = Thing();
        for (var i = 0; i < 5; i++)
            s.Add(Box(0.44f, 0.16f, 3.0f, 0.05f).Move((i - 2) * 0.46f, -0.08f, (i % 2) * 0.08f)
                .Colour(i % 2 == 0 ? "#B07A55" : "#C98C5A", i % 2 == 0 ? "#E8B884" : "#D9A06A"));
        foreach (var z in new[] { -1.0f, 1.0f }) s.Add(Limb(new(-1.15f, -0.24f, z), new(1.15f, -0.24f, z), 0.10f, 0.10f, 7, 1).Colour("#6E4640"));
        return s.Bake();
    });

    // Snoring Valley

    public static readonly Model JumpCanyon = new("Jump_Canyon", () => Thing().Add(
        Stone(0.95f, 0.62f, 0.6f).Move(-0.55f, 0.30f, 0).Colour("#9A4630", "#FFE9C8"),
        Stone(0.85f, 0.74f, 0.6f).Turn(0, 20).Move(0.22f, 0.36f, 0.05f).Colour("#A8503A", "#FFF3DC"),
        Stone(0.62f, 0.52f, 0.55f).Turn(0, -14).Move(0.85f, 0.26f, 0).Colour("#8E3E2C", "#FFE0BC"),
        Stone(0.6f, 0.34f, 0.5f).Turn(0, 30).Move(-0.2f, 0.80f, 0).Colour("#D9764A", "#FFF8E8"),
        Box(1.7f, 0.28f, 0.07f, 0.03f).Turn(0, 0, 2).Move(0, 0.36f, -0.38f).Colour("#FFD23F").BackDecal(Signs.Caution, 0, 0.36f, 1.66f, 0.27f)).Bake());

    /// <summary>A snoring stone tongue between two teeth.</summary>
    public static readonly Model SlideCanyon = new("Slide_Canyon", () => Thing()
        .Both(
            Stone(0.42f, 1.5f, 0.55f).Move(1.14f, 0.75f, 0).Colour("#A84A30", "#E8905A"),
            Stone(0.5f, 1.0f, 0.6f).Move(1.12f, 1.85f, 0).Colour("#C0603A", "#F7B680"))
        .Add(
            Stone(2.6f, 0.62f, 0.7f).Move(0, 1.98f, 0).Colour("#D9764A", "#FFEBD0"),
            Stone(1.3f, 0.34f, 0.6f).Turn(0, 6).Move(0.1f, 2.44f, 0).Colour("#B5532E", "#FFF3DC"),
            Box(2.0f, 0.34f, 0.07f, 0.03f).Move(0, 1.95f, -0.38f).Colour("#FFD23F").BackDecal(Signs.Caution, 0, 1.95f, 1.96f, 0.33f))
        .Add([.. Enumerable.Range(0, 5).Select(i => Lathe(7, (0.01f, -0.34f + (0.06f * (i % 2))), (0.12f, 0)).Move((i - 2) * 0.40f, 1.70f, -0.1f)
            .Colour("#FFE3C0", "#D9764A"))]).Bake());

    /// <summary>A boulder: lies in the lane or rolls down it.</summary>
    public static readonly Model BlockCanyon = new(
        "Block_Canyon",
        () => Thing().Add(Ball(1.0f, 0.95f, 1.0f, 2.7f, 5).Turn(20, 30, 10).Move(0, 0.92f, 0).Colour("#9A4630", "#FFE9C8").Cover(Signs.Cracks, 2.2f)
            .Sharp(30)).Bake());

    /// <summary>A hot spring: whoever steps on its lid goes up with the steam.</summary>
    public static readonly Model BumperCanyon = new("Bumper_Canyon", () => Thing().Add(
        Lathe(14, (0.95f, 0), (1.0f, 0.12f), (0.82f, 0.34f), (0.62f, 0.36f), (0.56f, 0.20f), (0.02f, 0.20f)).Colour("#B5532E", "#F7B680").Sharp(45),
        Ball(0.58f, 0.10f, 0.58f, 2.2f, 5).Move(0, 0.26f, 0).Colour("#2FB8B0", "#B4FFF0").Gloss(1).Glow(0.4f),
        Ball(0.18f, 0.14f, 0.18f).Move(0.2f, 0.36f, -0.1f).Colour("#D8FFF8").Glow(0.4f),
        Ball(0.11f, 0.09f, 0.11f).Move(-0.22f, 0.36f, 0.12f).Colour("#D8FFF8").Glow(0.4f)).Bake());

    /// <summary>Crosses the street sideways.</summary>
    public static readonly Model MoveCart = new("MoveCart", () => Cart("#2F6FC4", "#6FB4FF", Signs.Fortune));

    // Holes to be jumped: as wide as the road and 4 m long, or as one lane and 2.5 m long. Lay them on the ground.

    public static readonly Model[] Gaps =
    [
        .. new (string Style, Func<Cell> Hole)[] { ("IceWorld", () => Signs.Ice), ("Forest", () => Signs.Marsh), ("Canyon", () => Signs.Chasm) }
            .SelectMany(g => new[]
            {
                new Model($"Gap_{g.Style}", () => Hole(g.Hole(), 7.7f, 4)), new Model($"Pit_{g.Style}", () => Hole(g.Hole(), 2.3f, 2.5f)),
            }),
    ];

    public static Sculpt Thing() => new() { Sheet = Signs.Sheet, Outline = 0.014f };

    public static Sculpt Ground() => new() { Sheet = Signs.Sheet };

    private static ModelData Hole(Cell paint, float width, float length) => Ground()
        .Add(Relief(width, length, 4, 2, (_, _) => 0.08f).Project((p, _) => paint.At(0.5f + (p.X / width), 0.5f - (p.Z / length)))).Bake();

    /// <summary>Angular stone with soft edges.</summary>
    public static Shape Stone(float width, float height, float depth) =>
        Block(width, height, depth, MathF.Min(width, MathF.Min(height, depth)) * 0.2f)
            .Map(p => p * new Vector3(1 - (0.12f * Smooth(0, height / 2, p.Y)), 1, 1 - (0.12f * Smooth(0, height / 2, p.Y))));

    /// <summary>A hanging sheet, standing on y = 0, with a little wind in it.</summary>
    public static Shape Cloth(float width, float height, float wind = 0.09f) =>
        Tube([new(0, 0, wind), new(0, height * 0.4f, -wind * 0.4f), new(0, height, 0)], _ => new(width / 2, 0.03f), 8, 6, 9, 0.2f, Vector3.UnitX);

    public static Shape Snow(float width, float height, float depth) => Ball(width / 2, height, depth / 2, 3, 4).Colour("#C8D8F4", "#FFFFFF");

    private static Shape Mushroom(float k) => Lathe(8, (0.10f * k, 0), (0.08f * k, 0.3f * k), (0.10f * k, 0.45f * k)).Colour("#F3DFC4", "#FFF8E8");

    private static Shape MushroomCap(float k) =>
        Lathe(12, (0.10f * k, 0.40f * k), (0.40f * k, 0.38f * k), (0.38f * k, 0.52f * k), (0.22f * k, 0.70f * k), (0.02f, 0.76f * k))
            .Colour("#E2334B", "#FF6A5C").Gloss(0.5f).Sharp(70);

    /// <summary>A log along z with its rings on both ends.</summary>
    private static Shape Log(float half, float radius) =>
        Tube([new(0, 0, -half), new(0, 0, half)], _ => new(radius), 13, 2, 2, 0.04f).Colour("#6E4640", "#C08A5C").Sharp(50)
            .Project((p, n) => MathF.Abs(n.Z) > 0.7f ? Signs.Rings.At((p.X / radius / 2) + 0.5f, (p.Y / radius / 2) + 0.5f) : Signs.Bark.At(
                (p.Z / half / 2) + 0.5f, (MathF.Atan2(p.Y, p.X) / MathF.Tau) + 0.5f));

    private static Shape Tent()
    {
        Vector2[] side = [new(-0.98f, 0), new(-0.86f, 0.12f), new(-0.10f, 1.50f), new(0.10f, 1.50f), new(0.86f, 0.12f), new(0.98f, 0)];
        var s = Tube([new(0, 0, -1.5f), new(0, 0, 1.5f)], _ => new(1), 12, 2, 2, 0.02f, Vector3.UnitX);
        return s.Map(p =>
        {
            var a = (MathF.Atan2(p.Y, p.X) / MathF.PI + 2) % 2;
            var t = a <= 1 ? 5 * (1 - a) : 5 * (a - 1);
            if (a > 1) return new Vector3(float.Lerp(-0.98f, 0.98f, a - 1) * 0.9f, 0, p.Z);
            var i = Math.Min((int)t, 4);
            var q = Vector2.Lerp(side[i], side[i + 1], t - i);
            return new Vector3(q.X, q.Y, p.Z);
        }).Sharp(40);
    }

    private static ModelData Cart(string low, string high, Cell mark)
    {
        var s = Thing().Add(
            Box(1.8f, 0.62f, 2.7f, 0.10f, 2).Move(0, 0.82f, 0.1f).Colour(low, high).Gloss(0.6f),
            Box(1.96f, 0.12f, 2.86f, 0.05f).Move(0, 1.14f, 0.1f).Colour("#FFB82E", "#FFE27A").Gloss(0.8f),
            Block(1.5f, 1.5f, 0.02f).Scale(0.36f, 0.36f, 1).Move(0, 0.82f, -1.27f).Colour("#FFF6DC").BackDecal(mark, 0, 0.82f, 0.54f, 0.54f),
            // on it: kettle, steamers, a lantern on a stick
            Lathe(14, (0.2f, 1.2f), (0.42f, 1.26f), (0.46f, 1.42f), (0.30f, 1.60f), (0.10f, 1.64f)).Move(-0.35f, 0, -0.6f)
                .Colour("#C8743C", "#FFC88A").Gloss(1),
            Tube([new(-0.78f, 1.38f, -0.6f), new(-1.0f, 1.52f, -0.6f), new(-1.04f, 1.70f, -0.6f)], t => new(0.07f - (0.03f * t)), 7, 5)
                .Colour("#E8925A").Gloss(0.9f),
            Lathe(12, (0.36f, 1.2f), (0.38f, 1.38f), (0.34f, 1.40f), (0.37f, 1.42f), (0.37f, 1.58f), (0.05f, 1.66f)).Move(0.42f, 0, 0.3f)
                .Colour("#B8743A", "#F0C07A").Sharp(50));
        s.Both(Limb(new(0.72f, 0.62f, -1.2f), new(0.66f, 0.50f, -1.82f), 0.05f, 0.05f, 7, 1).Colour("#8A4B2C"));
        foreach (var z in new[] { -0.62f, 0.92f })
            s.Both(
                Tube([.. Pickups.Ring3(0.40f).Select(p => new Vector3(0.98f, 0.46f + p.Y, z + p.X))], _ => new(0.06f), 6, 16, side: Vector3.UnitX)
                    .Colour("#5A2E2E", "#A8623A"),
                Block(0.06f, 0.76f, 0.08f).Move(0.98f, 0.46f, z).Colour("#C98C5A"), Block(0.06f, 0.08f, 0.76f).Move(0.98f, 0.46f, z).Colour("#C98C5A"),
                Ball(0.10f, 4).Move(1.02f, 0.46f, z).Colour("#FFC23D").Gloss(0.8f));
        return s.Bake();
    }
}
