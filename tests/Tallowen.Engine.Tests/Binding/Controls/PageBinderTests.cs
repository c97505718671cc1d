/*
 * Drives a page viewer from both ends, by dragging with the pointer and by events from the view
 * model. The constructor builds a window 600 wide with three pages, so page n rests at an offset
 * of -600 * n. A page turn takes half a second, hence the waits of 0.6 seconds before a test reads
 * positions. Page numbers flow back into the model through the same binder that reads its default
 * page.
 */
using Tallowen.Core.Binding;
using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;
using Tallowen.Engine.Testing;
using Tallowen.Engine.Widgets.Pages;

namespace Tallowen.Engine.Tests.Binding.Controls;

public sealed class PageBinderTests : IDisposable
{
    private readonly HeadlessScene scene = new();
    private readonly PageModel model = new() { First = 1 };
    private readonly Rect content = new() { Place = Place.Fill() };

    public PageBinderTests()
    {
        // Centred in 1920 by 1080, the window spans x 660 to 1260 and y 340 to 740, so the drags
        // below start inside it.
        var window = new Rect { Place = Place.Center(600, 400) };
        scene.Add(new SceneObject("Input") { Components = [new PointerInput()] });
        scene.Add(new SceneObject("Screen")
        {
            Components = [new Rect { Place = Place.At(0, 0, width: 1920, height: 1080) }, new Canvas(), new DataContext { Source = model }],
            Children =
            [
                new("Pages")
                {
                    Components =
                    [
                        window, new ImageGraphic(), new PageViewer { viewPort = window, contentTransform = content, duration = 0.5f },
                        new PageViewerBinder { sourcePath = "Page", defaultSourcePath = "First", SwitchBoolSourcePath = "Switch" },
                        new SwipePanel(), new SwipeBinder { sourcePathLeft = "Left" },
                    ],
                    Children = [new("Content") { Components = [content], Children = [new("0"), new("1"), new("2")] }],
                },
            ],
        });
    }

    public void Dispose() => scene.Dispose();

    [Fact]
    public void A_drag_turns_one_page_and_the_view_model_knows()
    {
        // The default page is in place without a frame having passed, and the model's Page has
        // already been told.
        Assert.Equal((1, -600), (model.Page, content.AnchoredPosition.X));

        scene.Drag(new(1000, 540), new(800, 560));
        scene.Seconds(0.6f);
        Assert.Equal((2, -1200), (model.Page, content.AnchoredPosition.X));
        // The swipe command runs more than once in a single drag, while the page moves on by only
        // one.
        Assert.True(model.Lefts > 1);

        // Page 2 is the last of three, so another drag to the left changes nothing.
        scene.Drag(new(1000, 540), new(800, 540));
        scene.Seconds(0.6f);
        Assert.Equal(2, model.Page);
    }

    [Fact]
    public void The_view_model_turns_pages_too()
    {
        model.Switch.Invoke(true);
        // Comes while the first turn is still running, and page 0 has nothing before it, so the
        // viewer must end at 0 and not below. True turns back, false forward.
        model.Switch.Invoke(true);
        scene.Seconds(0.6f);
        Assert.Equal((0, 0), (model.Page, content.AnchoredPosition.X));

        model.Switch.Invoke(false);
        scene.Seconds(0.6f);
        Assert.Equal(1, model.Page);
    }

    private sealed class PageModel : BindableObject
    {
        private int page;

        public int Page
        {
            get => page;
            set => SetProperty(ref page, value);
        }

        public int First { get; set; }

        public int Lefts { get; private set; }

        public BoolEvent Switch { get; } = new();

        /// <summary>
        /// Reading this makes a new command each time; they share the one counter, so it does not
        /// matter which instance runs.
        /// </summary>
        public ICommand Left => new RelayCommand(() => Lefts++);
    }
}
