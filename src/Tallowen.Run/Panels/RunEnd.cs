namespace Tallowen.Run.Panels;

/// <summary>Takes the bow after a run, lost or won, and begins the next one.</summary>
public sealed class RunEnd : Component, IReviveOffers, IResultSource
{
    /// <summary>Real seconds that the result is shown.</summary>
    public float showTime = 2.2f;

    private Timer timer;
    private bool isOver;

    public static RunEnd? Instance => Scene.Find<RunEnd>();

    /// <summary>The runner has no hearts left.</summary>
    public bool OverPropPanelEnable
    {
        get => isOver;
        set
        {
            if (!value || isOver) return;
            RunTally.Instance.Deaths++;
            Show(hasWon: false);
        }
    }

    public IEnumerable<(string Name, object Value)> Results
    {
        get
        {
            var tally = RunTally.Instance;
            yield return ("distance", (int)(tally.Distance + Distance));
            yield return ("gold", (int)(tally.Gold + Gold));
            yield return ("deaths", tally.Deaths);
            if (tally.Goals > 0) yield return ("goals", tally.Goals);
        }
    }

    private static float Distance => PlayerController.Instance?.Distance ?? 0;

    private static double Gold => GameData.Instance?.GoldNumber ?? 0;

    public void AddGameOverProps()
    {
    }

    /// <summary>Ends this run and begins anew at once.</summary>
    public static void Restart()
    {
        RunTally.Instance.Add(Distance, Gold);
        RunTally.Instance.IsRepeated = true;

        // Ends the pause with all that it holds.
        LevelStateMachine.GetInstance()?.ChangeState(LevelStateMachine.Normal);
        Scene.Load(Scene.Name);
    }

    protected override void OnStart()
    {
        if (TaskViewModel.Instance is { } tasks) tasks.LevelLeft += Win;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isOver) return;
        timer.Update();
        if (!timer.IsEnd) return;
        isOver = false;
        Restart();
    }

    private void Win()
    {
        if (isOver) return;
        RunTally.Instance.Goals++;
        Show(hasWon: true);
    }

    private void Show(bool hasWon)
    {
        isOver = true;
        timer = new Timer(showTime, ignoreScale: true);
        if (!hasWon) GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Lose);
        if (Scene.Find<RunHudModel>() is { } hud) hud.ShowResult(hasWon);
    }
}
