/*
 * Follows the story map from the hub into an episode by clicks, keys and commands, and checks paid
 * unlocking, chest dots and the canvas that draws only what is in view. AtMenu takes a function
 * that writes the save: one of the shared ones, or WonAll and WonWithOneStar, which load a shared
 * save, change its state and write it back. After each step the tests let time pass and then read
 * the view models and singletons. The canvas test needs no save and runs in a bare scene.
 */
using Tallowen.Data.Documents;
using Tallowen.Data.Saves;

namespace Tallowen.Menus.Tests.Story;

public sealed class StoryMapTests
{
    [Fact]
    public void The_way_from_the_hub_into_an_episode_costs_its_tea_once()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        var before = PlayerCharacter.Instance.Stamina;
        game.Click("ChallengeButton");
        game.Seconds(0.5f);
        game.Click("ContinueChallenge");
        game.Seconds(0.5f);
        var start = Scene.Find<LevelBeginViewModel>()!;
        // Both calls come before the next frame, as in a hasty double click, and the stamina may
        // fall only once.
        start.StartStoryLevelCommand.Execute();
        start.StartStoryLevelCommand.Execute();
        game.Frames(3);

        Assert.Equal(before - start.StoryUseHeart, PlayerCharacter.Instance.Stamina);
        game.Seconds(3);
        Assert.Equal("Story01", Scene.Name);
    }

    [Fact]
    public void Arrows_and_enter_lead_through_the_menus_and_escape_back()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        game.Seconds(0.5f);
        game.Press(Key.Down);
        // The arrow key only moves the aim; it takes Enter to open the page.
        Assert.True(Scene.Named("ChallengeButton")!.Get<ButtonControl>()!.IsAimedAt);
        game.Press(Key.Enter);
        game.Seconds(0.5f);
        Assert.Equal(ScreenStates.GameStoryPanel, ScreenManagerEx.Instance!.GetPeekStateName());
        game.Press(Key.Escape);
        game.Seconds(0.5f);
        Assert.Equal(ScreenStates.MainMenuPanel, ScreenManagerEx.Instance!.GetPeekStateName());

        // From here each golden button is a step into the first episode.
        for (var step = 0; step < 3; step++)
        {
            // The three presses stand for the three steps of the test above: the challenge button,
            // the way on, and the start of the episode. The pause lets each page come up before
            // the next press.
            game.Seconds(0.8f);
            game.Press(Key.Enter);
        }

        game.Seconds(3);
        Assert.Equal("Story01", Scene.Name);
    }

    [Fact]
    public void Who_has_told_the_whole_story_is_led_to_an_episode_that_lacks_stars()
    {
        using var game = HeadlessGame.AtMenu(WonAll);
        game.Click("ChallengeButton");
        game.Seconds(0.5f);
        Assert.Equal("再讲一遍", Scene.Find<LevelNodeViewModel>()!.WayOn);
        game.Click("ContinueChallenge");
        game.Seconds(0.5f);
        // WonAll leaves episode 5 as the only one with two stars, so the way on must lead there,
        // into the first volume.
        Assert.Equal(5, GameStateManager.Instance.SelectedLevelNode!.NodeId);
        Assert.Equal(1, Scene.Find<LevelNodeViewModel>()!.SelectedChapterID);
    }

    [Fact]
    public void Who_has_told_a_volume_can_pay_for_the_stars_that_the_next_one_lacks()
    {
        using var game = HeadlessGame.AtMenu(WonWithOneStar);
        game.Click("ChallengeButton");
        game.Seconds(0.5f);
        game.Click("ContinueChallenge");
        game.Seconds(0.5f);
        // The balance is read before the purchase, so that exactly PayCount must be missing
        // afterwards.
        var (offer, before) = (Scene.Find<UnlockLevelViewModel>()!, PlayerCharacter.Instance.Diamond);
        Assert.Equal(15, offer.NeedStarCount);
        game.Click("Unlock");
        game.Seconds(3);

        Assert.Equal(before - offer.PayCount, PlayerCharacter.Instance.Diamond);
        Assert.Equal(2, Scene.Find<LevelNodeViewModel>()!.SelectedChapterID);
        Assert.False(game.IsVisible("Unlock"));
    }

    [Fact]
    public void Each_volume_has_a_dot_until_its_chests_are_taken()
    {
        using var game = HeadlessGame.AtMenu(WonAll);
        ScreenManagerEx.Instance!.PushState(ScreenStates.GameStoryPanel);
        game.Seconds(0.5f);
        // The volumes are taken out of order, and each must still have its dot just before its own
        // chests are claimed. A dot that went by another volume's chests would fail here.
        foreach (var chapter in (int[])[3, 1, 2])
        {
            Assert.True(HasDot(chapter));
            // The filter is evaluated as the loop goes on, so each chest is asked whether it waits
            // right before it is claimed.
            foreach (var chest in GameStateManager.Instance.PageNodeDic[chapter].StarTreasures.Where(static chest => chest.Waits)) chest.ClaimRewardAction();
            game.Frames(5);
            Assert.False(HasDot(chapter));
        }

        static bool HasDot(int chapter)
        {
            var widgets = new List<Rect>();
            // Only active widgets are gathered, so a dot that exists but is hidden counts as none.
            Scene.Named($"Volume{chapter}")!.GetAllBelow(widgets, activeOnly: true);
            return widgets.Exists(static widget => widget.Owner.Name == "News");
        }
    }

    [Fact]
    public void Widgets_of_a_tall_canvas_live_only_while_their_band_is_seen()
    {
        using var scene = new HeadlessScene();
        var node = new Template("Test/CanvasNode", static () => new Panel("Node").Build());
        // Ten nodes stand at heights 150, 450 and so on to 2850, one in the middle of each band of
        // 300 on a canvas 3000 high.
        var printer = new CanvasPrinter
        {
            data = CanvasData.Cut(
                400, 3000, 300, [.. Enumerable.Range(0, 10).Select(i => new CanvasData.Node(i, node, new(200, (i * 300) + 150), new(100, 100), ""))]),
        };
        var (made, alive) = (0, 0);
        // The first number only grows, while the second falls again when a widget is destroyed, so
        // the two together tell a new widget from a kept one.
        printer.ObjectCreated += (in CanvasPrinter.ObjectEventArgs _) => (made, alive) = (made + 1, alive + 1);
        printer.ObjectDestroyed += (in CanvasPrinter.ObjectEventArgs _) => alive--;
        // A view of 599 reaches over two bands, 0 to 300 and 300 to 599, and stops just short of
        // the third.
        var view = new ScrollView { Length = 1, Place = Place.At(0, 0, width: 400, height: 599), Components = [printer] }.Build();
        scene.Add(new SceneObject("Canvas") { Components = [new Canvas()], Children = [view] });
        scene.Frames(5);
        Assert.Equal(2, alive);

        var scroll = view.Get<ScrollControl>()!;
        // The jump to the other end shows the last two bands. Their two widgets are made and the
        // first two destroyed, which gives 2 alive and 4 made; the bands between are never seen,
        // so nothing is made for them.
        scroll.VerticalNormalizedPosition = 1;
        scene.Frames(3);
        Assert.Equal((2, 4), (alive, made));
    }

    /// <summary>
    /// Wins each episode with three stars, except episode 5, which gets two and so leaves one place
    /// to go back to.
    /// </summary>
    private static void WonAll(string folder)
    {
        var data = new GameDataSet();
        data.Init();
        // The size of the level table serves as the number of the last episode, which holds as
        // long as episodes are numbered from 1 without gaps.
        var last = data.levelDataDictionary.Count;
        Saves.AfterEpisode(last)(folder);
        var files = new SaveFolder(folder);
        var state = files.State.Load<State>()!;
        foreach (var level in state.LevelStates.Values) level.BestStarLevel = level.LevelID == 5 ? LevelStarNumber.Two : LevelStarNumber.Three;
        state.UnlockedLevels = last;
        // The changed state has to be put back before Write, which brings it to the folder that
        // the game then reads.
        files.State.Put(state);
        files.Write();
    }

    /// <summary>All of the first volume, each episode with a single star.</summary>
    private static void WonWithOneStar(string folder)
    {
        Saves.Rich(folder);
        var files = new SaveFolder(folder);
        var state = files.State.Load<State>()!;
        // The keys are copied into an array first, because entries can't be safely removed while
        // the filter still runs over the same dictionary.
        foreach (var level in state.LevelStates.Keys.Where(static id => id > 12).ToArray()) state.LevelStates.Remove(level);
        foreach (var level in state.LevelStates.Values) level.BestStarLevel = LevelStarNumber.One;
        // The totals are stored beside the single levels and have to agree with them: 12 episodes
        // with one star each make 12 stars, 12 unlocked levels and one open volume. The second
        // volume's own state goes too, so that it is locked.
        state.LevelChapterStates.Remove(2);
        (state.LevelStarAmount, state.UnlockedLevels, state.UnlockedLevelChapters) = (12, 12, 1);
        files.State.Put(state);
        files.Write();
    }
}
