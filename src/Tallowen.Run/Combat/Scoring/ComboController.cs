namespace Tallowen.Run.Combat.Scoring;

/// <summary>Counts the runner's hits that follow each other quickly, and pays for them when the row ends.</summary>
public sealed class ComboController : BindableComponent
{
    public const string BindName = "ComboModel";

    /// <summary>Paid for two hits.</summary>
    public int baseScore = 10;

    /// <summary>Added for each further one.</summary>
    public int increaseScore = 5;

    /// <summary>Seconds in which the next hit has to come.</summary>
    public float spanTime = 1;

    /// <summary>Seconds after a hit before the bonus so far is shown.</summary>
    public float comboScoreShowTime = 0.5f;

    private Timer timer;
    private Timer obstacleComboTimer;
    private int currentObstacleComboNumber;

    public int ComboNumber { get; private set => SetProperty(ref field, value); }

    /// <summary>The longest of this run.</summary>
    public int MaxComboNumber
    {
        get;
        private set
        {
            if (SetProperty(ref field, value)) TaskViewModel.Instance?.UpdateData(value, KPIType.ComboNumber);
        }
    }

    public bool EnableStepComboScore { get; private set => SetProperty(ref field, value); }

    /// <summary>What the running combo would pay now.</summary>
    public int StepComboScore { get; private set => SetProperty(ref field, value); }

    /// <summary>All that combos have paid in this run.</summary>
    public int ComboScore { get; private set => SetProperty(ref field, value); }

    public bool EnableComboDisplay { get; private set => SetProperty(ref field, value); }

    public AnimatorTrigger ComboAnimation { get; } = new();

    /// <summary>The runner has hit something.</summary>
    public void DamagedTarget(SceneObject target)
    {
        if (target.Get<IMultipleElement>() is { } obstacle)
        {
            DamagedObstacle(obstacle);
            return;
        }

        if (timer.IsEnd && ComboNumber > 1) return;
        if (!timer.IsEnd && ComboNumber >= 2)
        {
            EnableComboDisplay = true;
            ComboAnimation.SetTrigger();
        }

        ComboNumber++;
        HideStep();
        if (ComboNumber >= 2 && ComboNumber > MaxComboNumber) MaxComboNumber = ComboNumber;
        timer.Reset();
    }

    /// <summary>A skill has hit something.</summary>
    public void DamagedGameElements(IDamageable? target)
    {
        if (target is IMultipleElement obstacle and not IEnemy) DamagedObstacle(obstacle);
    }

    /// <summary>Ends the combo and pays it.</summary>
    public void InterrupteCombo()
    {
        var bonus = BonusOf(ComboNumber);
        ComboScore += bonus;
        if (GameData.Instance is { } run) run.Score += GameData.CalculateFloatScore(bonus);
        ComboNumber = 0;
        EnableComboDisplay = false;
        HideStep();
    }

    public void BindAttackBox(params ReadOnlySpan<AttackBox> boxes)
    {
        foreach (var box in boxes) box.DamageEvent += DamagedTarget;
    }

    public void UnBindAttackBox(params ReadOnlySpan<AttackBox> boxes)
    {
        foreach (var box in boxes) box.DamageEvent -= DamagedTarget;
    }

    protected override void OnCreate()
    {
        BindingManager.Instance.AddSource(this, BindName);
        timer = obstacleComboTimer = new Timer(spanTime);
        timer.IncreaseTimer(spanTime);
        obstacleComboTimer.IncreaseTimer(spanTime);
        if (Owner.Get<PlayerController>() is not { } runner) return;
        if (runner.rollingConfig.attackBox is { } slide) BindAttackBox(slide);
        if (runner.impactConfig.attackBox is { } impact) BindAttackBox(impact);
        if (runner.availableTargets is { } strikes) strikes.OnDamageEvent += DamagedTarget;
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        timer.Update();
        obstacleComboTimer.Update();
        if (timer.IsEnd && ComboNumber != 0) InterrupteCombo();
        if (obstacleComboTimer.IsEnd && currentObstacleComboNumber != 0)
        {
            currentObstacleComboNumber = 0;
            PowerUpItemCreator.Instance?.UpdateConditionNumber(0, PowerUpItemCreator.ConditionType.DamageObstacleCombo);
        }

        if (timer.IsEnd || !timer.Exceed(comboScoreShowTime) || EnableStepComboScore) return;
        EnableStepComboScore = true;
        StepComboScore = BonusOf(ComboNumber);
    }

    private int BonusOf(int hits) => hits < 2 ? 0 : baseScore + ((hits - 2) * increaseScore);

    private void HideStep() => (EnableStepComboScore, StepComboScore) = (false, 0);

    /// <summary>Things count apart from enemies; the first of a row counts one, however many it is made of.</summary>
    private void DamagedObstacle(IMultipleElement obstacle)
    {
        var powers = PowerUpItemCreator.Instance;
        if (obstacleComboTimer.IsEnd)
        {
            currentObstacleComboNumber = 1;
            powers?.UpdateConditionNumber(1, PowerUpItemCreator.ConditionType.DamageObstacleCombo);
        }
        else
        {
            currentObstacleComboNumber += obstacle.ElementCount;
            powers?.AddConditionNumber(obstacle.ElementCount, PowerUpItemCreator.ConditionType.DamageObstacleCombo, perfectEffect: false);
        }

        obstacleComboTimer.Reset();
    }
}
