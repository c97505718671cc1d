using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Things;

/// <summary>The boxes of the adoption corner, open for pets to look out of. The closed one never shows who is in it: only two eyes.</summary>
public static class PetBoxes
{
    public static readonly Model Gold = new("PetBox_Gold", static () => GoldBox().Bake());

    public static readonly Model Diamond = new("PetBox_Diamond", static () => DiamondBox().Bake());

    public static readonly Model GoldClosed = new("PetBox_GoldClosed", static () => Close(GoldBox(), "#C8804C", "#FFCC94", "#E8503E", "#FF9A88"));

    public static readonly Model DiamondClosed = new("PetBox_DiamondClosed", static () => Close(DiamondBox(), "#7A4AD8", "#C8A4FF", "#FFB52E", "#FFE88A"));

    private static Sculpt GoldBox() => Box("#B87040", "#F0B878", "#E8503E");

    private static Sculpt DiamondBox() => Box("#6A3FC0", "#B088F4", "#FFC23D");

    private static ModelData Close(Sculpt box, string low, string high, string ribbonLow, string ribbonHigh) => box.Add(
        Shape.Box(1.44f, 0.04f, 0.96f, 0.01f).Move(0, 0.34f, 0).Colour("#1E0F40"),
        Shape.Box(1.36f, 0.5f, 0.04f, 0.01f).Move(0, 0.55f, -0.42f).Colour("#1E0F40"),
        Ball(0.085f, 0.10f, 0.05f).Move(-0.15f, 0.64f, 0.36f).Colour("#FFF6B0").Glow(),
        Ball(0.085f, 0.10f, 0.05f).Move(0.15f, 0.64f, 0.36f).Colour("#FFF6B0").Glow(),
        Ball(0.034f, 0.052f, 0.03f).Move(-0.14f, 0.64f, 0.41f).Colour("#2A1650"), Ball(0.034f, 0.052f, 0.03f).Move(0.16f, 0.64f, 0.41f).Colour("#2A1650"),
        OnHinge(Shape.Box(1.64f, 0.14f, 1.18f, 0.05f, 2)).Colour(low, high).Gloss(0.5f),
        OnHinge(Shape.Box(0.26f, 0.16f, 1.2f, 0.04f, 2)).Colour(ribbonLow, ribbonHigh).Gloss(0.8f)).Bake();

    /// <summary>Lifted a little at the front.</summary>
    private static Shape OnHinge(Shape part) => part.Move(0, 0.07f, 0.59f).Turn(-20, 0, 0).Move(0, 0.54f, -0.59f);

    private static Sculpt Box(string low, string high, string ribbon)
    {
        var box = Pickups.Thing().Add(Puff(0.05f, 0.3f, [.. Pickups.HeartLine(0.16f)]).Move(0, 0.24f, 0.56f).Colour("#F0264F", "#FF9AA8").Gloss(0.9f));
        foreach (var side in new[] { -1, 1 })
            box.Add(
                Shape.Box(1.5f, 0.5f, 0.08f, 0.03f, 2).Move(0, 0.25f, 0.5f * side).Colour(low, high).Gloss(0.3f),
                Shape.Box(0.08f, 0.5f, 1.0f, 0.03f, 2).Move(0.71f * side, 0.25f, 0).Colour(low, high).Gloss(0.3f),
                Shape.Box(1.56f, 0.10f, 0.12f, 0.04f, 2).Move(0, 0.5f, 0.5f * side).Colour(ribbon).Gloss(0.8f),
                Shape.Box(0.12f, 0.10f, 1.1f, 0.04f, 2).Move(0.73f * side, 0.5f, 0).Colour(ribbon).Gloss(0.8f));
        return box;
    }
}
