namespace Tallowen.Run.Panels;

/// <summary>Takes the bow after a run that began without the menus, lost or won, and begins the next one.</summary>
public sealed class RunEnd : Component, IResultSource
{
    /// <summary>Real seconds that the result is shown.</summary>
    public float showTime = 2.2f;

    private Timer timer;
    private bool isOver;

    public IEnumerable<(string Name, object Value)> Results
    {
        get
        {
            var tally = RunTally.Instance;
            yield return ("distance", (int)(tally.Distance + Distance));
            yield return ("deaths", tally.Deaths);

            // In the middle of a run that began in the menus it counts how far the player has come.
            if (GameStateManager.Instance is { SelectedLevelNode: not null, Results: var results })
            {
                foreach (var figure in results) yield return figure;
                yield break;
            }

            yield return ("gold", (int)(tally.Gold + Gold));
            if (tally.Goals > 0) yield return ("goals", tally.Goals);
            if (TaskViewModel.Instance is not { HasTask: true }) yield break;
            yield return ("won", tally.Stars > 0 ? 1 : 0);
            yield return ("stars", tally.Stars);
        }
    }

    private static float Distance => PlayerController.Instance?.Distance ?? 0;

    private static double Gold => GameData.Instance?.GoldNumber ?? 0;

    /// <summary>Ends this run and begins anew at once.</summary>
    public static void Restart()
    {
        RunTally.Instance.Add(Distance, Gold);

        // Ends the pause with all that it holds.
        LevelStateMachine.GetInstance()?.ChangeState(LevelStateMachine.Normal);
        Scene.Load(Scene.Name);
    }

    protected override void OnStart()
    {
        if (TaskViewModel.Instance is { } tasks) tasks.LevelLeft += Show;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isOver) return;
        timer.Update();
        if (!timer.IsEnd) return;
        isOver = false;
        Restart();
    }

    private void Show()
    {
        var hasWon = TaskViewModel.Instance is { HasReachedGoal: true };
        isOver = true;
        timer = new Timer(showTime, ignoreScale: true);
        if (GameGUIInstance.Instance?.pauseButton is { } pause) pause.Active = false;
        if (hasWon)
        {
            RunTally.Instance.Goals++;
            RunTally.Instance.Stars = Math.Max(RunTally.Instance.Stars, TaskViewModel.Instance!.Stars);
        }
        else
        {
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Lose);
        }

        if (Scene.Find<RunHudModel>() is { } hud) hud.ShowResult(hasWon);
    }
}
