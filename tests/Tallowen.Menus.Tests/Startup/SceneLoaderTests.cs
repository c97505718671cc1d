/*
 * Checks the loading screen between scenes: where a failed load ends, how a held scene is let in,
 * and what tip or postcard is shown meanwhile. Most tests start a load through SceneLoaderManager
 * and advance a few frames to look at the loader scene, while one drives a SceneLoader directly.
 */
namespace Tallowen.Menus.Tests.Startup;

public sealed class SceneLoaderTests
{
    [Fact]
    public void The_way_to_a_missing_scene_ends_in_the_menu()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        game.Expect("There is no scene Nowhere");
        SceneLoaderManager.LoadScene("Nowhere");
        game.Frames(3);
        Assert.Equal((SceneLoaderManager.LoaderScene, true), (Scene.Name, game.See("Tip").Length > 0));
        // Loading takes no fixed number of frames, so the loop stops on arrival or after 600, and
        // the assertion below tells which it was.
        for (var i = 0; i < 600 && Scene.Name != ScreenStack.MainMenu; i++) game.Frames(1);
        Assert.Equal(ScreenStack.MainMenu, Scene.Name);
    }

    [Fact]
    public void A_held_scene_waits_to_be_let_in()
    {
        using var game = new HeadlessScene();
        var loader = game.Add(new SceneLoader { sceneActivation = false });
        loader.LoadScene(StartGameScene.SceneName);
        game.Frames(60);
        // A held load counts as complete, with progress 1 and 100 percent, while the current scene
        // is still the old one.
        Assert.Equal((true, 1, 100, false), (loader.AlmostDone, loader.Progress, loader.ProgressPercent, Scene.Name == StartGameScene.SceneName));
        loader.ActivateScene();
        game.Frames(2);
        Assert.Equal(StartGameScene.SceneName, Scene.Name);
    }

    [Fact]
    public void On_the_way_to_an_episode_a_postcard_shows_its_road()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        SceneLoaderManager.LoadScene("Story05");
        game.Frames(3);
        Assert.Equal("Card_Cabbage", Scene.Find<SceneLoader>()!.Postcard);
    }

    [Fact]
    public void A_new_player_never_reads_the_same_tip_twice_in_a_row()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        var last = "";
        for (var way = 0; way < 8; way++)
        {
            SceneLoaderManager.LoadScene(ScreenStack.MainMenu);
            game.Frames(3);
            // Arguments are evaluated from left to right, so the old tip is compared with the new
            // one, which is stored for the next round. The first round compares with an empty text
            // and so demands that there is a tip.
            Assert.NotEqual(last, last = game.See("Tip"));
            for (var i = 0; i < 600 && Scene.Name != ScreenStack.MainMenu; i++) game.Frames(1);
        }
    }
}
