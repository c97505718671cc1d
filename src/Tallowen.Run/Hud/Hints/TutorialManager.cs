using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Hud.Hints;

/// <summary>
/// Teaches the moves inside the first episodes: the run slows down, the player is shown a gesture, and with it the run goes on.
/// Other lessons are only a line of text.
/// </summary>
public sealed class TutorialManager : Component, IRunTutorial
{
    public const string TutorialCompleted = "Completed";
    public const string TimeScaleTag = "Tutorial";

    /// <summary>Seconds that a text stays.</summary>
    public float delayTime = 4;

    /// <summary>Seconds for which a press counts as the answer to a lesson that begins after it.</summary>
    public float earlyAnswerTime = 0.5f;

    /// <summary>Real seconds until the run stands.</summary>
    public float pauseFadeTime = 0.5f;

    /// <summary>The pace of the run over that time, from 0 to 1.</summary>
    public Curve curve = Curve.EaseInOut(0, 1, 1, 0);

    /// <summary>What is shown with the texts about things.</summary>
    public IReadOnlyList<(TutorialTrigger Type, Template Item)> itemPrefabConfig = [];

    /// <summary>After the second lesson the player steers himself.</summary>
    public bool freeMode;

    /// <summary>Free metres before a runner who is given something to read.</summary>
    private const float ReadingRoom = 15;

    private static readonly TutorialTrigger[] OnceOnly = [TutorialTrigger.SpeedUpHint, TutorialTrigger.EnemyGrowthHint, TutorialTrigger.TreasureGotHint];

    private readonly bool[] tutorialCompleteData = new bool[OnceOnly.Length];
    private bool hasNews;
    private TutorialTrigger currentPendingTrigger;
    private float timer;
    private float pauseTimer;
    private bool enableAutoRelease;
    private bool enablePauseFade;
    private int releaseCount;
    private VirtualButton lastPressed;
    private float sincePressed;

    /// <summary>The lesson has taken the keys, and gives them back a frame after its answer.</summary>
    private bool holdsKeys;

    /// <summary>Whom the lesson is about; without him it is over.</summary>
    private Ref<IEnemy> subject;
    private bool hasSubject;
    private int currentLevelTutorialIndex;

    /// <summary>A text that waits for a free road.</summary>
    private TutorialTrigger postponed;

    public static TutorialManager? Instance => Scene.Find<TutorialManager>();

    /// <summary>The lessons of an episode are for who hasn't won it yet.</summary>
    public bool IsFirstTime { get; set; }

    /// <summary>What the run waits for.</summary>
    public VirtualButton Wanted => IsForSkill ? VirtualButton.Skill : ButtonOf(currentPendingTrigger);

    private bool IsForSkill => currentPendingTrigger is TutorialTrigger.Skill or TutorialTrigger.TransformSkill;

    /// <summary>Somebody before the runner winds up: who slides now strikes on the beat.</summary>
    private static IEnemy? RaisedHand => Runner?.rollingConfig.currentTartgets.Find(static enemy => enemy is { IsPreparingAttack: true, IsDead: false });

    private static PlayerController? Runner => PlayerController.Instance;

    private static BaseCharacterSkill? Skill => SkillManager.Instance?.CharacterSkill;

    private static bool CanUseSkill => Skill is { EnableSkillView: true } skill && skill.SkillCanTake();

    /// <summary>A lesson begins here.</summary>
    public void SetCurrentPendingTrigger(TutorialTrigger trigger)
    {
        if (Runner is not { IsDead: false } runner || InputGuiderHint.Instance is not { } hints) return;
        var (button, about) = (ButtonOf(trigger), default(IEnemy));
        switch (trigger)
        {
            case TutorialTrigger.LockInput:
                LockInput(true);
                return;
            case TutorialTrigger.ResumeInput:
                LockInput(false);
                Describe(hints, trigger);
                hints.EnableDesc = true;
                (enableAutoRelease, timer) = (true, 0);
                return;
            case TutorialTrigger.PerfectRoll or TutorialTrigger.NormalRoll or TutorialTrigger.IgnoreTarget or TutorialTrigger.ResumeLock:
                return;
            case TutorialTrigger.BumperHint or (>= TutorialTrigger.BumperButton and <= TutorialTrigger.SkillPauseHint):
                Describe(hints, trigger);
                OnTutorialTriggerEnter(trigger);
                return;
            case TutorialTrigger.GameBegin:
                Open();
                return;
            case TutorialTrigger.Skill:
                if (!PrepareSkill()) return;
                hints.EnableSkillHint = true;
                break;
            case TutorialTrigger.BrokenCrate:
                // Shot to pieces already: there is nothing to slide into.
                about = CrateAhead(runner);
                if (about is null) return;
                break;
            case TutorialTrigger.Roll:
                about = RaisedHand;
                break;
        }

        // He is there already.
        if ((button == VirtualButton.Left && !runner.locomotion.LeftLaneSwitchable)
            || (button == VirtualButton.Right && !runner.locomotion.RightLaneSwitchable))
            return;
        if (button != VirtualButton.None && button == lastPressed && sincePressed <= earlyAnswerTime)
        {
            // With free keys he has stepped or jumped himself; a slide may be over too soon.
            if (runner.tutorialMode || button == VirtualButton.Down) Answer(runner, button);
            return;
        }

        if (button != VirtualButton.None && !runner.tutorialMode) runner.tutorialMode = holdsKeys = true;
        (subject, hasSubject) = (new(about), about is not null);
        hints.ShowSwipe(button);
        currentPendingTrigger = trigger;
        (enablePauseFade, pauseTimer) = (true, 0);

        // The clock of an older text must not take this one away.
        enableAutoRelease = hints.EnableTutorialHintDesc = false;
        hints.EnableDesc = true;
        GameInput.SetEnable(true);
        Describe(hints, trigger == TutorialTrigger.Roll && hasSubject ? TutorialTrigger.PerfectRoll : trigger);
    }

    /// <summary>What the lesson is about is near: a raised hand, or a crate.</summary>
    public static bool HasSubject(TutorialTrigger trigger) =>
        Runner is { IsDead: false } runner && (trigger == TutorialTrigger.BrokenCrate ? CrateAhead(runner) : RaisedHand) is not null;

    /// <summary>The weapon would leave nothing to learn from.</summary>
    public static void RestWeapon(bool rests)
    {
        if (Runner?.attackController is not { } weapon) return;
        weapon.Enabled = !rests;
        if (rests) weapon.IsAttackValid = false;
    }

    public void SetEndlessTutorial(TutorialTrigger trigger)
    {
        var index = Array.IndexOf(OnceOnly, trigger);
        if (index < 0 || tutorialCompleteData[index]) return;

        // At the bow nobody has eyes for it; it comes with the next occasion.
        if (FPSModeController.Instance is { EnableFpsMode: true }) return;

        // Who reads on would run into what stands there; who has just done so has other worries.
        if (Runner is { } runner
            && (runner.IsDead || runner.invincibleType != PlayerController.InvincibleType.None || Ahead(runner, ReadingRoom) is not null))
        {
            postponed = trigger;
            return;
        }

        GameElementSplineMove.Instance?.EnableTutorialItemHint(trigger, GameDataSet.Instance.tutorialItemDictionary.GetValueOrDefault(trigger)?.hintDesc ?? "");

        // Written when the run is over: a file would make it stumble.
        tutorialCompleteData[index] = hasNews = true;
    }

    /// <summary>Shows a text for a while.</summary>
    public void OnTutorialTriggerEnter(TutorialTrigger trigger)
    {
        if (InputGuiderHint.Instance is not { } hints) return;
        hints.EnableTutorialHintDesc = true;
        (enableAutoRelease, timer) = (true, 0);
    }

    public void OnTakeSkill()
    {
        if (!IsForSkill || Skill is not { } skill) return;
        skill.TutorialMode = false;
        skill.TakeSkill();
        skill.TutorialMode = Runner is { tutorialMode: true };
        DisableHint();
    }

    public void OnExitCurrentTutorial()
    {
        InputGuiderHint.Instance?.EnableDesc = false;
        enablePauseFade = false;
        TimeController.GetInstance()?.SetTimeScale(TimeScaleTag, 1);
    }

    protected override void OnStart()
    {
        for (var i = 0; i < OnceOnly.Length; i++) tutorialCompleteData[i] = Preferences.GetText(OnceOnly[i].ToString()) == TutorialCompleted;
        GameElementSplineMove.Instance?.config = itemPrefabConfig;
        if (InputGuiderHint.Instance is { } hints)
        {
            (hints.TakeSkillCommand, hints.ExitTutorialCommand) = (new RelayCommand(OnTakeSkill), new RelayCommand(OnExitCurrentTutorial));

            // What is shown for the first time finds its bindings then: better now than in the middle of the run.
            SetAll(hints, true);
            SetAll(hints, false);
        }

        if (GameData.Instance is not { UseExternalData: true } || GameDataManager.Instance is null
            || GameStateManager.Instance.SelectedLevelNode is not { } episode)
            return;
        IsFirstTime = episode.NodeStarNumber == 0;
        ClientService.Instance.ReplyGetLevelTutorialStateEvent += OnLevelState;
        Server.LocalServerService.Instance.GetLevelTutorialState();
    }

    protected override void OnDestroy()
    {
        ClientService.Instance.ReplyGetLevelTutorialStateEvent -= OnLevelState;
        if (!hasNews) return;
        for (var i = 0; i < OnceOnly.Length; i++)
            if (tutorialCompleteData[i]) Preferences.Set(OnceOnly[i].ToString(), TutorialCompleted);
        Preferences.Save();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (postponed != TutorialTrigger.None)
        {
            var next = postponed;
            postponed = TutorialTrigger.None;
            SetEndlessTutorial(next);
        }

        var pressed = Pressed();
        sincePressed += time.Delta;
        if (pressed != VirtualButton.None) (lastPressed, sincePressed) = (pressed, 0);
        if (holdsKeys && currentPendingTrigger == TutorialTrigger.None)
        {
            holdsKeys = false;
            Runner?.tutorialMode = false;
            Runner?.ClearInput();
        }

        if (enableAutoRelease && ((timer += time.Delta) > delayTime || Runner is { IsDead: true }))
        {
            enableAutoRelease = false;
            if (InputGuiderHint.Instance is { } hints) hints.EnableDesc = hints.EnableTutorialHintDesc = false;
        }

        if (enablePauseFade)
        {
            pauseTimer += time.RealDelta;
            TimeController.GetInstance()?.SetTimeScale(TimeScaleTag, curve.At(MathF.Min(1, pauseTimer / pauseFadeTime)));
            if (pauseTimer > pauseFadeTime) enablePauseFade = false;
        }

        // He has run into something while the run was still slowing down, or a last shot has hit: nothing is left to be answered.
        if (currentPendingTrigger != TutorialTrigger.None && (Runner is { IsDead: true } || (hasSubject && subject.Value is not { IsDead: false })))
        {
            DisableHint();
            return;
        }

        // His own button and key do it too.
        if (IsForSkill && Skill is { SkillStateProperty: BaseCharacterSkill.SkillState.PrepareState or BaseCharacterSkill.SkillState.TakingState })
        {
            DisableHint();
            return;
        }

        if (currentPendingTrigger == TutorialTrigger.None) return;

        // Who grows or shrinks has no keys until he is done; with the run standing he never gets there.
        if (LevelStateMachine.GetInstance() is { IsPaused: false } && GameElementSplineMove.Instance is not { IsHintShown: true })
        {
            GameInput.SetEnable(true);

            // Something has come between him and his skill while the run was slowing down.
            if (IsForSkill && !CanUseSkill)
            {
                DisableHint();
                return;
            }
        }

        if (pressed == VirtualButton.None || pressed != Wanted || Runner is not { } runner) return;
        Answer(runner, pressed);
        DisableHint();
    }

    private static void Answer(PlayerController runner, VirtualButton button) => runner.ForceChangeState(button switch
    {
        VirtualButton.Left => PlayerControllerStateName.StepLeftState,
        VirtualButton.Right => PlayerControllerStateName.StepRightState,
        VirtualButton.Down => PlayerControllerStateName.SlideState,
        _ => PlayerControllerStateName.JumpState,
    });

    /// <summary>The next crate on his lane, near enough for a slide.</summary>
    private static Crate? CrateAhead(PlayerController runner) => Ahead(runner, 9)?.Get<Crate>();

    private static SceneObject? Ahead(PlayerController runner, float reach) => Physics.CapsuleCast(
        runner.Owner.WorldPosition + new Vector3(0, 0.7f, 0), 0.6f, 0.2f, Vector3.UnitZ,
        reach, Layers.Mask(Layers.Default, Layers.Environment), out var hit) ? hit.Collider.Entity : null;

    private static VirtualButton ButtonOf(TutorialTrigger trigger) => trigger switch
    {
        TutorialTrigger.Jump or TutorialTrigger.JumpOverBomb => VirtualButton.Up,
        TutorialTrigger.Roll or TutorialTrigger.BrokenCrate => VirtualButton.Down,
        TutorialTrigger.SideLeft or TutorialTrigger.AttackLeft or TutorialTrigger.AttackLeftHighHP or TutorialTrigger.EludeLeftFlying
            or TutorialTrigger.EludeLeftRush => VirtualButton.Left,
        TutorialTrigger.SideRight or TutorialTrigger.AttackRight or TutorialTrigger.AttackRightHighHP or TutorialTrigger.EludeRightFlying
            or TutorialTrigger.EludeRightRush => VirtualButton.Right,
        _ => VirtualButton.None,
    };

    /// <summary>The first of those pressed now; the others don't count in this frame.</summary>
    private static VirtualButton Pressed()
    {
        if (GameInput.Instance is not { } input) return VirtualButton.None;
        foreach (var button in (ReadOnlySpan<VirtualButton>)[VirtualButton.Left, VirtualButton.Right, VirtualButton.Down, VirtualButton.Up])
            if (input.IsButtonDown(button)) return button;
        return VirtualButton.None;
    }

    private static void SetAll(InputGuiderHint hints, bool isShown) =>
        hints.EnableUpHint = hints.EnableDownHint =
            hints.EnableLeftHint = hints.EnableRightHint = hints.EnableDesc = hints.EnableTutorialHintDesc = hints.EnableSkillHint = isShown;

    private void LockInput(bool isLocked)
    {
        if (Runner is not { } runner) return;
        runner.tutorialMode = isLocked;
        holdsKeys = false;
        runner.ClearInput();
        Skill?.TutorialMode = isLocked;

        // The lessons are laid out for the middle lane.
        if (isLocked) runner.AutoSnapToCenter();
    }

    /// <summary>False when he can't use it here: the run would wait for good.</summary>
    private static bool PrepareSkill()
    {
        if (Skill is not { EnableSkillView: true } skill) return false;
        GameInput.SetEnable(true);
        skill.TutorialMode = false;
        skill.RefeshSkill();
        return CanUseSkill;
    }

    private static void Describe(InputGuiderHint hints, TutorialTrigger trigger)
    {
        if (GameDataSet.Instance.tutorialItemDictionary.GetValueOrDefault(trigger) is { } item) hints.HintDesc = item.hintDesc;
    }

    /// <summary>What the episode is about, told once.</summary>
    private void Open()
    {
        if (GameDataManager.Instance is null || GameStateManager.Instance.SelectedLevelNode is not { } episode) return;
        if (GameDataSet.Instance.levelTutorialDictionary.GetValueOrDefault($"{episode.NodeId}") is not { } text || currentLevelTutorialIndex >= text.index)
            return;
        currentLevelTutorialIndex = text.index;
        Server.LocalServerService.Instance.SetLevelTutorialState(text.index);
        GameElementSplineMove.Instance?.EnableTutorialItemHint(TutorialTrigger.GameBegin, text.hintDesc.Replace("》", "》\n", StringComparison.Ordinal));
    }

    private void DisableHint()
    {
        currentPendingTrigger = TutorialTrigger.None;
        enablePauseFade = false;
        TimeController.GetInstance()?.SetTimeScale(TimeScaleTag, 1);
        if (CameraEffectManager.GetInstance() is { } camera) camera.useScaledTime = false;
        if (InputGuiderHint.Instance is { } hints) SetAll(hints, false);
        if (!freeMode) return;
        if (releaseCount == 1) LockInput(false);
        else releaseCount++;
    }

    private void OnLevelState(TutorialResult result, int state)
    {
        if (result == TutorialResult.Success) currentLevelTutorialIndex = state;
    }
}
