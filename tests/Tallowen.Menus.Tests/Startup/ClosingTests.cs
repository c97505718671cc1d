using Tallowen.Core.Json;
using Tallowen.Core.Testing;
using Tallowen.Data.Documents;
using Tallowen.Data.Saves;

namespace Tallowen.Menus.Tests.Startup;

public sealed class ClosingTests
{
    /// <summary>The rules aren't told that the game ends: whatever they have granted is already on its way to the disk.</summary>
    [Theory]
    [InlineData("Box")]
    [InlineData("SceneLoader")]
    [InlineData("Story01")]
    [InlineData("Goal")]
    [InlineData("Statistic")]
    public void Killed_at_any_moment_the_game_has_kept_everything(string moment)
    {
        using var kept = new TemporaryFolder();
        var before = Play(moment, kept);

        using var game = HeadlessGame.AtMenu(folder => Copy(kept.FullName, folder));
        Assert.Equal(before.Gold, PlayerCharacter.Instance.PlayerMsg!.Gold);
        Assert.Equal(before.Episodes, GameStateManager.Instance.StateMsg.UnlockedLevels);
        game.AssertClean();
    }

    private static (long Gold, int Episodes) Play(string moment, TemporaryFolder kept)
    {
        using var game = HeadlessGame.AtMenu(Saves.AfterEpisode(0));
        game.Click("ChallengeButton");
        game.Seconds(0.5f);
        MessageBoxManager.Instance!.Open(ScreenStates.StoryModeBeginMessageBox, new());
        if (moment != "Box")
        {
            Scene.Find<LevelBeginViewModel>()!.StartStoryLevelCommand.Execute();
            Reach(game, moment == "SceneLoader" ? moment : "Story01");
            game.PlayRun(new LaneBot(), seconds: 10);
        }

        if (moment is "Goal" or "Statistic")
        {
            TaskViewModel.Instance!.AddData(50_000, GameStateManager.Instance.SelectedLevelNode!.NestLevelData.TaskType);
            TaskViewModel.Instance!.EnterGoalZone();
            while (GameStateManager.Instance.StateMsg.UnlockedLevels == 1) game.Frames(1);
            if (moment == "Statistic") Reach(game, moment);
        }

        var documents = DatabaseService.Instance;
        string[] now =
        [
            JsonExtension.ToJson(documents.FindPlayer()),
            JsonExtension.ToJson(documents.FindInventory()),
            JsonExtension.ToJson(documents.FindState()),
        ];
        documents.Shutdown().Wait();
        Copy(game.DataFolder, kept.FullName);
        var files = new SaveFolder(kept.FullName);
        string[] saved =
        [
            JsonExtension.ToJson(files.Player.Load<Player>()!),
            JsonExtension.ToJson(files.Inventory.Load<Inventory>()!),
            JsonExtension.ToJson(files.State.Load<State>()!),
        ];
        Assert.Equal(now, saved);
        return (documents.FindPlayer().Gold, documents.FindState().UnlockedLevels);
    }

    private static void Copy(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from)) File.Copy(file, Path.Combine(to, Path.GetFileName(file)), overwrite: true);
    }

    private static void Reach(HeadlessGame game, string scene)
    {
        for (var i = 0; i < 1200 && Scene.Name != scene; i++) game.Frames(1);
        Assert.Equal(scene, Scene.Name);
    }
}
