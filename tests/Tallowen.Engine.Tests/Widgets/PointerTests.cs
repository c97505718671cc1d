/*
 * Checks who receives a click, drag or key: the order of widgets lying on one another, disabled
 * and gated input, lists, models behind the widgets, the guard against hasty clicks, and steering
 * by keys. Most tests name their buttons and let each write its name into the shared list, which
 * then shows both who was reached and in what order. Tap aims at a point of the 1920 by 1080
 * screen, Click at a widget by name, and Click throws if something covers it.
 */
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Widgets;

public sealed class PointerTests
{
    private readonly List<string> heard = [];

    [Fact]
    public void A_click_on_a_covered_button_says_what_covers_it()
    {
        using var screen = new HeadlessScreen(Button("Buy"));
        screen.Click("Buy");
        screen.Show(new Panel("Box") { Skin = Skin.Paper, Place = Place.Center(400, 300), TakesPointer = true });
        var covered = Assert.Throws<InvalidOperationException>(() => screen.Click("Buy"));
        Assert.Contains("Box", covered.Message);
        Assert.Equal(["Buy"], heard);
    }

    [Fact]
    public void Order_follows_canvas_depth_then_sorting_then_the_tree()
    {
        // Both buttons lie in the same place, so the tap at the middle reaches whichever is on
        // top: first the later one in the tree, then the one with higher Sorting, at last the one
        // on the deeper-numbered canvas.
        using var screen = new HeadlessScreen(Button("First"), Button("Second"));
        screen.Tap(960, 540);
        screen.Seconds(0.3f);
        Scene.Named("First")!.Sorting = 1;
        screen.Tap(960, 540);
        screen.Seconds(0.3f);
        var above = screen.Add(new SceneObject("Above") { Components = [new Canvas { depth = 1 }] });
        above.Hang(Button("Third").Build());
        screen.Tap(960, 540);
        Assert.Equal(["Second", "First", "Third"], heard);
    }

    [Fact]
    public void What_is_off_is_deaf_but_covers()
    {
        using var screen = new HeadlessScreen(Button("Below"), new Panel("Group") { Children = [Button("Above")] });
        var group = Scene.Named("Group")!.Add(new Group { Interactable = false });
        // Above swallows the tap although its group is off; were it let through, "Below" would be
        // heard.
        screen.Tap(960, 540);
        group.Interactable = true;
        screen.Find<ButtonControl>("Above").Interactable = false;
        screen.Tap(960, 540);
        Assert.Empty(heard);
    }

    [Fact]
    public void Nothing_is_heard_behind_a_closed_gate()
    {
        using var screen = new HeadlessScreen(Button("Buy"));
        var gate = screen.Find<PointerInput>("Canvas");
        gate.Enabled = false;
        // This tap is lost and not kept for later, since opening the gate yields a single "Buy".
        screen.Tap(960, 540);
        Assert.Empty(heard);
        gate.Enabled = true;
        screen.Tap(960, 540);
        Assert.Equal(["Buy"], heard);
    }

    [Fact]
    public void A_drag_over_a_button_moves_its_list_and_clicks_nothing()
    {
        using var screen = new HeadlessScreen(new ScrollView("List")
        {
            Place = Place.Center(400, 300), Length = 3000, Children = [Button("Row", Place.Top(300))],
        });
        var scroll = screen.Find<ScrollControl>("List");
        Assert.Equal(1, scroll.NormalizedPosition.Y);
        // The list can scroll 3000 - 300 = 2700, so 200 upwards takes it from 1 to about 0.93. The
        // velocity left at release lets it glide on, which is why the range below is wide.
        screen.Drag(new Vector2(960, 450), new Vector2(960, 650));
        Assert.Empty(heard);
        Assert.InRange(scroll.NormalizedPosition.Y, 0.5f, 0.95f);
        Assert.True(scroll.Velocity.Y > 0);

        screen.Seconds(6);
        Assert.Equal(Vector2.Zero, scroll.Velocity);
        // Three drags down of 300 go back to the top and may pull past it; the wait lets the list
        // settle at exactly its end.
        screen.Drag(new Vector2(960, 450), new Vector2(960, 150));
        screen.Drag(new Vector2(960, 450), new Vector2(960, 150));
        screen.Drag(new Vector2(960, 450), new Vector2(960, 150));
        screen.Seconds(3);
        Assert.Equal(1, scroll.NormalizedPosition.Y, 3);
    }

    [Fact]
    public void What_a_click_has_asked_for_is_seen_before_the_next_one_counts()
    {
        // Holds the answers to clicks until the test runs them, as a slow reply would.
        var asked = new Queue<Action>();
        using var screen = new HeadlessScreen(
            Button("Tap"), new Button("Buy")
            {
                Caption = "Buy", Place = Place.Top(100), Clicked = () => asked.Enqueue(ClickGuard.Instance.Follow(() => heard.Add("Bought"))),
            });
        // Both clicks on "Tap" count, but after the first on "Buy" its answer is still owed, so
        // neither the second nor the one three seconds later asks again.
        screen.Click("Tap", "Tap", "Buy", "Buy");
        screen.Seconds(3);
        screen.Click("Buy");
        Assert.Single(asked);
        asked.Dequeue()();

        // Something else lies there now.
        screen.Show(Button("GiveBack", Place.Top(100)));
        // "GiveBack" has just appeared where "Buy" was and ignores the click, while "Tap", which
        // was there before, hears its own at once. A quarter of a second later "GiveBack" counts
        // too.
        screen.Click("GiveBack", "Tap");
        Assert.Equal(["Tap", "Tap", "Bought", "Tap"], heard);
        screen.Seconds(0.25f);
        screen.Click("GiveBack");
        // After Startle even a button long in view misses the next click, so "GiveBack" stays the
        // last name heard.
        ClickGuard.Instance.Startle();
        screen.Click("Tap");
        Assert.Equal("GiveBack", heard[^1]);
    }

    [Fact]
    public void Beside_all_widgets_the_cameras_models_are_clicked()
    {
        using var screen = new HeadlessScreen(new Panel("Wall") { Skin = Skin.Paper, TakesPointer = true, Place = Place.Left(600) });
        screen.Add(new SceneObject("Camera") { Position = new Vector3(0, 0, -10), Components = [new Camera { picksModels = true }] });
        // The model is broad but only 2 high: the wall takes the tap at x 300, the middle hits the
        // model, and the tap at y 1000 passes above it.
        screen.Add(new SceneObject("Hero") { Components = [new Collider { shape = Volume.Box(20, 2, 1) }, new Listener { heard = heard }] });
        screen.Tap(300, 540);
        screen.Tap(960, 540);
        screen.Tap(960, 1000);
        Assert.Equal(["Hero"], heard);
    }

    [Fact]
    public void Keys_begin_at_the_marked_button_once_it_was_seen()
    {
        using var screen = new HeadlessScreen(Button("Other", Place.Center(200, 80, 300)));
        screen.Add(new KeyPointer());
        screen.Show(new Button("Main") { Caption = "Main", Place = Place.Center(200, 80), Clicked = () => heard.Add("Main"), Components = [new KeyStart()] });
        screen.Seconds(0.2f);
        // After 0.2 seconds the marked button has not been in view long enough, so this key is
        // dropped and not made up for later.
        screen.Press(Key.Space);
        screen.Seconds(0.4f);
        Assert.Empty(heard);
        screen.Press(Key.Enter);
        screen.Press(Key.Right);
        // Nothing lies further right, so the choice stays on "Other".
        screen.Press(Key.Right);
        screen.Press(Key.Space);
        Assert.Equal(["Main", "Other"], heard);
    }

    [Fact]
    public void Keys_scroll_a_list_to_its_end_and_reach_nothing_hidden_from_outside()
    {
        using var screen = new HeadlessScreen(
            new ScrollView("List")
            {
                Place = Place.Center(400, 300), Length = 900,
                Children = [.. Enumerable.Range(0, 6).Select(row => Button($"Row{row}", Place.Top(100) with { Position = new(0, -150 * row) }))],
            },
            Button("Below", Place.Center(200, 80, y: -250)));
        screen.Add(new KeyPointer());
        // More presses than there are rows, so the walk starts from Row0 wherever the keys began;
        // five steps down then reach Row5.
        for (var row = 0; row < 7; row++) screen.Press(Key.Up);
        for (var row = 0; row < 5; row++) screen.Press(Key.Down);
        screen.Press(Key.Enter);
        // Row5 ends 850 below the top, so the list must scroll at least 550 of its 600 to show it
        // whole. That leaves a position of at most 50 / 600, about 0.083.
        Assert.InRange(screen.Find<ScrollControl>("List").NormalizedPosition.Y, 0, 0.1f);
        screen.Press(Key.Down);
        screen.Press(Key.Enter);
        // Going up from outside must land on a row in view, not on one scrolled out of it.
        screen.Press(Key.Up);
        screen.Press(Key.Enter);
        Assert.Equal(["Row5", "Below", "Row5"], heard);
    }

    [Fact]
    public void Who_uses_keys_sees_the_whole_rim_of_his_button_until_he_takes_the_mouse()
    {
        using var screen = new HeadlessScreen(new ScrollView("List")
        {
            Place = Place.Center(200, 300),
            Children = [new Column("Rows") { Hugs = true, Children = [.. Enumerable.Range(0, 3).Select(row => Button($"Row{row}", Place.Center(200, 100)))] }],
        });
        screen.Add(new KeyPointer());
        // The rows are as wide as the list, 860 to 1060, so a rim around one can only be seen
        // outside the list's clip.
        Assert.Equal((860, 1060), Seen());
        screen.Press(Key.Up);
        var (left, right) = Seen();
        Assert.True(left < 850 && right > 1070);

        // The next row, which begins where this one ends, lies below it.
        Assert.Equal("Row0", screen.Canvas.Get<Canvas>()!.HitAt(new(960, 640))!.Owner.GetAbove<Selectable>()!.Owner.Name);
        // The tap hits no button; using the pointer is enough to take the rim away.
        screen.Tap(100, 100);
        Assert.Equal((860, 1060), Seen());

        (float Left, float Right) Seen()
        {
            // Corners outside their batch's clip are pulled to its edge, so the result is what can
            // be seen and not what was painted. Batches count in quads, hence the factor 4.
            var mesh = screen.Canvas.Get<Canvas>()!.Paint();
            var (left, right) = (float.MaxValue, 0f);
            foreach (var batch in mesh.Batches)
                foreach (var corner in mesh.Vertices.Slice(batch.Start * 4, batch.Count * 4))
                {
                    left = MathF.Min(left, MathF.Max(batch.Clip.Min.X, corner.Position.X));
                    right = MathF.Max(right, MathF.Min(batch.Clip.Max.X, corner.Position.X));
                }

            return (left, right);
        }
    }

    /// <summary>
    /// Stands on a model instead of a widget and notes its owner's name when clicked.
    /// </summary>
    private sealed class Listener : Component, IPointerClick
    {
        public required List<string> heard;

        public void OnPointerClick(PointerEvent pointer) => heard.Add(Owner.Name);
    }

    /// <summary>
    /// Without a place the button lies in the middle of the screen, so several of them cover one
    /// another, which the tests on order and covering rely on.
    /// </summary>
    private Button Button(string name, Place? place = null) =>
        new(name) { Caption = name, Place = place ?? Place.Center(200, 80), Clicked = () => heard.Add(name) };
}
