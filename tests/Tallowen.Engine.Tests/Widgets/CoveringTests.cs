/*
 * Checks how a Picture fills places of other proportions than its own by cutting its sides or
 * lower edge, and by adding a second quad below when the place is too narrow. The test reads the
 * painted corners, which run from lower left over upper left and upper right to lower right.
 */
using Tallowen.Engine.Art;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Widgets;

public sealed class CoveringTests
{
    /// <summary>
    /// It paints nothing, since the test needs only its size and focus.
    /// </summary>
    private static readonly Painting Poster = new("Poster", 1600, 900, static _ => { }) { Focus = new(0.5f, 0.9f) };

    // The last figure is the height of the part that keeps its proportions.
    [Theory]
    [InlineData(1600, 900, 0, 1, 900)]
    [InlineData(2100, 900, 0, 1, 900)]
    [InlineData(1200, 900, 0.125f, 0.875f, 900)]
    [InlineData(800, 900, 0.25f, 0.75f, 900)]
    [InlineData(640, 900, 0.25f, 0.75f, 648)]
    [InlineData(400, 900, 0.25f, 0.75f, 405)]
    public void A_picture_covers_any_place_without_cutting_its_focus(float width, float height, float left, float right, float proportioned)
    {
        using var screen = new HeadlessScreen(new Picture("Poster") { Texture = new Texture(Poster), Place = Place.At(0, 0, 0, 0, width, height) });
        var corners = screen.Canvas.Get<Canvas>()!.Paint().Vertices.ToArray();
        Vector2 size = corners[2].Position - corners[0].Position, part = corners[2].Uv - corners[0].Uv;
        Assert.Equal((new Vector2(0, height), new Vector2(width, height)), (corners[1].Position, corners[2].Position));
        Assert.Equal((left, right, proportioned), (corners[0].Uv.X, corners[2].Uv.X, size.Y));
        // Uv.Y grows downwards while positions grow upwards, hence the minus. Equal quotients mean
        // equal scale both ways.
        Assert.Equal(size.X / (part.X * 1600), size.Y / (-part.Y * 900), 4);
        Assert.Equal(0, corners[1].Uv.Y, 4);

        // The ground goes on where the rest ends, down to the lower edge.
        if (corners.Length > 4) Assert.Equal((corners[0], corners[3]), (corners[5], corners[6]));
        Assert.Equal((Vector2.Zero, new Vector2(width, 0)), (corners[^4].Position, corners[^1].Position));
    }
}
