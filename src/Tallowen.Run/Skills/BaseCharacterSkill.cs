namespace Tallowen.Run.Skills;

/// <summary>The hero's own skill: the game holds its breath, it works for a while, then it has to rest.</summary>
public abstract class BaseCharacterSkill : BaseSkill
{
    /// <summary>The time factor that holds the game while the skill is announced.</summary>
    public const string TimeScaleTag = "CharacterSkill";

    /// <summary>Seconds that it works.</summary>
    public float skillDuration;

    /// <summary>Seconds of real time before it, in which the game stands still.</summary>
    public float prepareDuration;

    public ParticleEffect? skillFx;

    /// <summary>What the hero plays meanwhile.</summary>
    public string animationName = "";

    /// <summary>How much harder its hits are than the runner's own.</summary>
    public float strength = 10;

    /// <summary>As players know it.</summary>
    public string descName = "";

    private SkillState skillState;
    private float currentCoolingDown;
    private float timer;
    private bool isHoldingGame;

    public enum SkillState
    {
        None,
        CoolingState,
        PrepareState,
        TakingState,
        SkillEndState,

        /// <summary>What it has started goes on, and it rests only afterwards.</summary>
        ExtraTimeState,
    }

    public SkillState SkillStateProperty
    {
        get => skillState;
        set
        {
            if (skillState == value) return;
            skillState = value;
            switch (value)
            {
                case SkillState.PrepareState:
                    timer = prepareDuration;
                    HoldGame(true);
                    OnSkillPrepare();
                    break;
                case SkillState.TakingState:
                    HoldGame(false);
                    OnTakeCharacterSkill();
                    timer = skillDuration;
                    break;
                case SkillState.SkillEndState:
                    HoldGame(false);
                    OnCharacterSkillEnd();
                    break;
            }
        }
    }

    /// <summary>Seconds that it still works, as the button shows them.</summary>
    public float CharacterSkillCountDown
    {
        get => Model.CharacterSkillCountDown;
        set => Model.CharacterSkillCountDown = value;
    }

    public bool EnableSkillDurationCount
    {
        get => Model.EnableSkillDurationCount;
        set => Model.EnableSkillDurationCount = value;
    }

    public override void TakeSkill()
    {
        if (TutorialMode || PlayerController.Instance is not { IsDead: false, IsSkillLocked: false }) return;
        base.TakeSkill();
        GameGUIInstance.Instance?.PlayCharacterSkillFx(false);
        SkillStateProperty = SkillState.PrepareState;
        currentCoolingDown = 0;
    }

    public override void OnUpdate()
    {
        switch (skillState)
        {
            case SkillState.CoolingState:
                base.OnUpdate();
                break;
            case SkillState.PrepareState:
                Prepare();
                break;
            case SkillState.TakingState when HasRunOut():
                SkillStateProperty = SkillState.SkillEndState;
                var goesOn = CheckExtraDuration(out var extra);
                (skillState, timer) = (goesOn ? SkillState.ExtraTimeState : SkillState.CoolingState, extra);
                break;
            case SkillState.ExtraTimeState when HasRunOut():
                skillState = SkillState.CoolingState;
                break;
        }

        if (!EnableSkillDurationCount) return;
        CharacterSkillCountDown -= Clock.Delta;
        if (CharacterSkillCountDown < 0) HideCountDown();
    }

    public override bool SkillCanTake()
    {
        var isFree = PlayerController.Instance is { IsDead: false, IsSkillLocked: false } runner && (TutorialMode || runner.CanUseSkill)
            && GameInput.Instance is { EnableInput: true } && LevelManager.Instance is not { levelType: LevelManager.LevelType.BossLevel };
        return ShowReady(isFree);
    }

    public override void RefeshSkill()
    {
        base.RefeshSkill();
        GameGUIInstance.Instance?.PlayCharacterSkillFx(true);
    }

    /// <summary>By default the seconds that it works.</summary>
    public override void ModifyValue(float newValue) => skillDuration = newValue;

    /// <summary>What the run earns shortens the wait, up to a limit for each use.</summary>
    public virtual void ApplyCoolDownTime(float time)
    {
        currentCoolingDown += time;
        if (currentCoolingDown < GameData.MAX_COOL_DOWN_TIME) CurrentTimer += time;
    }

    /// <summary>Ends it before its time; one that rests goes on resting.</summary>
    public void CancelSkill()
    {
        if (skillState is SkillState.None or SkillState.CoolingState or SkillState.SkillEndState) return;

        // Before the runner leaves his own state, which would ask for this once more.
        SkillStateProperty = SkillState.SkillEndState;
        PlayerController.Instance?.TakeCharacterSkill(isCancel: true);
        skillState = SkillState.CoolingState;
        HideCountDown();
    }

    /// <summary>Obstacles that it hits count for the runner's combo.</summary>
    public void OnDamagedTarget(IDamageable? target) => PlayerController.Instance?.comboController?.DamagedGameElements(target);

    /// <summary>Makes a hit the runner's, as strong as the skill.</summary>
    internal void Arm(DamageArgs hit, float scale = 1)
    {
        if (PlayerController.Instance is not { } runner) return;
        (hit.sender, hit.damagePoint) = (runner.Owner, runner.attributeConfig.AttackPoint * strength * scale);
    }

    /// <summary>The game must not stand still because of a skill that is gone.</summary>
    protected override void OnDeactivate() => HoldGame(false);

    /// <summary>Each frame of the announcement.</summary>
    protected virtual void PrepareStateAction()
    {
    }

    protected virtual void OnSkillPrepare()
    {
    }

    /// <summary>Whether something goes on after it, and for how long.</summary>
    protected virtual bool CheckExtraDuration(out float duration)
    {
        duration = 0;
        return false;
    }

    /// <summary>It begins to work.</summary>
    protected virtual void OnTakeCharacterSkill() => PlayerController.Instance?.TakeCharacterSkill(isCancel: false);

    protected virtual void OnCharacterSkillEnd()
    {
    }

    /// <summary>For skills that wait from the start.</summary>
    protected void StartCooling() => skillState = SkillState.CoolingState;

    private void Prepare()
    {
        if (LevelStateMachine.GetInstance() is { IsPaused: true }) return;
        timer -= Clock.RealDelta;
        if (timer < 0)
        {
            SkillStateProperty = SkillState.TakingState;
            CheckExtraDuration(out var extra);
            CharacterSkillCountDown = skillDuration + extra;
            EnableSkillDurationCount = true;
        }

        PrepareStateAction();
    }

    private bool HasRunOut()
    {
        timer -= Clock.Delta;
        return timer < 0;
    }

    private void HideCountDown() => (EnableSkillDurationCount, CharacterSkillCountDown) = (false, 0);

    /// <summary>Stops the game for the announcement: nobody can pause meanwhile.</summary>
    private void HoldGame(bool hold)
    {
        if (isHoldingGame == hold) return;
        isHoldingGame = hold;
        TimeController.GetInstance()?.SetTimeScale(TimeScaleTag, hold ? 0 : 1);
        GameGUIInstance.Instance?.pauseButton?.Active = !hold;
        if (GameResumeViewModel.Instance is { } pause) pause.lockPause = hold;
        if (!hold || PlayerController.Instance?.HintViewModel is not { } hints) return;
        hints.EnableSkillHint = true;
        hints.SkillAnimationEvent.SetTrigger();
    }
}
