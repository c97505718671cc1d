namespace Tallowen.Run.Tests.Totals;

public sealed class RunTotalsTests
{
    [Fact]
    public void An_endless_run_gets_faster_and_harder_with_its_metres_whatever_a_frame_steps_over()
    {
        using var game = new HeadlessScene();
        Scene.Load(nameof(ForestScene));
        game.Seconds(1);
        var (data, runner) = (GameData.Instance!, PlayerController.Instance!);
        (data.speedUpDistance, data.speedUpRatio, data.enemyGrowthDistance) = (500, 0.04f, 1000);
        var start = data.Distance;
        runner.Distance += 493 - start;
        game.Frames(1);
        Assert.Equal(1, Clock.NextScale);
        runner.Distance += 11;
        game.Frames(1);
        Assert.Equal((1.04f, GameData.HintState.SpeedHint), (Clock.NextScale, data.CurrentHintState));
        runner.Distance += 1000;
        game.Frames(1);
        Assert.Equal((1, GameData.HintState.EnemyHint), (data.EnemyGrowth, data.CurrentHintState));
        Assert.Equal(data.Distance * data.DataSource.DistanceScoreScale, data.Score);

        // What each step has lost of a metre is told at the end.
        var (counted, before) = (data.Distance, runner.Distance);
        for (var i = 0; i < 40; i++)
        {
            runner.Distance = before + (10.9f * (i + 1));
            game.Frames(1);
        }

        Assert.Equal(counted + 400, data.Distance);
        GameDataManager.GetInstance();
        data.UpdateStatisticData();
        Assert.Equal((int)runner.Distance, TaskViewModel.Instance!.DataOf(KPIType.Distance));
    }

    [Fact]
    public void The_serial_counts_for_the_task_of_the_ladder()
    {
        using var game = new HeadlessScene();
        GameDataSet.Instance.InitOnce();
        var manager = GameDataManager.GetInstance();
        manager.statisticData.levelModel = GameLevelModeType.EndlessMode;
        manager.ladderGroupTaskModel = new(GameDataSet.Instance.GetKPIConfig(KPIType.Score), 2500);
        Scene.Load(nameof(ForestScene));
        game.Seconds(1);
        GameData.Instance!.Score = 1250;
        Assert.Equal((true, 0.5f), (TaskViewModel.Instance!.EnableEndlessTask, TaskViewModel.Instance.TotalProgress));
    }

    [Fact]
    public void What_was_just_announced_goes_also_when_a_boss_comes()
    {
        using var game = new HeadlessScene();
        var data = new GameData { distanceHintDuration = 1, CurrentHintState = GameData.HintState.DistanceHint };
        game.Add(new SceneObject("Endless") { Components = [new LevelManager { levelType = LevelManager.LevelType.EndlessLevel }, data, new Boss()] });
        game.Seconds(1.1f);
        Assert.Equal(GameData.HintState.None, data.CurrentHintState);
    }

    [Theory]
    [InlineData(KPIType.CollectCoin, new[] { 100, 200, 300 }, new[] { 50f, 150, 250, 300 }, new[] { 0.165f, 0.495f, 0.835f, 1 }, "0123", 0.165f)]
    [InlineData(KPIType.TimeTicks, new[] { 120, 90, 60 }, new[] { 30f, 75, 105, 130 }, new[] { 1, 0.835f, 0.505f, 0 }, "3210", 0.833f)]
    public void Stars_stand_at_the_thirds_of_the_bar(KPIType type, int[] targets, float[] values, float[] bar, string stars, float firstShown)
    {
        using var game = new HeadlessScene();
        GameDataSet.Instance.Init();
        var tasks = new TaskViewModel
        {
            level = new() { TaskType = type, TaskTypeDescription = "{0}", TargetValueA = targets[0], TargetValueB = targets[1], TargetValueC = targets[2] },
        };
        game.Add(tasks);
        game.Frames(1);
        for (var i = 0; i < values.Length; i++)
        {
            tasks.UpdateData(values[i], type);
            Assert.Equal(bar[i], tasks.TotalProgress, 0.001f);
            if (i == 0) Assert.Equal(firstShown, tasks.ShownProgress, 0.001f);
            Assert.Equal(stars[i] - '0', tasks.ShownStars);
            GameTaskModel?[] all = [tasks.FirstTaskModel, tasks.SecondTaskModel, tasks.ThirdTaskModel];
            Assert.Equal(stars[i] - '0', all.Count(static task => task!.IsDone));
        }

        Assert.Equal(type == KPIType.TimeTicks ? 10 : 0, tasks.SecondsLate);

        // Half as much to do, and back.
        tasks.ResetTaskModelDifficulty(0.5f);
        tasks.ResetTaskModelDifficulty(0.5f);
        Assert.Equal(targets[1] / 2, tasks.SecondTaskModel!.MaxProgress);
        tasks.ResetTaskModelDifficulty(1);
        Assert.Equal(targets[1], tasks.SecondTaskModel.MaxProgress);
    }

    [Fact]
    public void Who_has_as_many_as_an_easier_task_tells_has_the_star()
    {
        using var game = new HeadlessScene();
        GameDataSet.Instance.Init();
        var tasks = new TaskViewModel
        {
            level = new() { TaskType = KPIType.KillEnemy, TaskTypeDescription = "{0}", TargetValueA = 8, TargetValueB = 10, TargetValueC = 13 },
        };
        game.Add(tasks);
        game.Frames(1);
        tasks.ResetTaskModelDifficulty(0.8f);
        for (var stars = 1; stars <= 3; stars++)
        {
            tasks.UpdateData(tasks.NextTarget, KPIType.KillEnemy);
            Assert.Equal(stars, tasks.ShownStars);
        }
    }

    private sealed class Boss : Component, IBossBattle
    {
        bool IBossBattle.IsFighting => true;

        public bool InVictoryWaitState() => false;

        public void ResetBossAI()
        {
        }

        public void ClearBullet()
        {
        }
    }
}
