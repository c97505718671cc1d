namespace Tallowen.Menus.Tests.Runs;

public sealed class TurmoilTests
{
    private const float LongestStand = 25;

    [Theory]
    [InlineData(nameof(ForestScene), GameLevelModeType.EndlessMode)]
    [InlineData("Story02", GameLevelModeType.StoryMode)]
    public void Effects_skills_pauses_riddles_and_deaths_in_any_order_never_stop_a_run(string scene, GameLevelModeType mode)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        RandomStream chance = new(5);
        LaneBot bot = new();
        var (stands, before) = (0, 0f);
        for (var second = 0; second < 240; second++)
        {
            if (Scene.Name != scene)
            {
                GameDataManager.GetInstance().statisticData.levelModel = mode;
                game.LoadScene(scene);
            }

            Disturb(game, chance);
            game.PlayRun(bot, seconds: 1);
            var way = PlayerController.Instance?.Distance ?? 0;
            stands = way == before && FPSModeController.Instance is not { EnableFpsMode: true } ? stands + 1 : 0;
            before = way;
            Assert.True(stands < LongestStand, $"He stands still in {PlayerController.Instance?.Hsm.CurrentStateName} at {way} m");
        }
    }

    private static void Disturb(HeadlessGame game, RandomStream chance)
    {
        var (runner, level) = (PlayerController.Instance!, LevelStateMachine.GetInstance()!);
        if (GamePropManager.Instance is { OverPropPanelEnable: true } offer)
        {
            if (!chance.Chance(0.6f)) return;
            offer.ReviveCommand.Execute();
            offer.ReviveCommand.Execute();
            return;
        }

        if (PutQuestionViewModel.Instance is { EnableMask: false } board && level.IsPaused) Answer(board, chance);
        if (GameResumeViewModel.Instance is { PausePanelEnable: true } pause) pause.ResumeCommand.Execute();
        if (level.IsPaused || SequenceSimulator.Instance is not null || TaskViewModel.Instance!.HasReachedGoal || runner.IsVictory) return;
        switch (chance.Next(0, 12))
        {
            case 0: game.Press(Key.Escape); break;
            case 1: game.Press(Key.E); break;
            case 2: game.Press(Key.Space); break;
            case 3: game.Press(Key.B); break;
            case 4 or 5:
                ItemEffectManager.Instance!.AddEffect($"{(EffectType)chance.Next(0, (int)EffectType.Random)}", EffectDisplayType.Collected, force: false);
                break;
            case 6 when !runner.IsDead
                && runner.Hsm.CurrentStateName is not (PlayerControllerStateName.ShowState or PlayerControllerStateName.VictoryViewState):
                runner.ForceChangeState(PlayerControllerStateName.CrashState);
                break;
            case 7:
                level.ChangeState(LevelStateMachine.Pause);
                PutQuestionViewModel.Instance!.EnterQuestionBoard(static () => LevelStateMachine.GetInstance()?.ChangeState(LevelStateMachine.Normal));
                break;
        }
    }

    private static void Answer(PutQuestionViewModel board, RandomStream chance)
    {
        if (board.SelectFinish) board.ExitCommand.Execute();
        else if (board.AnswerSuccess) board.RewardItemList[0].ClickCommand.Execute();
        else if (board.AnswerItems.Count > 0) chance.Pick(board.AnswerItems).SelectedCommand.Execute();
    }
}
