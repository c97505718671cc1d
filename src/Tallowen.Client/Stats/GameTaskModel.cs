namespace Tallowen.Client.Stats;

/// <summary>A task on one statistic of a run: how far it has come, whether it is done, and how the screen says so.</summary>
public sealed class GameTaskModel : BindableObject
{
    /// <summary>Only counts, as the record of a run does: nobody sees its texts.</summary>
    public bool isRecord;

    private readonly KPIType dataType;
    private readonly KPICompleteFunction completeFunction = KPICompleteFunction.Never;
    private float currentDoneProgress;
    private float maxProgress;
    private bool isDone;
    private string formater = "";
    private string? progressDesc = "";
    private bool hasCounted;

    public GameTaskModel()
    {
    }

    public GameTaskModel(KPIConfig? config, float targetValue)
    {
        if (config is null) return;
        dataType = config.Type;
        completeFunction = config.Function;
        MaxProgress = targetValue;
        RewardsList = [];
    }

    public KPIType DataType => dataType;

    public float CurrentDoneProgress
    {
        get => currentDoneProgress;
        set
        {
            var before = (MathF.Round(currentDoneProgress), isDone);
            if (!SetProperty(ref currentDoneProgress, value)) return;
            IsDone = CheckDone();
            if (isRecord || (hasCounted && before == (MathF.Round(value), isDone))) return;
            hasCounted = true;
            progressDesc = null;
            NotifyPropertyChanged(nameof(ProgressDesc));
        }
    }

    public float MaxProgress
    {
        get => maxProgress;
        set
        {
            if (!SetProperty(ref maxProgress, value)) return;
            if (hasCounted) IsDone = CheckDone();
            Description = $"{value}";
            ProgressDesc = $"<color=yellow>{(int)currentDoneProgress}</color>/{(int)value}";
        }
    }

    public bool IsDone
    {
        get => isDone;
        private set
        {
            if (SetProperty(ref isDone, value)) FxPlayEvent.SetTrigger();
        }
    }

    public string Description { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>Written when somebody reads it: most of a run nobody does.</summary>
    public string ProgressDesc
    {
        get => progressDesc ??= dataType == KPIType.GoalZone ? Description : DescribeProgress();
        private set => SetProperty(ref progressDesc, value);
    }

    public string IconName { get; private set => SetProperty(ref field, value); } = "";

    public string TaskIconName { get; private set => SetProperty(ref field, value); } = "";

    public int TargetValue { get; private set => SetProperty(ref field, value); }

    public ObservableList<RewardItemModel>? RewardsList { get; set => SetProperty(ref field, value); }

    /// <summary>Given whenever the task is done or undone.</summary>
    public AnimatorTrigger FxPlayEvent { get; } = new();

    /// <summary>What was reached, as it stands out on paper: green when it is enough.</summary>
    public static string OnPaper(int value, bool isEnough) => $"<color={(isEnough ? "#178A3C" : "#E02F3C")}>{value}</color>";

    public bool CheckDone() => CheckDone(maxProgress);

    /// <summary>The same against another target.</summary>
    public bool CheckDone(float overrideTargetValue) => completeFunction switch
    {
        KPICompleteFunction.Less => currentDoneProgress < overrideTargetValue,
        KPICompleteFunction.LessEqual => currentDoneProgress <= overrideTargetValue,
        KPICompleteFunction.Greater => currentDoneProgress > overrideTargetValue,
        KPICompleteFunction.GreaterEqual => currentDoneProgress >= overrideTargetValue,
        KPICompleteFunction.Equal => currentDoneProgress == overrideTargetValue,
        KPICompleteFunction.NotEqual => currentDoneProgress != overrideTargetValue,
        KPICompleteFunction.Always => true,
        _ => false,
    };

    public void DataUpdateNotify(float value, bool onlyApplyMax) => CurrentDoneProgress = onlyApplyMax ? Math.Max(value, currentDoneProgress) : value;

    public void DataAddNotify(float value) => CurrentDoneProgress += value;

    /// <param name="desc">A text with one place: for the target, and for the progress.</param>
    /// <param name="iconName">Stands beside it.</param>
    public void UpdateDescIconName(string desc, string iconName)
    {
        var color = dataType == KPIType.TimeTicks ? "white" : "red";
        ProgressDesc = dataType == KPIType.GoalZone ? desc : Format.Safe(desc, $"<color={color}>{currentDoneProgress}</color>/{maxProgress}");
        Description = Format.Safe(desc, maxProgress);
        IconName = TaskIconName = iconName;
        formater = desc;
    }

    public void UpdateTargetValue(int targetValue) => TargetValue = targetValue;

    private string DescribeProgress()
    {
        var (value, target) = (MathF.Round(currentDoneProgress), MathF.Round(maxProgress));
        var text = !isDone ? $"<color=red>{value}</color>/{target}"
            : dataType == KPIType.TimeTicks ? $"<color=white>{value}</color>/{target}"
            : $"<color=#00ff36ff>{value}/{target}</color>";
        return formater.Length == 0 ? text : Format.Safe(formater, text);
    }
}
