using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>The round stage that heroes and pets stand on in the menus. Its top lies at 0.</summary>
public static class Podium
{
    // Where hero and pet stand: the floor is darker below them.
    private static readonly (Vector2 At, float Reach)[] Feet = [(Vector2.Zero, 0.52f), (new(1, -0.38f), 0.40f)];

    public static readonly Model Round = new("Podium", () => Make(feet: 2).Bake());

    /// <summary>For a hero without a pet.</summary>
    public static readonly Model Solo = new("PodiumSolo", () => Make(feet: 1).Bake());

    /// <summary>For things.</summary>
    public static readonly Model Plain = new("PodiumPlain", () => Make(feet: 0).Bake());

    private static Sculpt Make(int feet)
    {
        // Rings fine enough to carry the shadows.
        (float, float)[] rings = [.. Enumerable.Range(0, 17).Select(ring => (1.48f - (ring * 0.0924f), 0f))];
        var whole = new Sculpt().Add(
            Lathe(56, rings).Colour(p => Floor(p, feet)),
            Lathe(56, (1.46f, -0.05f), (1.56f, -0.05f), (1.60f, -0.01f), (1.57f, 0.035f), (1.50f, 0.035f), (1.46f, 0)).Colour("#FFB52E", "#FFE88A").Gloss(1),
            Lathe(56, (1.2f, -0.42f), (1.50f, -0.40f), (1.53f, -0.05f)).Colour("#6F3FE0", "#A477FF").Gloss(0.6f),
            Lathe(56, (1.2f, -0.62f), (1.86f, -0.62f), (1.92f, -0.56f), (1.92f, -0.46f), (1.84f, -0.40f), (1.2f, -0.40f)).Colour("#8E6BE0", "#C4A8F4")
                .Gloss(0.4f));
        for (var i = 0; i < 20; i++) whole.Add(Ball(0.055f, 4).Move(0, -0.22f, 1.52f).Turn(0, i * 18).Colour(i % 2 == 0 ? "#FFF3A8" : "#FF9CD0").Glow());
        return whole;
    }

    private static Vector3 Floor(Vector3 point, int feet)
    {
        var shade = Feet.Take(feet).Select(foot => Smooth(foot.Reach, foot.Reach / 4, Vector2.Distance(new(point.X, point.Z), foot.At))).DefaultIfEmpty().Max();
        return Vector3.Lerp(Rgb((int)(point.Length() * 4.1f) % 2 == 0 ? "#CBB6E8" : "#BDA4E0"), Rgb("#6B48B0"), shade * 0.8f);
    }
}
