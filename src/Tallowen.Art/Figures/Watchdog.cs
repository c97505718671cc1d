/*
 * Builds the one model of the patrolling dog on the skeleton that Pets supplies. Shapes on the
 * middle line go in through Add, the paired parts of the face through Both, and Pets.Legs
 * completes the sculpt before it is baked. The bone names given to On must therefore be those of
 * Pets.Bones.
 */
using Tallowen.Engine.Art;
using static Tallowen.Art.Figures.Person;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Figures;

/// <summary>巡场的大黄: walks up and down before the stage and takes it very seriously. He has the bones of a pet.</summary>
public static class Watchdog
{
    public static readonly Model Model = new("PatrolDog", () =>
    {
        const string low = "#C8782A", high = "#FFC25E", cream = "#FFF3DC", red = "#D8263E";
        // The print covers a square of 0.19 round z = -0.05, y = 0.29. Normals with less than 0.3
        // in x get nothing, which keeps it off back, belly and ends. The sign of the normal
        // reverses the horizontal direction: z = 0.045 reads the picture at 1 on one side and at 0
        // on the other, as otherwise one side would show it back to front.
        var s = new Sculpt(Pets.Bones) { Sheet = Signs.Sheet, Outline = 0.009f }.Add(
            Ball(0.125f, 0.12f, 0.25f, 2.3f, 7).Move(0, 0.28f, -0.03f).Colour(low, high).On("body", "chest", Pets.Bones["chest"], Vector3.UnitZ, 0.08f),

            // His cloth says on both sides what he does.
            Ball(0.14f, 0.138f, 0.135f, 3, 8).Move(0, 0.285f, -0.05f).Colour(red, "#FF6A5C")
                .Project(static (p, n) => MathF.Abs(n.X) < 0.3f
                    ? default
                    : Signs.Patrol.At(0.5f + (MathF.Sign(n.X) * (p.Z + 0.05f) / 0.19f), 0.5f - ((p.Y - 0.29f) / 0.19f))).On("body"),
            Lathe(16, (0.10f, -0.02f), (0.135f, -0.018f), (0.135f, 0.018f), (0.10f, 0.02f)).Turn(35).Move(0, 0.36f, 0.13f).Colour(red).On("chest"),
            Ball(0.036f, 5).Move(0, 0.30f, 0.25f).Colour("#FFC23D", "#FFF0A0").Gloss(1).On("chest"),
            Ball(0.165f, 0.15f, 0.155f, 2.4f, 8).Move(0, 0.49f, 0.19f).Colour(low, high).On("head"),
            Ball(0.08f, 0.062f, 0.095f, 2.4f, 6).Move(0, 0.435f, 0.35f).Colour(cream, "#FFFFFF").On("head"),
            Ball(0.038f, 0.03f, 0.028f, 2.3f, 4).Move(0, 0.475f, 0.435f).Colour("#2B1B2E").Gloss(1).On("head"),
            Tube([V(0, 0.34f, -0.24f), V(0, 0.48f, -0.33f), V(0, 0.58f, -0.26f), V(0, 0.53f, -0.18f)], static t => new(0.055f - (0.018f * t)), 9, 9)
                .Colour(high, cream).On("tailA"));
        // The brows start lower near the nose, 0.578 against 0.605, which gives him his stern
        // look.
        s.Both(
            Ball(0.036f, 0.044f, 0.02f, 2.2f, 5).Move(0.072f, 0.525f, 0.325f).Colour("#2B1B2E").Gloss(1).On("head"),
            Ball(0.012f, 3).Move(0.08f, 0.545f, 0.345f).Colour("#FFFFFF").Glow().On("head"),
            Limb(V(0.035f, 0.578f, 0.33f), V(0.12f, 0.605f, 0.30f), 0.013f, 0.016f, 6, 1).Colour("#6A2E1E").On("head"),
            Ball(0.035f, 0.10f, 0.07f, 2.4f, 5).Turn(0, 0, 16).Move(0.165f, 0.50f, 0.17f).Colour("#8E4A1E", low).On("earR"));
        return Pets.Legs(s, low, high, cream).Bake();
    });
}
