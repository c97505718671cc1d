/*
 * Builds the stage props: two gates that differ only in colours and title, and a wall of crates.
 * Gate makes each side from a pillar and a curtain of two sheets, one facing each way, then spans
 * the road with valance, beam and sign. Signs.Sheet holds the pictures, so a cell passed in must
 * come from there.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Game.Art;

/// <summary>What belongs to the theatre itself: gates over the road, the wall of the bow episodes.</summary>
public static class Stagecraft
{
    /// <summary>Curtains that open over the road where one place ends and the next begins.</summary>
    public static readonly Model Portal = new("Portal", () => Gate("#8E1230", "#E8364F", Signs.NextScene));

    /// <summary>The end of an episode.</summary>
    public static readonly Model Goal = new("Goal", () => Gate("#1F6A4E", "#57C88A", Signs.TheEnd));

    /// <summary>Stands behind the archer of the bow episodes: a wall of crates and drafts, 8 m wide, 1.1 m high.</summary>
    public static readonly Model Rampart = new("Rampart", () =>
    {
        var s = Thing();
        // Centres run from -3.4 to 3.4, and with half a crate at each end that makes about 8 m.
        // The turn goes from -4 to 1 degrees, since 37 % 9 is 1, just enough to look stacked by
        // hand.
        for (var i = 0; i < 6; i++)
            s.Add(Box(1.30f, 1.0f, 0.9f, 0.06f).Turn(0, (i * 37 % 9) - 4).Move((i - 2.5f) * 1.36f, 0.5f, 0)
                .Cover(i % 2 == 0 ? Signs.Crate : Signs.Bomb, 1.4f));
        // The undersides lie at 1.15 - 0.22 = 0.93, a little inside the crates, so no gap shows.
        for (var i = 0; i < 5; i++) s.Add(Ball(0.42f, 0.22f, 0.30f, 2.6f, 4).Turn(0, i * 31).Move((i - 2) * 1.5f, 1.15f, 0).Colour("#C8A46E", "#F2DCA8"));
        return s.Bake();
    });

    private static Vector3 V(float x, float y, float z) => new(x, y, z);

    private static Sculpt Thing() => new() { Sheet = Signs.Sheet, Outline = 0.014f };

    private static ModelData Gate(string low, string high, Cell title)
    {
        var s = new Sculpt { Sheet = Signs.Sheet, Reach = 0.6f };
        foreach (var x in new[] { -1, 1 })
        {
            s.Add(
                Lathe(11, (0.55f, 0), (0.50f, 0.4f), (0.34f, 0.5f), (0.30f, 7.6f), (0.46f, 7.9f)).Move(x * 6.25f, 0, 0).Colour("#A8621E", "#FFE27A"),
                Ball(0.44f, 0.44f, 0.44f, 2.1f, 5).Move(x * 6.25f, 8.2f, 0).Colour("#FFB82E", "#FFF0A0").Glow(0.4f));
            // gathered curtain, tied back
            s.Add(Relief(2.2f, 7.4f, 9, 9, (u, v) => 0.16f * MathF.Sin(u * 14)).Map(p =>
            {
                var up = 0.5f - (p.Z / 7.4f);
                // Narrowest at 0.36 of the height, where 0.38 of the width is left; that is Y 0.2
                // + 0.36 * 7.4 = 2.86, the height of the tie. Move one and the other must follow.
                var gather = 1 - (0.62f * MathF.Exp(-MathF.Pow((up - 0.36f) / 0.16f, 2)));
                // The outer edge stays at 6.1 whatever the gather, by the pillar; only the inner
                // edge moves, from 3.9 to about 5.26 at the tie.
                return V((x * 5.0f) + (((p.X * gather) + ((1 - gather) * x * 1.1f))), 0.2f + (up * 7.4f), p.Y - 0.1f);
            }).Colour(low, high), Block(0.9f, 0.18f, 0.5f).Move(x * 5.75f, 2.86f, -0.1f).Colour("#FFC23D"));
            // The same curtain for those who look from behind: height and depth are both flipped,
            // which turns the sheet round without mirroring it. Its folds follow the front ones
            // 0.06 behind, so the gather must stay equal in both.
            s.Add(Relief(2.2f, 7.4f, 9, 9, (u, v) => -0.16f * MathF.Sin(u * 14)).Map(p =>
            {
                var up = 0.5f + (p.Z / 7.4f);
                var gather = 1 - (0.62f * MathF.Exp(-MathF.Pow((up - 0.36f) / 0.16f, 2)));
                return V((x * 5.0f) + (((p.X * gather) + ((1 - gather) * x * 1.1f))), 0.2f + (up * 7.4f), -p.Y - 0.16f);
            }).Colour(low, high));
        }

        // valance and title
        for (var i = 0; i < 10; i++)
            s.Add(
                Ball(0.64f, 0.52f, 0.16f, 2.3f, 5).Move((i - 4.5f) * 1.2f, 7.45f, -0.14f).Colour(low, high),
                Block(0.06f, 0.3f, 0.06f).Move((i - 4.5f) * 1.2f, 6.84f, -0.14f).Colour("#FFC23D"));
        // The title hangs on both faces, 0.02 before the board, whose half depth is 0.15; flush
        // with it, the two would flicker.
        s.Add(
            Block(13.1f, 0.5f, 0.6f, 0.08f).Move(0, 7.85f, 0).Colour("#C8861E", "#FFE27A"),
            Block(5.2f, 1.5f, 0.3f, 0.08f).Move(0, 8.8f, 0).Colour("#3B2463", "#6A4AB0"),
            Panel(4.9f, 1.25f, title).Turn(0, 180).Move(0, 8.17f, -0.17f).Colour("#4A2E86"),
            Panel(4.9f, 1.25f, title).Move(0, 8.17f, 0.17f).Colour("#4A2E86"));
        for (var i = 0; i < 12; i++) s.Add(Ball(0.12f, 3).Move((i - 5.5f) * 0.46f, 9.62f, -0.05f).Colour(i % 2 == 0 ? "#FFF3A8" : "#FF9CD0").Glow());
        return s.Bake();
    }
}
