namespace Tallowen.Run.Combat.Scoring;

/// <summary>Knows which hits of the runner are perfect, and pays for them: more for each that follows without a plain one between.</summary>
public sealed class PerfectAttackController : BindableComponent
{
    public const string BindName = "PerfectAttackModel";

    /// <summary>Paid for the first of a row, and added for each further one.</summary>
    public int baseScore = 100;
    public int increaseScore = 50;

    /// <summary>All of this run.</summary>
    public int perfectAttackNumber;

    /// <summary>Seconds that the praise stays, and the score beside it.</summary>
    public float displayDuration = 1;
    public float scoreDisplayDuration = 1;
    public float perfectCoinNumber = 2;

    /// <summary>A moment of slow motion with each; when it ends, coins fly.</summary>
    public required TimeScaleController timeController;
    public Vector3 wreckOffset = new(0, 1, 1.5f);

    /// <summary>Every hit is perfect.</summary>
    public bool mustPerfect;

    private const int PerfectLook = 2;

    private Timer timer;
    private Timer scoreDisplayTimer;
    private bool perfectAttack;

    public bool PerfectDisplayActive { get; private set => SetProperty(ref field, value); }

    public bool PerfectComboEnabled { get; private set => SetProperty(ref field, value); }

    public int ComboNumber { get; private set => SetProperty(ref field, value); }

    public float PerfectScore { get; private set => SetProperty(ref field, value); }

    public bool DisplayScore { get; private set => SetProperty(ref field, value); }

    public int PerfectAnimation { get; private set => SetProperty(ref field, value); }

    public AnimatorTrigger AnimationTrigger { get; } = new();

    /// <summary>The next hit is perfect.</summary>
    public void SetPerfectAttack() => perfectAttack = true;

    /// <summary>Whether a hit made now is perfect; uses up what <see cref="SetPerfectAttack"/> has promised.</summary>
    public bool PerfectAttackCheck()
    {
        if (mustPerfect) return true;
        var isPerfect = perfectAttack;
        perfectAttack = false;
        return isPerfect;
    }

    /// <summary>Reports a hit that was taken.</summary>
    public void ApplyPerfectAttack(bool isPerfect, bool targetIsDead)
    {
        if (!isPerfect && !mustPerfect)
        {
            PerfectDisplayActive = PerfectComboEnabled = false;
            InterruptePerfectCombo();
            return;
        }

        timer.Reset();
        perfectAttackNumber++;
        PerfectDisplayActive = true;
        PerfectAnimation = PerfectLook;
        if (GameData.Instance is { } run) Pay(run);
        ComboNumber++;
        ChargePower();
        PerfectComboEnabled = true;
        AnimationTrigger.SetTrigger();
        timeController.EnableTimeScale(true);
        if (TaskViewModel.Instance is { } tasks)
        {
            if (targetIsDead) tasks.AddData(1, KPIType.PerfectKillEnemy);
            tasks.UpdateDataWithMax(ComboNumber, KPIType.PerfectComboKillEnemy);
        }

        PayAbilities(targetIsDead);
    }

    /// <summary>Brings the weapon's power nearer, if perfect hits charge it.</summary>
    public void ChargePower() => PowerUpItemCreator.Instance?.AddConditionNumber(
        1, PowerUpItemCreator.ConditionType.PerfectCombo, ItemEffectManager.Instance?.HasEffect(nameof(EffectType.PerfectPlayerStateEffect)) == true);

    /// <summary>Ends the row.</summary>
    public void InterruptePerfectCombo()
    {
        ComboNumber = 0;
        PowerUpItemCreator.Instance?.UpdateConditionNumber(0, PowerUpItemCreator.ConditionType.PerfectCombo);
    }

    protected override void OnCreate()
    {
        BindingManager.Instance.AddSource(this, BindName);
        timer = new Timer(displayDuration);
        scoreDisplayTimer = new Timer(scoreDisplayDuration);
        timeController.ScaleEnd += ThrowCoins;
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        if (PerfectDisplayActive)
        {
            timer.Update();
            if (timer.IsEnd)
            {
                PerfectDisplayActive = PerfectComboEnabled = false;
                timer.Reset();
            }
        }

        if (!DisplayScore) return;
        scoreDisplayTimer.Update();
        if (!scoreDisplayTimer.IsEnd) return;
        DisplayScore = false;
        scoreDisplayTimer.Reset();
    }

    private void Pay(GameData run)
    {
        PerfectScore = baseScore + (ComboNumber * increaseScore);
        run.Score += GameData.CalculateFloatScore(PerfectScore);
        run.GoldNumber += GameData.CalculateFloatGold(perfectCoinNumber);
        DisplayScore = true;
    }

    /// <summary>What heroes and pets add to a perfect hit; it isn't multiplied again.</summary>
    private void PayAbilities(bool targetIsDead)
    {
        if (GameData.Instance is not { DataSource: var sheet } run) return;
        var score = targetIsDead ? sheet.GetFloatParameter(ModifyDataType.PerfectKillExtraScore) : 0;
        var coins = sheet.GetFloatParameter(ModifyDataType.PerfectAttackExtraCoin);
        run.Score += score;
        run.GoldNumber += coins;
        if (ScoreAddController.Instance is not { } gains) return;
        gains.AddCoinItem((int)coins);
        gains.AddScoreItem((int)score);
    }

    private void ThrowCoins() => GameElementSplineMove.Instance?.ApplyCoinExplode(wreckOffset, Owner, ignoreTimeScale: false, moveToTrackTarget: false);
}
