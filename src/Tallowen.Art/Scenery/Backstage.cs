using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>The passage behind the stage of the teahouse, through whose curtain heroes step into their story.</summary>
public static class Backstage
{
    /// <summary>Metres from the place where the hero waits to the curtain.</summary>
    public const float Length = 9;

    public static readonly Model Passage = new("Backstage_Passage", () => Make().Bake());

    /// <summary>Width and height of the glass in the frame, whose lower edge is 0.25 above the floor.</summary>
    public static readonly Vector2 MirrorSize = new(1.2f, 2);

    public static readonly Model MirrorFrame = new("Backstage_Mirror", () =>
    {
        float side = (MirrorSize.X / 2) + 0.06f, top = 0.25f + MirrorSize.Y;
        return Obstacles.Thing().Add(
            Box(MirrorSize.X + 0.1f, MirrorSize.Y + 0.1f, 0.06f, 0.02f).Move(0, 0.25f + (MirrorSize.Y / 2), 0.04f).Colour("#5A2E22"),
            Box(MirrorSize.X + 0.34f, 0.16f, 0.16f, 0.05f).Move(0, top + 0.06f, 0).Colour("#FFB82E", "#FFE27A").Gloss(1),
            Box(MirrorSize.X + 0.34f, 0.16f, 0.16f, 0.05f).Move(0, 0.18f, 0).Colour("#D8862A", "#FFC85E").Gloss(1),
            Ball(0.2f, 0.16f, 0.12f, 2.2f, 4).Move(0, top + 0.2f, 0).Colour("#B8182E", "#FF5C4E").Gloss(0.6f)).Both(
            Box(0.14f, MirrorSize.Y + 0.2f, 0.16f, 0.05f).Move(side, 0.25f + (MirrorSize.Y / 2), 0).Colour("#E89A2E", "#FFE27A").Gloss(1),
            Box(0.12f, 0.12f, 0.8f, 0.04f).Move(side, 0.06f, 0).Colour("#7A3A28", "#A8563A")).Bake();
    });

    private static Sculpt Make()
    {
        const float middle = 1, depth = 16;
        var s = Obstacles.Thing();
        for (var i = -4; i <= 4; i++)
            s.Add(Box(1.16f, 0.2f, depth, 0.03f).Move(i * 1.18f, -0.1f, middle).Colour(i % 2 == 0 ? "#3E2018" : "#48281E", i % 2 == 0 ? "#4A281E" : "#543026"));
        s.Add(
            Box(11, 0.2f, depth, 0).Move(0, 6.2f, middle).Colour("#4A2A3C"),
            Box(5.8f, 1.5f, 0.3f, 0.05f).Move(0, 5.4f, Length).Colour("#B8182E", "#E8404A").Gloss(0.4f),
            Box(5.9f, 0.16f, 0.4f, 0.05f).Move(0, 4.66f, Length - 0.06f).Colour("#FFB82E", "#FFE27A").Gloss(1));

        // Behind the hero, where only the mirror looks.
        s.Add(
            Box(10.8f, 6.2f, 0.2f, 0).Move(0, 3.1f, middle - (depth / 2)).Colour("#5A3358", "#8A5488"),
            Box(10.6f, 1.1f, 0.24f, 0).Move(0, 0.55f, middle - (depth / 2)).Colour("#6E3A28", "#8E5234"));
        for (var i = 0; i < 7; i++) s.Add(Ball(0.46f, 0.40f, 0.12f, 2.4f, 4).Move((i - 3) * 0.86f, 4.5f, Length - 0.12f).Colour("#8E1420", "#FF5C4E"));
        s.Both(
            Box(0.2f, 6.2f, depth, 0).Move(5.3f, 3.1f, middle).Colour("#5A3358", "#8A5488"),
            Box(0.24f, 1.1f, depth, 0).Move(5.2f, 0.55f, middle).Colour("#6E3A28", "#8E5234"),
            Box(2.5f, 6.2f, 0.3f, 0).Move(4.1f, 3.1f, Length).Colour("#5A3358", "#8A5488"),
            Lathe(14, (0.30f, 0), (0.24f, 0.3f), (0.22f, 4.8f), (0.30f, 5)).Move(2.9f, 0, Length - 0.1f).Colour("#B8182E", "#FF5C4E").Gloss(0.5f),
            Tube(
                [new(2.5f, 4.7f, Length - 0.3f), new(2.75f, 3, Length - 0.3f), new(3.0f, 1.7f, Length - 0.3f), new(2.85f, 0.1f, Length - 0.3f)],
                t => new(0.6f - (0.36f * MathF.Sin(t * 2.4f)), 0.2f), 12, 12, 2.2f, 0.3f, Vector3.UnitX).Colour("#8E1420", "#FF5C4E"),
            Limb(new(3.9f, 6.2f, 4), new(3.9f, 4.7f, 4), 0.03f, 0.03f, 5, 1).Colour("#5A2E22"),
            Ball(0.42f, 0.46f, 0.42f, 2.2f).Move(3.9f, 4.3f, 4).Colour("#FF8A2E", "#FFD25E").Glow(0.8f));
        return s;
    }
}
