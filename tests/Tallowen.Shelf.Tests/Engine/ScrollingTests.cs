/*
 * Checks that the assist rolls a list of pages to the current one and reports each roll once
 * through RollDoneEvent.
 */
using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Shelf.Tests.Engine;

public sealed class ScrollingTests
{
    [Fact]
    public void A_story_opens_at_its_current_page_and_says_so_once()
    {
        using var screen = new HeadlessScreen(new ScrollView("Story") { Length = 1200, Place = Place.Center(400, 400) });
        var story = screen.Find<ScrollControl>("Story");
        var assist = new UIScrollRectAssist { scrollRect = story };
        var done = 0;
        assist.RollDoneEvent += () => done++;
        story.Owner.Add(assist);
        (assist.ContentChildCount, assist.CurrentPage, assist.CurrentNode) = (3, 1, 1);
        // No page exists yet, while three are announced by ContentChildCount. The assist has to
        // wait, or it would roll in an empty list and report too early.
        screen.Frames(3);
        Assert.Equal(0, done);

        for (var page = 0; page < 3; page++)
            story.Content.Owner.Hang(new SceneObject($"Page{page}")
            {
                Components = [new Rect(), new CollectionBinder
                {
                    collectionPath = new SourcePath("Nodes"), viewTemplate = new Template("Node", static () => new SceneObject()), Enabled = false,
                }],
                Children = [new("First") { Components = [new Rect()] }, new("Second") { Components = [new Rect()] }],
            });
        screen.Frames(3);
        // Page 1 of 0 to 2 is the middle one, which puts the view at 0.5. Several frames have
        // passed, yet the event came once.
        Assert.Equal((1, 0.5f), (done, story.VerticalNormalizedPosition));

        // Moves the view away first, so that the 0.5 below must come from ScrollPage and is not
        // left over from the opening.
        story.VerticalNormalizedPosition = 0;
        assist.ScrollPage();
        screen.Seconds(0.5f);
        Assert.Equal((2, 0.5f), (done, story.VerticalNormalizedPosition));
    }
}
