using Tallowen.Core;
using Tallowen.Data;
using Tallowen.Engine;
using Tallowen.Engine.Hosting;
using Tallowen.Engine.Inputs;

namespace Tallowen.Tools.Runs;

/// <summary>One run of a bot in a scene, without a window and without the menus around it.</summary>
internal static class TrialRun
{
    /// <summary>Loads the scene and gives the runner after each frame, for so many seconds at most.</summary>
    /// <param name="scene">Whose road it is.</param>
    /// <param name="player">Who plays.</param>
    /// <param name="seed">Of the game's chance.</param>
    /// <param name="seconds">When the run is broken off.</param>
    /// <param name="attack">The hero's; null is what the table recommends for the level.</param>
    /// <param name="strength">How much of the recommended attack he has.</param>
    public static IEnumerable<PlayerController> Play(string scene, HumanHands player, int seed, float seconds, float? attack = null, float strength = 1)
    {
        RunningGame.Start(seed);
        Application.DataFolder = Path.Combine(Path.GetTempPath(), "tallowen-roads");
        GameDataSet.Instance.InitOnce();
        var level = LevelManager.RowOf(scene);
        if (level is not null) GameStateManager.Instance.SelectedLevelNode = new LevelNodeInfo(level);
        RunTuning.Instance.Attack = attack ?? (level?.adviceAttack * strength);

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
