namespace Tallowen.Tools.Runs;

/// <summary>One run of a bot in a scene, without a window and without the menus around it.</summary>
internal static class TrialRun
{
    private const float LongestEpisode = 300;

    public static string[] Episodes => [.. SceneDefinition.All.OfType<StoryScene>().Select(static scene => scene.Name)];

    /// <summary>As <see cref="Play"/>, until he falls or reaches the goal.</summary>
    /// <param name="scene">The episode.</param>
    /// <param name="player">Who plays.</param>
    /// <param name="seed">Of the game's chance.</param>
    /// <param name="strength">How much of the recommended attack he has.</param>
    /// <param name="weapon">In his hand; null is one without a power of its own.</param>
    public static IEnumerable<PlayerController> PlayEpisode(string scene, HumanHands player, int seed, float strength, string? weapon = null)
    {
        foreach (var runner in Play(scene, player, seed, LongestEpisode, strength: strength, weapon: weapon))
        {
            yield return runner;
            if (runner.IsDead || TaskViewModel.Instance is { HasReachedGoal: true }) yield break;
        }
    }

    /// <summary>Loads the scene and gives the runner after each frame, for so many seconds at most.</summary>
    /// <param name="scene">Whose road it is.</param>
    /// <param name="player">Who plays.</param>
    /// <param name="seed">Of the game's chance.</param>
    /// <param name="seconds">When the run is broken off.</param>
    /// <param name="attack">The hero's; null is what the table recommends for the level.</param>
    /// <param name="strength">How much of the recommended attack he has.</param>
    /// <param name="weapon">In his hand; null is one without a power of its own.</param>
    public static IEnumerable<PlayerController> Play(
        string scene, HumanHands player, int seed, float seconds, float? attack = null, float strength = 1, string? weapon = null)
    {
        RunningGame.Start(seed);
        Application.DataFolder = Path.Combine(Path.GetTempPath(), "tallowen-roads");
        GameDataSet.Instance.InitOnce();
        var level = LevelManager.RowOf(scene);
        if (level is not null) GameStateManager.Instance.SelectedLevelNode = new LevelNodeInfo(level);
        RunTuning.Instance.Attack = attack ?? (level?.adviceAttack * strength);
        RunTuning.Instance.Weapon = weapon;

        // As if he had just run there: no greeting first.
        _ = RunTally.Instance.Repeats(scene);
        Scene.Load(scene);
        var input = new InputFrame();
        while (Clock.Time < seconds)
        {
            input.Clear();
            player.Play(input);
            GameLoop.RunFrame(input);
            if (PlayerController.Instance is { Hsm: not null } runner) yield return runner;
        }
    }
}
