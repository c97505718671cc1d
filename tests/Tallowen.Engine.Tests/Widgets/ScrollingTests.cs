/*
 * Checks the helpers around scroll views, namely arrow buttons, a card that keeps itself in view
 * and bars that hide, and a binder that shows one of several objects by number. The scrolling
 * tests let frames or seconds pass after each action, because the helpers react over time, and
 * then read the normalized position, where 0 and 1 are the two ends.
 */
using Tallowen.Engine.Binding.Controls;
using Tallowen.Engine.Testing;
using Tallowen.Engine.Widgets.Scrolling;

namespace Tallowen.Engine.Tests.Widgets;

public sealed class ScrollingTests
{
    [Fact]
    public void Arrows_move_a_row_by_steps_and_are_grey_at_its_ends()
    {
        using var screen = new HeadlessScreen(
            new ScrollView("Row") { Horizontal = true, Length = 900, Place = Place.Center(300, 100) },
            new Button("More") { Caption = "More", Place = Place.At(1, 0, 0, 0, 200, 80) },
            new Button("Less") { Caption = "Less", Place = Place.At(0, 0, 0, 0, 200, 80) });
        var (row, more, less) = (screen.Find<ScrollControl>("Row"), screen.Find<ButtonControl>("More"), screen.Find<ButtonControl>("Less"));
        // The step is a share of the whole way, not a number of cards or units.
        row.Owner.Add(new ArrowAssitScrollRect { moveStep = 0.6f, stepTime = 0.2f, positiveButton = more, negativeButton = less });
        screen.Frames(2);
        Assert.Equal((true, false), (more.Interactable, less.Interactable));

        screen.Click("More");
        // Comes while the first step is still under way and must be ignored; otherwise the row
        // would stand at its end and not at 0.6.
        more.Click();
        screen.Seconds(0.3f);
        Assert.Equal(0.6f, row.NormalizedPosition.X, 3);
        // 0.6 + 0.6 would pass the end, so the row stops at 1 and "More" turns grey.
        screen.Click("More");
        screen.Seconds(0.3f);
        Assert.Equal((1f, false, true), (row.NormalizedPosition.X, more.Interactable, less.Interactable));
    }

    [Fact]
    public void A_list_follows_its_chosen_card_to_a_new_place_but_may_be_scrolled_away()
    {
        using var screen = new HeadlessScreen(new ScrollView("Shelf")
        {
            Horizontal = true, Place = Place.Center(300, 100), Children =
            [
                new Row("Cards")
                {
                    CellSize = new(100, 100), Hugs = true, Children =
                    [
                        new Panel("Chosen") { Components = [new StaysInView()] }, .. Enumerable.Range(0, 9).Select(static _ => new Panel("Other")),
                    ],
                },
            ],
        });
        var shelf = screen.Find<ScrollControl>("Shelf");
        // Ten cards of 100 lie in a view of 300. As the last one, the chosen card spans 900 to
        // 1000 and is in full view only at the end of the way, position 1.
        Scene.Named("Chosen")!.Index = 9;
        screen.Frames(3);
        Assert.Equal(1, shelf.NormalizedPosition.X, 3);

        // The card's place has not changed this time, so nothing may pull the list back to it.
        shelf.NormalizedPosition = Vector2.Zero;
        screen.Frames(3);
        Assert.Equal(0, shelf.NormalizedPosition.X, 3);
    }

    [Fact]
    public void Bars_are_seen_only_while_the_list_moves()
    {
        using var screen = new HeadlessScreen(new ScrollView("List") { Length = 2000, HasBar = true, HidesBar = true, Place = Place.Center(400, 400) });
        var plate = screen.Find<ScrollbarControl>("Scrollbar").Owner.Get<Graphic>()!;
        var list = screen.Find<UIScrollRect>("List");
        (list.Owner.Active, list.Owner.Active) = (false, true);
        // The list was just switched off and on, and the bar must still be hidden before anything
        // has moved.
        Assert.False(plate.Enabled);
        screen.Drag(new Vector2(960, 500), new Vector2(960, 640), frames: 3);
        Assert.True(plate.Enabled);
        screen.Seconds(4);
        Assert.False(plate.Enabled);
    }

    [Fact]
    public void One_of_several_things_is_shown_by_its_number()
    {
        using var screen = new HeadlessScreen(new Panel("A"), new Panel("B"));
        // The empty entry keeps its number but has nothing to show, so 2 still means "B".
        var binder = new IntSingleValueBinder { sourcePath = "Stage", targets = [Scene.Named("A"), null, Scene.Named("B")] };
        binder.IntValue = 2;
        Assert.Equal((false, true), (binder.targets[0]!.Active, binder.targets[2]!.Active));
        // The message has to be announced before the value that causes it. A number out of range
        // leaves what is shown as it was.
        screen.Expect("value out of range 3");
        binder.IntValue = 3;
        Assert.True(binder.targets[2]!.Active);
        // Now a number out of range is no error and hides the shown target, with no message
        // announced.
        binder.ignoreOutOfRange = true;
        binder.IntValue = -1;
        Assert.False(binder.targets[2]!.Active);
    }
}
