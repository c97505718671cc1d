/*
 * Runs the whole start of the game, from the splash panel to the menu or the first cartoon,
 * against a StandInContent server. Begin writes the save and points the game at the server, Tap
 * leaves the splash panel, and Reach advances frames until a condition holds. The server is made
 * first, since the game needs its address, and is disposed of last. Log messages that a case
 * provokes are announced with Expect before the step that causes them.
 */
namespace Tallowen.Menus.Tests.Startup;

public sealed class StartChainTests
{
    private const string TipTable = "Client/SceneLoadTipsItemData";

    [Theory]
    [InlineData(nameof(StandInContent.Answers.Good), true)]
    [InlineData(nameof(StandInContent.Answers.None), false)]
    [InlineData(nameof(StandInContent.Answers.Garbage), false)]
    [InlineData(nameof(StandInContent.Answers.GarbageForBundles), false)]
    [InlineData(nameof(StandInContent.Answers.Good), false, """{"data/client":null}""")]
    [InlineData(nameof(StandInContent.Answers.Good), false, """{"data/client":{"SceneLoadTipsItemData":null}}""")]
    [InlineData(nameof(StandInContent.Answers.Good), false, """{"data/client":{"SceneLoadTipsItemData":{"File":null,"Sha256":"","Type":"LevelContainer"}}}""")]
    [InlineData(nameof(StandInContent.Answers.Good), false, """{"data/":{"A":{}}}""")]
    public void Whatever_the_content_server_says_a_new_player_reaches_his_first_scene(string answers, bool bringsTable, string? manifest = null)
    {
        // The kind of answer arrives as a name because a public method can't have a parameter of
        // an internal type.
        using var server = new StandInContent(Enum.Parse<StandInContent.Answers>(answers)) { Manifest = manifest };
        using var game = Begin(server, Saves.NewPlayer);
        // Of these cases only Garbage spoils the config itself; the others fail later, at the
        // manifest, or not at all.
        if (answers == nameof(StandInContent.Answers.Garbage)) game.Expect("Invalid config.");
        Tap(game);
        var bar = 0f;
        Reach(game, () =>
        {
            // When the startup scene is gone there is no controller to ask, and the bar counts as
            // full, so the check still holds across the change of scene.
            var now = Scene.Find<StartupController>()?.Progress ?? 1;
            Assert.True(now >= bar, $"The bar runs back from {bar} to {now}");
            bar = now;
            return Scene.Name == StartCartoonScene.SceneName;
        });
        // The first tip tells which table is in use: the server's text if it was taken over,
        // another one if the game kept its own.
        Assert.Equal(
            bringsTable,
            DataManager.Instance.Load<SceneLoadTipsItemContainer>(TipTable)!.SceneLoadTipsItems.Values.First().tipsText == StandInContent.Tip);
        game.AssertClean();
    }

    [Fact]
    public void A_wrong_table_is_told_before_the_game_goes_on_without_it()
    {
        using var server = new StandInContent(StandInContent.Answers.AnotherTable);
        using var game = Begin(server);
        game.Expect($"Failed to load data {TipTable}");
        Tap(game);
        Reach(game, () => MessageBoxManager.Instance!.IsShowing);
        // Five seconds pass with the box open to show that the start waits for the answer and
        // doesn't slip on to the menu.
        game.Seconds(5);
        Assert.Equal(("游戏资源读取错误！", StartupScene.SceneName), (game.See("Message"), Scene.Name));
        game.Press(Key.Escape);
        Reach(game, () => Scene.Name == ScreenStack.MainMenu);
    }

    /// <summary>
    /// The list is absent, holds only a null, or is null itself. The server lists each text with
    /// its matching hash, so the table has to be refused for its content.
    /// </summary>
    [Theory]
    [InlineData("{}")]
    [InlineData("""{"Levels":[null]}""")]
    [InlineData("""{"Levels":null}""")]
    public void A_level_table_without_levels_costs_no_star(string levels)
    {
        using var server = new StandInContent(StandInContent.Answers.Good) { Levels = levels };
        using var game = Begin(server);
        game.Expect("Failed to load data Common/LevelData");
        Tap(game);
        Reach(game, () => MessageBoxManager.Instance!.IsShowing);
        game.Press(Key.Escape);
        Reach(game, () => Scene.Name == ScreenStack.MainMenu);
        Assert.Equal(64, GameStateManager.Instance.StarCount);
    }

    [Fact]
    public void A_server_that_falls_silent_is_waited_for_once()
    {
        // Levels is set so that the manifest lists two tables. ListOnly leaves a request for
        // either unanswered, and the count at the end shows that only one was made.
        using var server = new StandInContent(StandInContent.Answers.ListOnly) { Levels = "{}" };
        using var game = Begin(server);
        game.Expect($"Failed to load data {TipTable}");
        game.Expect("Failed to load data Common/LevelData");
        Tap(game);
        Reach(game, () => MessageBoxManager.Instance!.IsShowing);
        // The second table is refused at once.
        game.Seconds(0.5f);
        game.Press(Key.Escape);
        Reach(game, () => Scene.Name == ScreenStack.MainMenu);
        Assert.Equal(1, server.TablesAsked);
    }

    [Fact]
    public void Without_its_own_bundles_the_game_stands_still_and_can_only_be_left()
    {
        using var server = new StandInContent(StandInContent.Answers.Garbage);
        using var game = Begin(server);
        game.Expect("Invalid config.");
        // Changed after the game has begun but before the tap, so the splash still comes up and
        // only the search for the bundles fails.
        Application.ContentFolder = game.DataFolder;
        Tap(game);
        Reach(game, () => MessageBoxManager.Instance!.IsShowing);
        game.Seconds(5);
        Assert.Equal(("游戏资源错误\n请重新安装游戏！", StartupScene.SceneName), (game.See("Message"), Scene.Name));
        game.Click("Yes");
        Assert.True(Application.IsQuitting);
    }

    /// <summary>
    /// Saves and settings are written in the folder callback, so they are in place before the
    /// opening scene runs. Without a save of its own a test gets Saves.Rich.
    /// </summary>
    private static HeadlessGame Begin(StandInContent server, Action<string>? save = null)
    {
        var game = HeadlessGame.Start(
            seed: 1,
            folder =>
            {
                (save ?? Saves.Rich)(folder);
                RunningGame.Set(new OnlineSettings { CdnUrl = server.Address });
                Application.IsOnline = true;
            },
            Opening.Scene);
        // Both waits are cut to half a second so that silent servers are given up quickly. The
        // right side is evaluated only if the task is found, so the opening scene must be loaded
        // by now for either wait to change.
        Scene.Find<DownloadConfigTask>()?.patience = BundleLoader.Instance.Patience = 0.5f;
        return game;
    }

    private static void Tap(HeadlessGame game)
    {
        game.Seconds(1);
        game.Click(StartupScene.SplashPanel);
    }

    /// <summary>The network has its own time.</summary>
    private static void Reach(HeadlessGame game, Func<bool> condition) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            // One frame is run for each try, and the limit of 60 seconds is real time, not game
            // time. This lets the sockets catch up however fast the frames go by.
            game.Frames(1);
            return condition();
        },
        TimeSpan.FromSeconds(60)));
}
