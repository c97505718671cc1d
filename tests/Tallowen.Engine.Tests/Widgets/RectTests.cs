/*
 * Checks where widgets lie: by their Place, after writes to their Rect, after a move to another
 * canvas, and when rows, columns and grids arrange them. Areas are given as left, bottom, width
 * and height in screen coordinates, with y growing upwards. Writes to a Rect are read back without
 * a frame between, whereas the arrangers are given a frame after a change.
 */
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Widgets;

public sealed class RectTests
{
    /// <summary>
    /// The outer panel spans 100 to 500 across and 100 to 400 up. Fill takes left, bottom, right
    /// and top insets: 100 + 10, 100 + 20, 400 - 10 - 30 and 300 - 20 - 40 give the first area.
    /// At(0, 1) hangs from the upper left corner, so its bottom is 400 - 20 - 40 = 340. For Right a
    /// positive x leads inwards: 500 - 5 - 50 = 445. Around leaves the area as it was.
    /// </summary>
    public static TheoryData<Place, Area> Places => new()
    {
        { Place.Fill(10, 20, 30, 40), new Area(110, 120, 360, 240) },
        { Place.At(0, 1, x: 40, y: -20, width: 300, height: 40), new Area(140, 340, 300, 40) },
        { Place.Top(90), new Area(100, 310, 400, 90) },
        { Place.Right(50, x: 5), new Area(445, 100, 50, 300) },
        { Place.Center(200, 100), new Area(200, 200, 200, 100) },
        { Place.Center(200, 100).Around(0, 0), new Area(200, 200, 200, 100) },
    };

    [Theory]
    [MemberData(nameof(Places))]
    public void A_widget_lies_where_its_place_says(Place place, Area expected)
    {
        using var screen = new HeadlessScreen(new Panel("Outer")
        {
            Place = Place.At(0, 0, 100, 100, 400, 300), Children = [new Panel("Inner") { Place = place }],
        });
        Assert.Equal(expected, screen.Find<Rect>("Inner").Area);
    }

    [Fact]
    public void Every_write_counts_at_once_also_for_what_lies_below()
    {
        using var screen = new HeadlessScreen(new Panel("Outer")
        {
            Place = Place.At(0, 0, 0, 0, 400, 300), Children = [new Panel("Inner") { Place = Place.Fill() }],
        });
        var (outer, inner) = (screen.Find<Rect>("Outer"), screen.Find<Rect>("Inner"));

        outer.OffsetMax = new Vector2(200, 100);
        Assert.Equal(new Area(0, 0, 200, 100), inner.Area);
        // Scaling goes out from the lower left corner here, so the 200 by 100 area doubles and its
        // origin stays.
        outer.LocalScale = new Vector3(2, 2, 1);
        Assert.Equal(new Area(0, 0, 400, 200), inner.Area);
        outer.Owner.WorldPosition = new Vector3(50, 60, 0);
        Assert.Equal(new Vector2(50, 60), outer.AnchoredPosition);
        // Corner 1 is the upper left: 60 plus the scaled height of 200.
        Assert.Equal(new Vector3(50, 260, 0), inner.Corners[1]);
    }

    [Fact]
    public void A_widget_lent_to_another_canvas_stays_in_its_place()
    {
        using var screen = new HeadlessScreen(new Panel("Outer")
        {
            Place = Place.Right(500), Children = [new Panel("Lent") { Place = Place.At(0, 1, 7, -9, 60, 50) }],
        });
        var other = screen.Add(new SceneObject("Other") { Components = [new Canvas { depth = 5 }] });
        var lent = screen.Find<Rect>("Lent");
        var before = lent.Area;
        // The new parent has other bounds, so the offsets must be worked out anew for the area to
        // stay the same.
        lent.Owner.SetParent(other, keepWorldPose: true);
        Assert.Equal(before, lent.Area);
    }

    [Fact]
    public void Rows_columns_and_grids_place_what_is_visible()
    {
        static Panel Box(string name) => new(name) { Place = Place.Center(100, 50) };
        using var screen = new HeadlessScreen(
            new Row("Row") { Place = Place.At(0, 0, 0, 0, 1000, 100), Spacing = 10, Children = [Box("A"), Box("B"), Box("C")] },
            new Column("Column") { Place = Place.At(0, 1, 0, 0, 300, 10), Spacing = 5, Hugs = true, Padding = 20, Children = [Box("D"), Box("E")] },
            new Grid("Grid")
            {
                Place = Place.At(1, 1, 0, 0, 330, 10), CellSize = new Vector2(100, 80),
                Spacing = 10, Hugs = true, Children = [Box("F"), Box("G"), Box("H"), Box("I")],
            });
        // Two boxes and two gaps come before C, 2 * (100 + 10) = 220, and it is centred in the
        // height of 100.
        Assert.Equal(new Area(220, 25, 100, 50), screen.Find<Rect>("C").Area);
        // Two boxes, one gap and the padding at both ends: 50 + 50 + 5 + 2 * 20. E therefore
        // begins at 1080 - 20 - 50 - 5 - 50 = 955.
        Assert.Equal(145, screen.Find<Rect>("Column").Size.Y);
        Assert.Equal(new Area(100, 955, 100, 50), screen.Find<Rect>("E").Area);
        // Three cells and two gaps need 320 of the 330, so the fourth cell opens a second row at
        // 1080 - 80 - 10 - 80 = 910. Two rows and a gap make the height of 170.
        Assert.Equal(new Area(1590, 910, 100, 80), screen.Find<Rect>("I").Area);
        Assert.Equal(170, screen.Find<Rect>("Grid").Size.Y);

        screen.Find<Rect>("B").Owner.Active = false;
        screen.Frames(1);
        Assert.Equal(110, screen.Find<Rect>("C").Area.X);
        screen.Find<Arranger>("Row").Enabled = false;
        // With the Arranger off, C keeps what it is given. The 500 runs from the row's left edge
        // to the middle of C, whose left edge is thus at 450.
        screen.Find<Rect>("C").AnchoredPosition = new Vector2(500, 0);
        screen.Frames(1);
        Assert.Equal(450, screen.Find<Rect>("C").Area.X);
    }
}
