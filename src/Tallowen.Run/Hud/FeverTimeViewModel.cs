namespace Tallowen.Run.Hud;

/// <summary>The street warms up with what the runner collects and whom he beats.</summary>
public sealed class FeverTimeViewModel : BindableComponent
{
    public const string SourceName = nameof(FeverTimeViewModel);

    /// <summary>Energy of a full gauge.</summary>
    public float conditionValue = 100;

    /// <summary>The gauge shows so many times what there is.</summary>
    public float viewDataScale = 1;

    private float currentValue;

    /// <summary>There is enough; told with each change from then on.</summary>
    public event Action? ConditionSatisfied;

    public static FeverTimeViewModel? Instance => Scene.Find<FeverTimeViewModel>();

    public float CurrentValue
    {
        get => currentValue;
        set
        {
            if (currentValue == value) return;
            currentValue = value;
            if (currentValue >= conditionValue) ConditionSatisfied?.Invoke();
            FeverTimeProgress = Maths.Clamp01(viewDataScale * currentValue / conditionValue);
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float FeverTimeProgress { get; private set => SetProperty(ref field, value); }

    protected override void OnStart() => BindingManager.Instance.AddSource(this, SourceName);

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);
}
