/*
 * Tests a scrolling list that creates rows only for what is in view, here 10,000 items of height
 * 100 behind a window of 450. The constructor fills the model and wires content, viewport and
 * binder together. The tests then move the list with ScrollTo, which also runs the frame that
 * brings the rows up to date, and read the visible numbers through Shown.
 */
using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;
using Tallowen.Engine.Binding.Lists;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Binding.Lists;

public sealed class ListDynamicBinderTests : IDisposable
{
    private static readonly Template Cell = new(
        "Test/Row", () => new SceneObject { Components = [new Rect(), new TextGraphic(), new TextBinder { path = "Gold" }] });

    private readonly HeadlessScene scene = new();
    private readonly RunModel model = new();
    private readonly Rect content = new() { Place = Place.Top(0) };
    private readonly Rect viewport = new() { Place = Place.Center(300, 450) };
    private readonly ScrollControl scroll = new();

    public ListDynamicBinderTests()
    {
        scroll.Content = content;
        scroll.Viewport = viewport;
        for (var i = 0; i < 10000; i++) model.Items.Add(new RunModel { Gold = i });
        var list = new SceneObject("List")
        {
            Components = [viewport, scroll, new ListDynamicBinder { path = "Items", itemTemplate = Cell, itemSize = 100 }],
            Children = [new("Content") { Components = [content] }],
        };
        scene.Add(new SceneObject("Screen") { Components = [new Canvas(), new DataContext { Source = model }], Children = [list] });
    }

    /// <summary>
    /// Reused rows stand in no particular child order, so the numbers are parsed and sorted; sorted
    /// as text, 10 would come before 2.
    /// </summary>
    private string Shown => string.Join(' ', content.Owner.Children.Where(row => row.Active).Select(row => int.Parse(row.Get<TextGraphic>()!.Text!)).Order());

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Only_rows_in_view_exist_and_are_used_again()
    {
        Assert.Equal("0 1 2 3 4", Shown);
        Assert.Equal(1000000, content.Size.Y);

        // The window covers 251 to 701: row 2 still shows its lower part and row 7 its first unit.
        // That makes six rows, one more than at the top.
        ScrollTo(251);
        Assert.Equal("2 3 4 5 6 7", Shown);
        var third = content.Owner.Children.Single(row => row.Get<TextGraphic>()!.Text == "3").Get<Rect>()!;
        // Content grows downwards from its top edge, so row 3 begins at -3 * 100.
        Assert.Equal((-300, 100), (third.OffsetMax.Y, third.Size.Y));

        ScrollTo(50000);
        ScrollTo(999550);
        Assert.Equal("9995 9996 9997 9998 9999", Shown);
        Assert.True(content.Owner.Children.Count <= 7);
    }

    [Fact]
    public void A_change_of_the_list_shows_at_once()
    {
        ScrollTo(999550);
        // Two rows make 200, less than the window, so the old position far down no longer exists.
        // The frames give the scroll time to come back to the top.
        model.Items.RemoveRange(2, 9998);
        scene.Frames(30);
        Assert.Equal("0 1", Shown);
        model.Items.Clear();
        Assert.Equal("", Shown);
        Assert.Equal(0, content.Size.Y);
    }

    [Fact]
    public void Scrolling_costs_no_memory()
    {
        void Scroll()
        {
            for (var i = 0; i < 20; i++) ScrollTo(i * 130);
        }

        Scroll();
        // The first run starts at the top, the second at 2470, where the measured run starts too;
        // the long jump back has thus been made once before it counts.
        Scroll();
        Assert.Equal(0, Allocations.During(Scroll));
    }

    /// <summary>
    /// Takes a distance from the top in units, while the control counts from 1 at the top to 0 at
    /// the bottom. The content must be taller than the viewport, or the divisor is zero or
    /// negative. At full length a float step just below 1 is about 0.06 units, fine enough for the
    /// one-unit margin at 251.
    /// </summary>
    private void ScrollTo(float position)
    {
        scroll.NormalizedPosition = new Vector2(0, 1 - (position / (content.Size.Y - viewport.Size.Y)));
        scene.Frames(1);
    }
}
