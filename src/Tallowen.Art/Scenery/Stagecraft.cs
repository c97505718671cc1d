using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>What belongs to the theatre itself: the wall of the bow episodes, the boards.</summary>
public static class Stagecraft
{
    /// <summary>Stands behind the archer of the bow episodes: a wall of crates and drafts, 8 m wide, 1.1 m high.</summary>
    public static readonly Model Rampart = new("Rampart", () =>
    {
        var s = Obstacles.Thing();
        for (var i = 0; i < 6; i++)
            s.Add(Box(1.30f, 1.0f, 0.9f, 0.06f).Turn(0, (i * 37 % 9) - 4).Move((i - 2.5f) * 1.36f, 0.5f, 0)
                .Cover(i % 2 == 0 ? Signs.Crate : Signs.Bomb, 1.4f));
        for (var i = 0; i < 5; i++) s.Add(Ball(0.42f, 0.22f, 0.30f, 2.6f, 4).Turn(0, i * 31).Move((i - 2) * 1.5f, 1.15f, 0).Colour("#C8A46E", "#F2DCA8"));
        return s.Bake();
    });

    /// <summary>The planks of the little theatre where skills are tried, 14 m wide; their top lies at 0.</summary>
    public static readonly Model Boards = new("Boards", () => new Sculpt().Add(
    [
        .. Enumerable.Range(0, 12).Select(i =>
            Block(1.16f, 0.3f, 30).Move((i - 5.5f) * 1.2f, -0.15f, 6).Colour(i % 2 == 0 ? "#8E5238" : "#84482F", i % 2 == 0 ? "#B8744C" : "#A86640")),
    ]).Bake());
}
