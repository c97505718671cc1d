namespace Tallowen.Run.Tests.Scenes;

public sealed class GalleryTests
{
    [Fact]
    public void Every_widget_lies_in_the_same_place_with_and_without_a_window()
    {
        var headless = Areas(static () => { });
        var inWindow = Areas(static () =>
        {
            Display.Resize(1280, 720);
            Scene.Find<Canvas>()!.Paint();
        });
        Assert.True(headless.Count > 40);
        Assert.Equal(headless, inWindow);
    }

    [Fact]
    public void Ten_thousand_rows_need_about_ten_objects()
    {
        using var scene = Open();
        var scroll = Scene.Named("Rows")!.Get<ScrollControl>()!;
        scroll.VerticalNormalizedPosition = 0.5f;
        scene.Frames(2);
        Assert.StartsWith("第4997行", scene.See("Rows"));
        Assert.InRange(scroll.Content.Owner.Children.Count, 6, 12);

        scroll.Content.AnchoredPosition += new Vector2(0, 84 * 100);
        scene.Frames(2);
        Assert.Contains("第5100行", string.Concat(Texts()));
        Assert.InRange(scroll.Content.Owner.Children.Count, 6, 12);

        IEnumerable<string?> Texts()
        {
            var labels = new List<TextGraphic>();
            scroll.Content.Owner.GetAllBelow(labels, activeOnly: true);
            return labels.Select(static label => label.Text);
        }
    }

    [Fact]
    public void The_second_board_takes_the_place_of_the_first_and_answers()
    {
        using var scene = Open();
        var model = Scene.Find<GalleryBoardModel>()!;
        scene.Click("Turner");
        scene.Frames(3);
        Assert.Equal((true, null), (Scene.Named("Selectors")?.ActiveInScene, Scene.Named("Rows")));
        Assert.True(model is { View: not null, StarWidth: 60 });

        for (var i = 0; i < 6; i++) scene.Click("Next");
        scene.Click("Grow");
        scene.Seconds(2);
        Assert.Equal((true, 4), (model.Choices[6].IsChosen, model.Lines.Count));
        Assert.True(Scene.Named("Selected")!.Find("Row")!.Get<ScrollControl>()!.NormalizedPosition.X > 0.2f);
        Assert.Equal(0, Scene.Named("Growing")!.Find("Down")!.Get<ScrollControl>()!.VerticalNormalizedPosition, 0.01f);

        scene.Click("Turner");
        scene.Frames(2);
        Assert.NotNull(Scene.Named("Rows"));
    }

    private static List<(string, Area)> Areas(Action prepare)
    {
        using var scene = Open();
        prepare();
        scene.Frames(3);
        var found = new List<Rect>();
        Scene.Named("Widgets")!.GetAllBelow(found);
        return [.. found.Select(rect => (rect.Owner.Path, rect.Area))];
    }

    private static HeadlessScene Open()
    {
        var scene = new HeadlessScene();
        Scene.Load(nameof(Gallery));
        scene.Frames(3);
        return scene;
    }
}
