/*
 * Checks how a sliced fill image is cut, when a Bar shows its filled part, and how UIPointProgress
 * shows and blinks its points. Each test builds widgets in a HeadlessScreen, then reads painted
 * vertices, a graphic's Enabled flag or the owners' Active flags. The points test carries its
 * state from step to step, so its order matters.
 */
using Tallowen.Engine.Art;
using Tallowen.Engine.Testing;
using Tallowen.Engine.Widgets.Pages;

namespace Tallowen.Engine.Tests.Widgets;

public sealed class BarAndPointTests
{
    /// <summary>
    /// Caps of 20 split a bar of 200 at 20 and 180. Filled to 0.5 from the left it ends at 100,
    /// inside the middle piece, so two pieces are drawn; 0.95 ends at 190, inside the right cap,
    /// which makes three.
    /// </summary>
    private static readonly Painting Capped = new("Capped", 60, 20, static brush => brush.Box(0, 0, 60, 20, 10, "#FFFFFF")) { Border = new(20, 0, 20, 0) };

    [Theory]
    [InlineData(0.0009f, ImageFill.Left, 0, 0, 0)]
    [InlineData(0.5f, ImageFill.Left, 2, 0, 100)]
    [InlineData(0.5f, ImageFill.Right, 2, 100, 200)]
    [InlineData(0.95f, ImageFill.Left, 3, 0, 190)]
    [InlineData(0.2f, ImageFill.Round, 3, 0, 200)]
    public void A_sliced_bar_is_cut_where_its_fill_ends(float amount, ImageFill fill, int parts, float from, float to)
    {
        using var screen = new HeadlessScreen(new Panel("Bar")
        {
            Place = Place.At(0, 0, 0, 0, 200, 20),
            Components = [new SliceFillImage { Sprite = new Sprite("Capped", new(Capped)) { Border = Capped.Border }, fill = fill, FillAmount = amount }],
        });
        var drawn = screen.Canvas.Get<Canvas>()!.Paint().Vertices.ToArray();
        Assert.Equal(parts, drawn.Length / 4);
        // Min and Max throw on an empty array, so the bar that draws nothing stops at the count.
        if (parts > 0) Assert.Equal((from, to), (drawn.Min(corner => corner.Position.X), drawn.Max(corner => corner.Position.X)));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0.001f, false)]
    [InlineData(0.01f, true)]
    public void A_bar_looks_begun_once_something_is_done(float value, bool isBegun)
    {
        using var screen = new HeadlessScreen(new Bar("Bar") { Value = value, Place = Place.Center(200, 20) });
        Assert.Equal(isBegun, screen.Find<PlateGraphic>("Filled").Enabled);
    }

    [Fact]
    public void Points_show_what_is_reached_and_blink_for_the_next()
    {
        Panel[] gray = [.. Enumerable.Range(0, 5).Select(static i => new Panel($"Gray{i}"))];
        // Each light's left inset equals its index, which lets the tip's inset tell later whose
        // place it took.
        using var screen = new HeadlessScreen(
            [.. gray, .. Enumerable.Range(0, 5).Select(static i => new Panel($"Light{i}") { Place = Place.Fill(i) }), new Panel("Tip")]);
        var tip = screen.Find<Rect>("Tip");
        var points = new UIPointProgress
        {
            grayBgPoints = [.. Enumerable.Range(0, 5).Select(i => screen.Find<Rect>($"Gray{i}"))],
            lighPoints = [.. Enumerable.Range(0, 5).Select(i => screen.Find<Rect>($"Light{i}"))], nextTipPoint = tip,
        };
        screen.Canvas.Add(points);
        (points.MaxValue, points.CurrentValue, points.NextValue) = (5, 3, 4);
        // There are five points for a maximum of six; the surplus must not throw.
        points.MaxValue = 6;
        Assert.Equal((5, 3), (points.grayBgPoints.Count(IsShown), points.lighPoints.Count(IsShown)));
        Assert.Equal(("Gray3", 3f), (tip.Owner.Parent!.Name, tip.OffsetMin.X));

        // Two of four evenly spaced samples must show the tip, whichever phase the blinking starts
        // in.
        var seen = new List<bool>();
        for (var i = 0; i < 4; i++)
        {
            screen.Frames(12);
            seen.Add(IsShown(tip));
        }

        Assert.Equal(2, seen.Count(static shown => shown));
        // Reaching NextValue leaves no point to blink for.
        points.CurrentValue = 4;
        screen.Seconds(0.3f);
        Assert.False(IsShown(tip));

        static bool IsShown(Rect point) => point.Owner.Active;
    }
}
