/*
 * Checks how pictures are dragged from a scrolling list onto a DragItemCombiner, moved there,
 * thrown away and cleared. Open builds board, bin and list and joins them through a
 * DragItemHandler; the tests then drag in screen coordinates and read board.Items and the items'
 * positions.
 */
using Tallowen.Engine.Testing;
using Tallowen.Engine.Widgets.Boards;

namespace Tallowen.Engine.Tests.Widgets;

public sealed class BoardTests
{
    /// <summary>
    /// The middle of the 200 by 200 picture in the lower left corner, where drags out of the list
    /// begin.
    /// </summary>
    private static readonly Vector2 Entry = new(100, 100);

    [Fact]
    public void Pictures_are_dragged_upwards_onto_the_board_and_sideways_with_their_list()
    {
        using var screen = Open(out var board);
        // Almost level, 60 across and 5 up, so the list takes the drag and the board gets no item.
        screen.Drag(Entry, Entry + new Vector2(-60, 5));
        Assert.Empty(board.Items);
        Assert.True(screen.Find<ScrollControl>("List").NormalizedPosition.X > 0);

        // A rise of 600 over 800 across is steep enough to pull out a picture, though it is
        // flatter than 45 degrees.
        screen.Drag(Entry, new Vector2(900, 700), frames: 20);
        var item = Assert.Single(board.Items);
        Assert.Equal(new Vector2(900, 700), At(item));

        // Outside the place where pictures stay it goes back to the middle; over the bin it is gone.
        screen.Drag(new Vector2(900, 700), new Vector2(900, 1000), frames: 20);
        // The middle of "Stay": half of 1920 across, and half of 1080 plus its offset of 100 up.
        // Its upper edge is at 940, so a drop at 1000 lies outside.
        Assert.Equal(new Vector2(960, 640), At(item));
        screen.Drag(At(item), new Vector2(1850, 1000), frames: 20);
        screen.Frames(1);
        Assert.Empty(board.Items);
        Assert.True(item.IsDestroyed);
    }

    [Fact]
    public void Hiding_the_board_clears_it()
    {
        using var screen = Open(out var board);
        screen.Drag(Entry, new Vector2(900, 700), frames: 20);
        var item = board.Items[0];
        board.Owner.Active = false;
        screen.Frames(1);
        Assert.Equal((0, true), (board.Items.Count, item.IsDestroyed));
    }

    private static Vector2 At(SceneObject item) => new(item.WorldPosition.X, item.WorldPosition.Y);

    private static HeadlessScreen Open(out DragItemCombiner board)
    {
        var screen = new HeadlessScreen(
            new Panel("Board")
            {
                Children = [new Panel("Stay") { Place = Place.Center(800, 600, 0, 100) }, new Panel("Trash") { Place = Place.At(1, 1, 0, 0, 200, 200) }],
            },
            new ScrollView("List")
            {
                Horizontal = true, Length = 4000, Place = Place.Bottom(200),
                Children = [new Picture("Entry") { Place = Place.At(0, 0, 0, 0, 200, 200), TakesPointer = true }],
            });
        board = new DragItemCombiner
        {
            dragItemCanvas = screen.Find<Rect>("Board"), stayItemCanvas = screen.Find<Rect>("Stay"), trash = screen.Find<Rect>("Trash"),
        };
        // The board goes onto its panel before the handler that refers to it, and a frame passes
        // before the first drag.
        Scene.Named("Board")!.Add(board);
        Scene.Named("Entry")!.Add(new DragItemHandler { isParentHasScrollRect = true, useCombiner = true, combiner = board });
        screen.Frames(1);
        return screen;
    }
}
