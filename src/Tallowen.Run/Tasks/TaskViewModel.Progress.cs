namespace Tallowen.Run.Tasks;

/// <content>The tasks of the level, and how their stars fill the bar.</content>
public sealed partial class TaskViewModel
{
    private const float Third = 0.33f;

    private void SetUpTasks()
    {
        var manager = GameDataManager.Instance;
        if (manager?.statisticData.levelModel == GameLevelModeType.EndlessMode)
        {
            if (manager.ladderGroupTaskModel is { } ladder) SetUpLadder(ladder);
        }
        else if (level is not null && GameDataSet.Instance.GetKPIConfig(level.TaskType) is { } kpi)
        {
            SetUpStars(kpi, level);
        }
    }

    private void SetUpStars(KPIConfig kpi, LevelData level)
    {
        (setUpTargets[0], setUpTargets[1], setUpTargets[2]) = (level.TargetValueA, level.TargetValueB, level.TargetValueC);
        (FirstTaskModel, SecondTaskModel, ThirdTaskModel) = (Make(level.TargetValueA), Make(level.TargetValueB), Make(level.TargetValueC));
        foreach (var reward in level.FixedRewards) FirstTaskModel.RewardsList!.Add(new RewardItemModel(reward));
        Listen(ThirdTaskModel);
        currentTaskModelContainer.Add(kpi.Type, [FirstTaskModel, SecondTaskModel, ThirdTaskModel]);

        GameTaskModel Make(int target)
        {
            var task = new GameTaskModel(kpi, target);
            task.UpdateDescIconName(level.TaskTypeDescription, level.TaskTypeIconName);
            task.UpdateTargetValue(target);
            return task;
        }
    }

    private void SetUpLadder(GameTaskModel ladder)
    {
        EnableEndlessTask = DisableTaskView = true;
        FirstTaskModel = SecondTaskModel = ThirdTaskModel = ladder;
        Array.Fill(setUpTargets, ladder.MaxProgress);
        Listen(ladder);
        currentTaskModelContainer.Add(ladder.DataType, [ladder]);
    }

    /// <summary>The last one to hear of a value, so all have it.</summary>
    private void Listen(GameTaskModel task)
    {
        listenedTask = task;
        task.PropertyChanged += OnTaskChanged;
    }

    private void OnTaskChanged(object sender, string? property)
    {
        if (property == nameof(GameTaskModel.CurrentDoneProgress)) UpdateProgress();
    }

    /// <summary>A second that has begun counts: who reads the limit still has the star.</summary>
    private static float Told(GameTaskModel task) => task.DataType == KPIType.TimeTicks ? MathF.Ceiling(task.CurrentDoneProgress) : task.CurrentDoneProgress;

    private void UpdateProgress()
    {
        if (FirstTaskModel is not { MaxProgress: > 0 } first || SecondTaskModel is not { } second || ThirdTaskModel is not { } third) return;
        var (value, a, b, c) = (third.CurrentDoneProgress, first.MaxProgress, second.MaxProgress, third.MaxProgress);
        CurrentValue = (int)MathF.Round(Told(third));
        IsCounting |= CurrentValue > 0;

        // An easier target may lie between two numbers: only the upper one reaches it.
        NextTarget = (int)MathF.Ceiling(NextOf(first, second, third).MaxProgress);
        TotalProgress = EnableEndlessTask ? Maths.Clamp01(value / c)
            : first.DataType == KPIType.TimeTicks ? OfTime()
            : !Reaches(first) ? Third * Maths.Clamp01(value / a)
            : !Reaches(second) ? Third + (Third * Share(value - a, b - a))
            : Maths.Clamp01(0.67f + (Third * Share(value - b, c - b)));
        ShownStars = Reaches(third) ? 3 : Reaches(second) ? 2 : Reaches(first) ? 1 : 0;
        ShownProgress = first.DataType == KPIType.TimeTicks ? LeftOfTime() : TotalProgress;
        SecondsLate = first.DataType == KPIType.TimeTicks && ShownStars == 0 ? CurrentValue - NextTarget : 0;

        // The quicker the better: the bar begins full.
        float OfTime() => !Reaches(first) ? 0
            : !Reaches(second) ? 0.67f - (Third * Share(value - b, a - b))
            : Reaches(third) ? 1
            : 1 - (Third * Share(value - c, b - c));

        float LeftOfTime() => Reaches(third) ? 1 - (Share(value, c) / 3)
            : Reaches(second) ? (2 - Share(value - c, b - c)) / 3
            : Reaches(first) ? (1 - Share(value - b, a - b)) / 3 : 0;

        // Time runs the other way: a star that is lost makes room for the easier one.
        static GameTaskModel NextOf(GameTaskModel first, GameTaskModel second, GameTaskModel third) => first.DataType == KPIType.TimeTicks
            ? Reaches(third) ? third : Reaches(second) ? second : first
            : !Reaches(first) ? first : !Reaches(second) ? second : third;

        // The value is told before the task looks whether it is done.
        static bool Reaches(GameTaskModel task) => task.CheckDone();

        static float Share(float done, float all) => all <= 0 ? 1 : Maths.Clamp01(done / all);
    }
}
