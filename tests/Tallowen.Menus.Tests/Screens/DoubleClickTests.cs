namespace Tallowen.Menus.Tests.Screens;

/// <summary>All buttons of all screens, pressed as hasty people do.</summary>
public sealed class DoubleClickTests
{
    /// <summary>Of buttons with the same name, as in lists.</summary>
    private const int Most = 2;

    /// <summary>Frames from one click to the next: 0.03 to 0.2 s.</summary>
    private static readonly int[] Gaps = [2, 4, 7, 12];

    private readonly List<string> faults = [];

    public static TheoryData<string> Scenes => [.. Catalogue.Instances<StackScreen>().SelectMany(static screen => screen.Scenes).Distinct()];

    [Theory]
    [MemberData(nameof(Scenes))]
    public void What_is_clicked_twice_happens_once_and_later_again(string scene)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var rules = RequestRecorder.Attach();
        foreach (var screen in ScreenStack.ScreensOf(scene))
        {
            var tried = new List<string>();
            while (Next(game, scene, screen, tried) is { } button)
                ClickTwice(game, rules, button, $"{screen.Name}/{button.Owner.Name}", Gaps[tried.Count % Gaps.Length]);
        }

        Assert.True(faults.Count == 0, string.Join(Environment.NewLine, faults));
    }

    /// <summary>Opens the screen anew and finds a button in it that wasn't tried yet.</summary>
    private static ButtonControl? Next(HeadlessGame game, string scene, StackScreen screen, List<string> tried)
    {
        if (scene != ScreenStack.MainMenu || Scene.Name != scene) game.LoadScene(scene == ScreenStack.Run ? "Story01" : scene);
        for (; MessageBoxManager.Instance is { TopBox: { Length: > 0 } box } boxes;) boxes.Close(box, isCallback: false);
        while (ScreenManagerEx.Instance is { StateStackCount: > 1 } screens) screens.PopState();
        game.Frames(30);
        screen.Try();
        game.Seconds(1);
        var buttons = new List<ButtonControl>();
        ScreenManagerEx.Instance?.GetPanel(screen.Name)?.GetAllBelow(buttons, activeOnly: true);
        var next = buttons.Find(button => HeadlessScene.PlaceToTap(button.Owner) is not null && tried.Count(name => name == NameOf(button)) < Most);
        if (next is not null) tried.Add(NameOf(next));
        return next;
    }

    private static string NameOf(ButtonControl button) => $"{button.Owner.Parent?.Name}/{button.Owner.Name}";

    private void ClickTwice(HeadlessGame game, RequestRecorder rules, ButtonControl button, string name, int gap)
    {
        var (place, clicks) = (HeadlessScene.PlaceToTap(button.Owner)!.Value, 0);
        button.Clicked += () => clicks++;
        rules.Asked.Clear();
        game.Tap(place.X, place.Y);
        game.Frames(gap - 2);
        game.Tap(place.X, place.Y);
        game.Seconds(0.4f);
        faults.AddRange(rules.Asked
            .GroupBy(static request => request)
            .Where(static same => same.Count() > 1)
            .Select(same => $"{name}: {same.Count()} times {same.Key}"));

        // Whoever clicks on purpose is heard, unless something else lies there now, or a smaller button on this one.
        if (clicks == 0 || HeadlessScene.PlaceToTap(button.Owner) != place) return;
        var before = clicks;
        game.Tap(place.X, place.Y);
        if (clicks == before) faults.Add($"{name} stays deaf");
    }
}
