/*
 * Checks what pauses a run, what ends the pause and how the pause panel colours the progress. The
 * run is paused by minimising the window, by losing the focus or with Escape; Escape also ends the
 * pause, after which the tests wait five seconds so that the countdown can finish. The colour test
 * builds its own small scene from a TaskViewModel and a PausePanelModel.
 */
namespace Tallowen.Run.Tests.Panels;

public sealed class PauseTests
{
    [Fact]
    public void A_minimised_window_pauses_the_run_until_the_player_goes_on()
    {
        using var run = HeadlessRun.On("middle  ..............................");
        run.Seconds(1);
        Application.Paused = true;
        run.Frames(2);
        // Taken when the pause has set in, and compared after a second minimised and another
        // restored: the window's return alone must not let him run on.
        var at = run.Runner.Owner.WorldPosition;
        run.Seconds(1);
        Application.Paused = false;
        run.Seconds(1);
        Assert.Equal((true, at), (GameResumeViewModel.Instance!.PausePanelEnable, run.Runner.Owner.WorldPosition));
        run.Press(Key.Escape);
        run.Seconds(5);
        Assert.True(run.Runner.Owner.WorldPosition.Z > at.Z + 5);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_player_who_turns_to_another_program_finds_the_run_paused(bool isRepeatable, bool isPaused)
    {
        using var run = HeadlessRun.On("middle  ..............................");
        Application.IsRepeatable = isRepeatable;
        run.Seconds(1);
        Application.HasFocus = false;
        run.Frames(2);
        Assert.Equal(isPaused, GameResumeViewModel.Instance!.PausePanelEnable);
        // A repeatable run goes on without the focus, so there is no pause to end.
        if (!isPaused) return;

        // Desktops differ in when they give the focus back: who presses a key is there.
        run.Press(Key.Escape);
        run.Seconds(5);
        Assert.False(GameResumeViewModel.Instance.PausePanelEnable || LevelStateMachine.GetInstance()!.IsPaused);
    }

    [Fact]
    public void After_a_pause_the_gong_goes_also_while_a_lesson_holds_the_run()
    {
        using var run = HeadlessRun.On("middle  ..............................");
        run.Seconds(1);
        // The lesson's tag keeps the time scale at 0 to the end, so the countdown after the second
        // Escape has to finish without scaled time.
        TimeController.GetInstance()!.SetTimeScale(TutorialManager.TimeScaleTag, 0);
        run.Press(Key.Escape);
        run.Press(Key.Escape);
        run.Seconds(5);
        Assert.Equal((false, false), (GameResumeViewModel.Instance!.EnableDownCount, GameResumeViewModel.Instance.EnableInputMask));
    }

    /// <summary>Seconds are good as long as a star is lit, all else once there is none left to earn.</summary>
    [Theory]
    [InlineData(KPIType.TimeTicks, 30, 10, 25, true)]
    [InlineData(KPIType.TimeTicks, 30, 10, 31, false)]
    [InlineData(KPIType.CollectCoin, 10, 30, 25, false)]
    [InlineData(KPIType.CollectCoin, 10, 30, 31, true)]
    public void The_pause_marks_what_is_good_in_green(KPIType type, int first, int last, int value, bool isGreen)
    {
        using var game = new HeadlessScene();
        GameDataSet.Instance.Init();
        // For seconds the limits fall, 30, 20, 10: 25 still keeps the first, 31 none. For coins
        // they rise, 10, 20, 30: 25 leaves the last to earn, 31 leaves nothing.
        var tasks = new TaskViewModel
        {
            level = new() { TaskType = type, TaskTypeDescription = "{0}", TargetValueA = first, TargetValueB = 20, TargetValueC = last },
        };
        var pause = new PausePanelModel();
        game.Add(new SceneObject("Run") { Components = [tasks, pause] });
        game.Frames(1);
        tasks.UpdateData(value, type);
        pause.Init();
        Assert.Equal(isGreen, pause.Progress.Contains("#178A3C"));
    }
}
