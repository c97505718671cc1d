using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using static Tallowen.Art.Things.Obstacles;

namespace Tallowen.Art.Things;

/// <summary>What changes the road itself: hills, fences between lanes, wind over a gorge, ropes and the like.</summary>
public static class Roadworks
{
    /// <summary>Share of a hill that leads up; the rest leads down.</summary>
    public const float HillTop = 0.3f;

    /// <summary>One a place; a metre long and high, to be stretched.</summary>
    public static readonly Model[] Hills =
    [
        new("Hill_IceWorld", () => Hill(HillPaint.SledgeRun).Bake()),
        new("Hill_Forest", () => Hill(HillPaint.WoodenWay).Bake()),
        new("Hill_Canyon", DragonBack),
    ];

    /// <summary>Two metres of low fence along the road, with pale tops.</summary>
    public static readonly Model Fence = new("Fence", () => Thing().Add(
        Box(0.12f, 0.8f, 0.12f, 0.03f).Move(0, 0.4f, -0.9f).Colour("#8E4A36", "#D98A4A"), Ball(0.11f, 4).Move(0, 0.86f, -0.9f).Colour("#FFE9B8"),
        Box(0.08f, 0.16f, 2.0f, 0.03f).Move(0, 0.62f, 0).Colour("#C8743C", "#FFD9A0"),
        Box(0.08f, 0.12f, 2.0f, 0.03f).Move(0, 0.3f, 0).Colour("#8E4A36", "#D98A4A")).Bake());

    /// <summary>Two metres of a narrow tent: an army of them parts two lanes.</summary>
    public static readonly Model TentWall = new("TentWall", () => Thing().Add(
        Puff(1.9f, 0.06f, [new(0, 1.42f), new(-0.1f, 1.36f), new(-0.42f, 0.06f), new(-0.42f, 0), new(0.42f, 0), new(0.42f, 0.06f), new(0.1f, 1.36f)])
            .Colour("#A88E62", "#F5E4BA"),
        Box(0.88f, 0.14f, 1.92f, 0.03f).Move(0, 0.09f, 0).Colour("#A6512E", "#E8845A"),
        Limb(new(0, 1.42f, -0.98f), new(0, 1.42f, 0.98f), 0.05f, 0.05f, 6, 1).Colour("#8A5A48"),
        Ball(0.08f, 4).Move(0, 1.46f, -0.98f).Colour("#FFE27A")).Bake());

    /// <summary>A boulder that rolls down the lane: the ones that lie still are pale, and have no golden sash.</summary>
    public static readonly Model RedStone = new("RedStone", () => Thing().Add(
        Ball(1.0f, 0.95f, 1.0f, 2.6f, 5).Move(0, 0.92f, 0).Colour("#8A1E34", "#FF7458").Cover(Signs.Cracks, 2.2f).Sharp(30),
        Lathe(18, (0.9f, -0.19f), (1.05f, -0.15f), (1.07f, 0.15f), (0.9f, 0.19f)).Turn(0, 0, 24).Move(0, 0.92f, 0).Colour("#F0A62E", "#FFE27A")).Bake());

    /// <summary>One a place; a metre of a hole over all lanes that is too long to jump, to be stretched: rims in the light, and darkness between.</summary>
    public static readonly Model[] Gorges =
    [
        .. new[] { ("IceWorld", "#9FC4FF", "#2F5FA8", "#081C48"), ("Forest", "#C88E54", "#4E5A34", "#0A2626"), ("Canyon", "#F0A068", "#8E3E34", "#140A24") }
            .Select(static place => new Model($"Gorge_{place.Item1}", () => Gorge(Rgb(place.Item2), Rgb(place.Item3), Rgb(place.Item4)))),
    ];

    /// <summary>Four metres of wind over all lanes: it carries whoever spreads his arms.</summary>
    public static readonly Model Wind = new("Wind", () =>
    {
        var s = Thing();
        for (var i = 0; i < 9; i++)
        {
            float x = (i - 4) * 0.88f, z = i * 37 % 10 * 0.14f;
            s.Add(Tube(
                    [new(x, 0.02f, z - 1.6f), new(x + 0.1f, 0.06f, z - 0.4f), new(x, 0.02f, z + 0.9f)],
                    t => new(0.075f * MathF.Sin(t * MathF.PI) + 0.01f, 0.02f), 6, 6)
                .Colour("#BFEFFF", "#FFFFFF").Glow(0.8f));
        }

        return s.Bake();
    });

    /// <summary>A post with a handle on a festoon: hold on, and it takes you along.</summary>
    public static readonly Model RopePost = new("RopePost", () => Thing().Add(
        Lathe(10, (0.34f, 0), (0.3f, 0.14f), (0.1f, 0.2f), (0.09f, 3.2f), (0.16f, 3.3f), (0.02f, 3.5f))
            .Move(0.95f, 0, 0).Colour("#8E2E2A", "#FF7A5C").Gloss(0.5f),
        Limb(new(0.95f, 3.1f, 0), new(-0.1f, 3.0f, 0), 0.06f, 0.05f, 7, 1).Colour("#8E4A36", "#D98A4A"),
        Limb(new(0, 3.0f, 0), new(0, 2.35f, 0), 0.02f, 0.02f, 5, 1).Colour("#FFF3DC"),
        Box(0.6f, 0.08f, 0.08f, 0.03f).Move(0, 2.3f, 0).Colour("#FFB82E", "#FFE27A").Gloss(0.8f)).Bake());

    /// <summary>The wagon that brings the scenery, flat and longer than any other: its top is 0.9 m up, and a carpet leads over it.</summary>
    public static readonly Model Wagon = new("Wagon", FlatWagon);

    /// <summary>A barrel of a stack.</summary>
    public static readonly Model Barrel = new("Barrel", () => Thing().Add(
        Lathe(12, (0.02f, 0), (0.34f, 0), (0.42f, 0.2f), (0.44f, 0.4f), (0.42f, 0.6f), (0.34f, 0.8f), (0.3f, 0.78f), (0.02f, 0.76f))
            .Colour("#C8743C", "#FFC88A").Sharp(50),
        Lathe(12, (0.42f, 0.16f), (0.45f, 0.2f), (0.43f, 0.26f)).Colour("#5A5578", "#9A98C0").Gloss(0.7f),
        Lathe(12, (0.43f, 0.54f), (0.45f, 0.6f), (0.42f, 0.64f)).Colour("#5A5578", "#9A98C0").Gloss(0.7f)).Bake());

    /// <summary>The same with somebody in it.</summary>
    public static readonly Model HopBarrel = new("BarrelHop", () => Thing()
        .Both(
            Ball(0.17f, 0.11f, 0.24f, 2.3f).Move(0.2f, 0.1f, -0.06f).Colour("#2F6FC4", "#7AB4FF").Gloss(0.4f),
            Limb(new(0.2f, 0.14f, 0), new(0.2f, 0.34f, 0), 0.07f, 0.07f, 6, 1).Colour("#FFD2A8"),
            Ball(0.09f, 0.11f, 0.05f).Move(0.13f, 1.22f, -0.2f).Colour("#FFFFFF"), Ball(0.045f, 0.06f, 0.03f).Move(0.12f, 1.21f, -0.25f).Colour("#2B2140"))
        .Add(
            Lathe(12, (0.02f, 0.26f), (0.34f, 0.26f), (0.42f, 0.46f), (0.44f, 0.66f), (0.42f, 0.86f), (0.34f, 1.06f), (0.3f, 1.04f), (0.02f, 1.02f))
                .Colour("#C8743C", "#FFC88A").Sharp(50),
            Lathe(12, (0.42f, 0.42f), (0.45f, 0.46f), (0.43f, 0.52f)).Colour("#5A5578", "#9A98C0").Gloss(0.7f),
            Lathe(12, (0.43f, 0.8f), (0.45f, 0.86f), (0.42f, 0.88f)).Colour("#5A5578", "#9A98C0").Gloss(0.7f),
            Ball(0.26f, 0.2f, 0.25f).Move(0, 1.16f, 0).Colour("#FFD2A8"),
            Lathe(12, (0.3f, 1.27f), (0.3f, 1.31f), (0.02f, 1.38f)).Colour("#C8743C", "#FFC88A")).Bake());

    /// <summary>A paper lantern that somebody has let go.</summary>
    public static readonly Model SkyLantern = new("SkyLantern", () => Thing().Add(SnowTown.Lantern(1.15f, "#FF8A2E", "#FFF0A0")).Bake());

    /// <summary>A platform over the road's edge from which the bow is shot.</summary>
    public static readonly Model BowTower = new("BowTower", () => Thing()
        .Both(
            Box(0.4f, 5.2f, 0.4f, 0.06f).Move(4.9f, 2.6f, 0).Colour("#6E4640", "#C98C5A"),
            Box(1.7f, 0.2f, 1.7f, 0.05f).Move(4.9f, 5.2f, 0).Colour("#8A5A48", "#E8B884"),
            Lathe(10, (1.3f, 6.9f), (0.7f, 7.6f), (0.05f, 8.4f)).Move(4.9f, 0, 0).Colour("#B8182E", "#FF5C4E"),
            Limb(new(4.2f, 5.2f, 0.6f), new(4.2f, 7, 0.6f), 0.07f, 0.07f, 6, 1).Colour("#6E4640"),
            Limb(new(5.6f, 5.2f, 0.6f), new(5.6f, 7, 0.6f), 0.07f, 0.07f, 6, 1).Colour("#6E4640"))
        .Add(Box(9.6f, 0.5f, 0.16f, 0.06f).Move(0, 6.3f, 0).Colour("#FFB82E", "#FFE27A")).Bake());

    /// <summary>What parts two lanes in a place.</summary>
    public static Model WallOf(string style) => style == "Forest" ? TentWall : Fence;

    public static Model GorgeOf(string style) => Array.Find(Gorges, model => model.Name.EndsWith(style, StringComparison.Ordinal)) ?? Gorges[0];

    public static Model HillOf(string style) => Array.Find(Hills, model => model.Name.EndsWith(style, StringComparison.Ordinal)) ?? Hills[0];

    private static ModelData FlatWagon()
    {
        const int planks = 14;
        const float half = planks / 2f;
        var s = Thing().Add(
            Box(1.7f, 0.16f, planks - 0.2f, 0.05f).Move(0, 0.62f, 0).Colour("#6E4640", "#A8623A"),
            Block(1.24f, 0.04f, planks - 0.16f).Move(0, 0.88f, 0).Colour("#D08A1E").Gloss(0.5f),
            Box(2.04f, 0.5f, 0.1f, 0.04f).Move(0, 0.62f, -half).Colour("#12806E", "#2FBF9E"));
        for (var i = 0; i < planks; i++)
            s.Add(Box(2.0f, 0.14f, 0.96f, 0.04f).Move(0, 0.78f, i + 0.5f - half)
                .Colour(i % 2 == 0 ? "#8A4E30" : "#9A5C38", i % 2 == 0 ? "#A06A44" : "#B47C52"));
        for (var i = 0; i < planks / 2; i++)
            s.Add(Block(1.04f, 0.04f, 1.94f).Move(0, 0.89f, (2 * i) + 1 - half).Colour(i % 2 == 0 ? "#0E6A60" : "#12776C"));
        for (var i = -1; i <= 1; i++)
            s.Add(Block(0.5f, 0.42f, 0.02f).Move(i * 0.62f, 0.62f, -half - 0.06f).Colour("#12806E", "#2FBF9E")
                .BackDecal(Signs.Arrows, i * 0.62f, 0.62f, 0.5f, 0.42f));
        for (var i = 0; i < 4; i++)
        {
            var z = (i - 1.5f) * 3.6f;
            s.Both(
                Lathe(14, (0.02f, -0.07f), (0.40f, -0.07f), (0.42f, 0), (0.40f, 0.07f), (0.02f, 0.07f)).Turn(0, 0, 90).Move(0.92f, 0.42f, z)
                    .Colour("#5A2E2E", "#A8623A").Sharp(50),
                Ball(0.12f, 4).Move(1.0f, 0.42f, z).Colour("#FFC23D").Gloss(0.8f));
        }

        s.Both(
            Ball(0.12f, 4).Move(0.92f, 0.95f, 0.1f - half).Colour("#FFB82E", "#FFF0A0").Glow(0.5f),
            Ball(0.12f, 4).Move(0.92f, 0.95f, half - 0.1f).Colour("#FFB82E", "#FFF0A0").Glow(0.5f));
        return s.Bake();
    }

    private static ModelData Gorge(Vector3 rim, Vector3 wall, Vector3 depth) => Ground().Add(
        Relief(7.7f, 1, 14, 12, static (_, _) => 0.1f).Colour(p =>
        {
            var aside = MathF.Abs(p.X) / 3.85f;
            return Vector3.Lerp(Vector3.Lerp(depth, wall, Smooth(0.5f, 0.86f, aside)), rim, Smooth(0.86f, 0.99f, aside));
        }).Unshaded()).Bake();

    /// <summary>In stripes across, each painted with the same cell, however long the hill is drawn.</summary>
    private static Sculpt Hill(Cell paint)
    {
        const int stripes = 10;
        const float wide = 9, deep = 1f / stripes;
        var hill = new Sculpt { Sheet = HillPaint.Sheet, Outline = 0.014f };
        for (var i = 0; i < stripes; i++)
        {
            float from = i * deep, middle = from + (deep / 2) - 0.5f;
            hill.Add(Relief(wide, deep, 8, 1, (x, z) => (RiseAt(from + ((z + 1) / 2 * deep)) * Math.Clamp((1 - MathF.Abs(x)) * 8, 0, 1)) + 0.01f)
                .Project((p, _) => paint.At(0.5f + (p.X / wide), 0.5f - (p.Z / deep))).Move(0, 0, middle));
        }

        return hill;
    }

    /// <summary>In the valley the road leads over the sleeper, between two rows of his spines.</summary>
    private static ModelData DragonBack()
    {
        const int spines = 9;
        var back = Hill(HillPaint.DragonScales);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var i = 0; i < spines; i++)
            {
                var share = (i + 0.5f) / spines;
                back.Add(Lathe(6, (0.34f, 0), (0.2f, 0.22f), (0.02f, 0.48f)).Scale(1, 1, 0.05f)
                    .Move(side * 4.1f, RiseAt(share) - 0.08f, share - 0.5f).Colour("#E2857A", "#FFC8A8"));
            }

        return back.Bake();
    }

    /// <summary>Height at a share of the way over a hill that is a metre high.</summary>
    private static float RiseAt(float share) => share < HillTop ? share / HillTop : (1 - share) / (1 - HillTop);
}
