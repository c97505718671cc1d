using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>Stage gates over the whole road: the goal of an episode, and the curtain between two places.</summary>
public static class Gates
{
    public static readonly Model Finish = new("Gate_Finish", () => Gate("#B8182E", "#FF5C4E", "#8E1420", Signs.Finish));

    public static readonly Model NextAct = new("Gate_NextAct", () => Gate("#4A2FA8", "#9A78FF", "#2E1A70", Signs.NextAct));

    /// <summary>Two pillars, a beam with a board, and a curtain drawn aside. Nothing hangs lower than 6.5 m.</summary>
    private static ModelData Gate(string low, string high, string fold, Cell board)
    {
        var s = Obstacles.Thing();
        s.Both(
            Box(0.9f, 0.5f, 0.9f, 0.08f).Move(5.0f, 0.25f, 0).Colour("#8A7A9A", "#E0D8F0"),
            Lathe(14, (0.30f, 0.4f), (0.34f, 0.6f), (0.27f, 0.8f), (0.25f, 7.4f), (0.36f, 7.6f), (0.3f, 7.9f)).Move(5.0f, 0, 0).Colour(low, high).Gloss(0.5f),
            Lathe(14, (0.29f, 1.2f), (0.33f, 1.3f), (0.29f, 1.4f)).Move(5.0f, 0, 0).Colour("#FFB82E", "#FFE27A").Gloss(1),
            Lathe(14, (0.28f, 5.6f), (0.32f, 5.7f), (0.28f, 5.8f)).Move(5.0f, 0, 0).Colour("#FFB82E", "#FFE27A").Gloss(1),

            // The curtain, gathered beside the pillar.
            Tube(
                [new(5.7f, 7.4f, 0.2f), new(5.95f, 4.4f, 0.2f), new(5.5f, 2.6f, 0.2f), new(5.75f, 0.3f, 0.2f)],
                t => new(0.62f - (0.34f * MathF.Sin(t * 2.4f)), 0.2f), 12, 12, 2.2f, 0.3f, Vector3.UnitX).Colour(fold, high),
            Ball(0.34f, 0.12f, 0.30f).Move(5.55f, 2.6f, 0.16f).Colour("#FFB82E", "#FFE27A").Gloss(0.9f),
            Ball(0.34f, 0.40f, 0.34f, 2.2f).Move(4.2f, 7.05f, -0.1f).Colour("#FF8A2E", "#FFD25E").Glow(0.7f),
            Limb(new(4.2f, 7.9f, 0), new(4.2f, 7.4f, -0.1f), 0.03f, 0.03f, 5, 1).Colour("#5A2E22"));
        s.Add(
            Box(11.4f, 0.42f, 0.5f, 0.1f).Move(0, 7.95f, 0).Colour(low, high).Gloss(0.5f),
            Box(4.6f, 1.5f, 0.24f, 0.1f).Move(0, 8.5f, -0.2f).Colour(low, high).BackDecal(board, 0, 8.5f, 4.2f, 1.4f).Gloss(0.4f));
        for (var i = 0; i < 7; i++) s.Add(Ball(0.72f, 0.46f, 0.1f, 2.4f, 4).Move((i - 3) * 1.3f, 7.55f, 0.1f).Colour(fold, high));
        return s.Bake();
    }
}
