using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Combat.Counter;

/// <summary>Leads the runner through an exchange of moves and blows: asks for answers, counts them against the time, and tells both how it ended.</summary>
public sealed partial class CounterController : BindableComponent
{
    public const string BindName = nameof(CounterController);

    /// <summary>Seconds without double taps after taps have ended.</summary>
    public const float BossDisableTapTime = 1;
    public const float ThiefDisableTapTime = 0.25f;

    /// <summary>Seconds from a wrong swipe to the blow.</summary>
    public float inputWaitTime = 1;

    /// <summary>Seconds that praise or blame stays.</summary>
    public float missDuration = 1;
    public float delayExitBossCounterDuration = 4;
    public float multipleTouchDuration = 4;
    public Vector2 animationSpeedRange = new(1, 2);

    /// <summary>The hit that ends it.</summary>
    public DamageArgs args = new();

    /// <summary>Hits all around when the world goes on after taps.</summary>
    public DamageArgs furyArgs = new();
    public CameraRotateEffect.RotateCameraArgs? flyingCounterArgs;
    public TimeScaleController? counterPerfectTimeScale;

    /// <summary>Its length is the time for taps.</summary>
    public required TimeScaleController counterTimeScale;
    public required TimeScaleController multipleTouchTimeScale;
    public SensorController? counterTargetSensor;

    /// <summary>On the canvas: where a rival is drawn to, with his feet on the road beside the runner.</summary>
    public Vector2 counterZoneTargetPosition = new(1270, 245);
    public float damageRadius = 10;
    public int layerMask = Layers.Mask(Layers.Default, Layers.Enemy);
    public float counterBoostSpeed = 30;
    public bool enableDebug;

    /// <summary>A boss keeps bombs away.</summary>
    public bool disableBomb;

    /// <summary>Taps belong to the counter.</summary>
    public bool disableSingleTap;

    public ISupportCounter? target;

    private const string Frozen = nameof(CounterController);

    private static readonly Log Log = new(typeof(CounterController));

    private readonly Queue<VirtualButton> inputContainer = new();
    private readonly Blast blast = new();
    private PlayerController owner = null!;
    private IEnemy? targetEnemyInstance;
    private SceneObject? mainCamera;
    private InputDetectState inputDetectState;
    private int maxCount;
    private int correctInputCount;
    private float inputValidTime;
    private float detectInputTimer;
    private float missHintTimer;
    private float waitTimer;
    private int lastButtonIndex = -1;

    /// <summary>How many answers were right, and how many it takes.</summary>
    public event Action<int, int>? OnCorrectInput;

    private enum InputDetectState
    {
        None,
        Prepare,
        BeginDetect,
        EndDetect,
        Detecting,
        PerfectEnd,
        WaitState,
    }

    /// <summary>An exchange is under way.</summary>
    public bool IsRunning { get; private set; }

    public bool InMutipleClickCounter => IsRunning && target is { InputType: CounterInputType.MultipleTouch } || disableBomb;

    public bool EnablePerfectHint { get; private set => SetProperty(ref field, value); }

    public bool EnableMissHint { get; private set => SetProperty(ref field, value); }

    public bool EnableDownCount { get; private set => SetProperty(ref field, value); }

    /// <summary>Seconds left, as 2'50.</summary>
    public string DownCountString { get; private set => SetProperty(ref field, value); } = "";

    public float DetectInputTimer
    {
        get => detectInputTimer;
        set
        {
            if (detectInputTimer == value) return;
            detectInputTimer = value;
            var hundredths = (int)MathF.Round(MathF.Max(0, value) * 100);
            DownCountString = $"{hundredths / 100}'{hundredths % 100:00}";
        }
    }

    /// <summary>The swipe that is due.</summary>
    public VirtualButton CurrentWantedUserInput
    {
        get;
        private set
        {
            if (field == value) return;
            field = value;
            InputGuiderHint.Instance?.ShowSwipe(value);
            GameGUIInstance.Instance?.SetEnableEnemyCounterTargets(false);
        }
    }

    private static float RealDelta => LevelStateMachine.GetInstance() is { IsPaused: true } ? 0 : Clock.RealDelta;

    public void DamageTarget()
    {
        if (target is null) return;
        args.Strike(target.DamageInstance);
        counterPerfectTimeScale?.EnableTimeScale(true);
    }

    /// <summary>Asks for buttons all over the screen.</summary>
    public void OnMultipleCounterTargetEnter(ISupportCounter counterTarget)
    {
        if (IsRunning) return;
        Begin(counterTarget);
        DetectInputTimer = counterTimeScale.Duration;
        if (RandomButtonController.Instance is { } buttons)
        {
            buttons.OnButtonClickDone = DamageMultipleTouchCounterTarget;
            buttons.CreateRandomButtonInPositionList(maxCount);
        }

        EnableDownCount = true;
        multipleTouchTimeScale.EnableTimeScale(true);
    }

    /// <summary>Every button was pressed: he rushes at the target.</summary>
    public void DamageMultipleTouchCounterTarget()
    {
        correctInputCount = maxCount;
        EndButtons();
        OnCounterEnd(enableUI: true);
        owner.StartSpeedUp(counterBoostSpeed, bossBattleAcceleration: true, acceleration: true, GenericAttackType.PlayerQTE);
    }

    /// <summary>Ends whatever is under way: he has died, or the level is won.</summary>
    public void ForceCancelCounter()
    {
        if (!IsRunning || target is not { } opponent) return;
        switch (opponent.InputType)
        {
            case CounterInputType.MultipleTouch:
                EndButtons();
                break;
            case CounterInputType.ClickAndCounterZone:
                LeaveZone();
                break;
            case CounterInputType.Slide:
                EnablePerfectHint = EnableMissHint = false;
                break;
        }

        OnCounterEnd(enableUI: true);
        target = null;
    }

    public override IEnumerable<string> Problems()
    {
        if (counterTargetSensor is null) yield return "Without a sensor nobody is answered";
    }

    protected override void OnCreate()
    {
        owner = Owner.Get<PlayerController>()!;
        multipleTouchTimeScale.Duration = multipleTouchDuration;
        if (counterTargetSensor is not null)
        {
            // Who changes his lane before an opponent is stopped after the step.
            counterTargetSensor.TriggerEnter += StartCounter;
            counterTargetSensor.TriggerStay += StartCounter;
        }

        BindingManager.Instance.AddSource(this, BindName);
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        UpdateHints(time.Delta);
        if (!IsRunning || target is not { } opponent) return;

        // A power or a pet may see the actor off in the middle of it.
        if (owner.IsDead || owner.IsVictory || (opponent.IsCounterEnemy && targetEnemyInstance is { IsDead: true }))
        {
            ForceCancelCounter();
            return;
        }

        switch (opponent.InputType)
        {
            case CounterInputType.Slide: UpdateSwipes(time.Delta); break;
            case CounterInputType.MultipleTouch: UpdateButtons(); break;
            default: UpdateTaps(opponent); break;
        }
    }

    private void StartCounter(Collider other)
    {
        if (owner.locomotion.IsSwitching || owner.IsDead || IsRunning) return;
        if (other.Entity.Get<ISupportCounter>() is not { IsCountered: false } opponent || opponent is IBossBattleElement) return;
        opponent.IsCountered = true;
        targetEnemyInstance = other.Entity.Get<IEnemy>();
        if (targetEnemyInstance is { IsDead: true }) return;
        if (enableDebug) Log.Debug($"QTE target {other.Owner}");
        disableSingleTap = true;
        Begin(opponent);
        opponent.OnCounterStart();
        owner.OnCounterEnter();
        if (opponent.InputType == CounterInputType.Slide)
        {
            AskForSwipes(opponent);
            return;
        }

        if (opponent.InputType == CounterInputType.Click) counterTimeScale.EnableTimeScale(true);
        else if (opponent.InputType == CounterInputType.ClickAndCounterZone) EnterZone(opponent);
        DetectInputTimer = counterTimeScale.Duration;
        EnableDownCount = true;
    }

    private void Begin(ISupportCounter opponent)
    {
        // What the last one has left behind would hide how this one ends.
        EnablePerfectHint = EnableMissHint = false;
        (IsRunning, inputDetectState, target) = (true, InputDetectState.Prepare, opponent);
        (maxCount, correctInputCount, inputValidTime) = (opponent.CounterMaxCount, 0, opponent.CounterTimeSpan);
        counterTimeScale.Duration = opponent.CounterTimeSpan * maxCount;
    }

    private void OnCounterEnd(bool enableUI)
    {
        disableSingleTap = EnableDownCount = IsRunning = false;
        inputDetectState = InputDetectState.None;
        CurrentWantedUserInput = VirtualButton.None;
        TimeController.GetInstance()?.SetTimeScale(Frozen, 1);
        if (counterTimeScale.IsEnabled) counterTimeScale.EnableTimeScale(false);
        target?.OnCounterEnd(correctInputCount < maxCount);
        owner.OnCounterExit(target);
        if (enableUI) GameGUIInstance.Instance?.SetEnableEnemyCounterTargets(true);
        if (target is { InputType: CounterInputType.Slide }) CounterHintController.Instance?.HideLater();
    }

    private void CountAnswer()
    {
        correctInputCount++;
        OnCorrectInput?.Invoke(correctInputCount, maxCount);
    }

    private void UpdateHints(float delta)
    {
        if (!EnableMissHint && !EnablePerfectHint) return;
        missHintTimer += delta;
        if (missHintTimer <= missDuration) return;
        EnableMissHint = EnablePerfectHint = false;
        GameGUIInstance.Instance?.SetEnableEnemyCounterTargets(true);
    }
}
