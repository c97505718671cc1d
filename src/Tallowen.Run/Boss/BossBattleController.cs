using Tallowen.Core.States;

namespace Tallowen.Run.Boss;

/// <summary>Leads the battle with a boss: his entrance, the bar of his life, the time, and what his end means for the run.</summary>
[Order(FrameOrder.LevelManager)]
public sealed partial class BossBattleController : BindableComponent, IBossBattle, IBossStage, IHsmUser
{
    public const string SourceName = nameof(BossBattleController);

    /// <summary>Of the bar and of what lies behind it; the last ones are shown.</summary>
    public Color[] colors = [];
    public Color[] bgColors = [];

    /// <summary>Carries the node of the battle's own camera through the entrance.</summary>
    public required SceneObject cameraPivot;
    public required SceneObject cameraNode;

    /// <summary>Where the node comes to rest, seen from the pivot.</summary>
    public required SceneObject targetPivot;
    public required Camera cameraInstance;

    /// <summary>Shown by a counter while it runs.</summary>
    public SceneObject? clearCamera;
    public Vector3 offsetToEnemy;
    public Vector3 offsetPrepare;
    public Vector3 offsetToPlayer;

    /// <summary>Seconds between his end and the victory.</summary>
    public float delayExitDuration = 10;
    public float victoryDuration = 4;
    public float hintDuration = 2;
    public float prepareDuration = 2;
    public float snapToBossDuration = 2;
    public Vector3 cameraLocalPosition;
    public Quaternion cameraLocalRotation = Quaternion.Identity;

    /// <summary>Share of the way over share of the time.</summary>
    public Curve cameraLerpCurve = Curve.EaseInOut(0, 0, 1, 1);

    /// <summary>The battle's camera while it shows the runner.</summary>
    public Quaternion rotation = Quaternion.Identity;
    public float fov = 50;
    public Vector3 offset;

    /// <summary>Seat, pitch and view of the run's own camera while he is fought: the marks on the road are all in sight.</summary>
    public Vector3 battleSeat = new(0, 3.5f, -5.3f);
    public float battlePitch = 10.5f;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(BossBattleController));
    /// <summary>Seconds of his last words.</summary>
    private const float Farewell = 4;
    private const string SkillTag = nameof(BossBattleController);

    private IBossBattleElement? enemy;
    private Camera? mainCamera;
    private FollowEnemyState followState = null!;
    private Vector3 enemyCameraLocalPosition;
    private Quaternion enemyCameraLocalRotation;
    private bool enableBossHP;
    private bool enableBossHint;
    private float battleTime;
    private int currentIndex;
    private Timer farewell = new(0);
    private string usualPlace = "";

    public static BossBattleController? Instance => Scene.Find<BossBattleController>();

    public HierarchicalStateMachine Hsm { get; private set; } = null!;

    /// <summary>He is there, but can't be hurt before the battle begins.</summary>
    public bool IsTargetInvalid { get; private set; }

    public bool BossEnabled { get; set; }

    public bool BossBattleStart { get; private set; }

    public bool IsFighting => enemy is not null;

    public bool IsHoldingRunner { get; private set; }

    public SceneObject? ClearCamera => clearCamera;

    public float HpFillAmount => enemy?.HpFillAmount ?? 1;

    public Color HpColor => currentIndex < colors.Length ? colors[currentIndex] : Color.White;

    public Color BgColor => currentIndex < bgColors.Length ? bgColors[currentIndex] : Color.Black;

    /// <summary>As players know him.</summary>
    public string BossName { get; private set => SetProperty(ref field, value); } = "";

    public string BossIcon { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>What he says: first before the battle, last after it.</summary>
    public string Words { get; private set => SetProperty(ref field, value); } = "";

    public bool EnableBossHP
    {
        get => enableBossHP;
        set => SetProperty(ref enableBossHP, value);
    }

    /// <summary>His words are his last ones.</summary>
    public bool IsBeaten { get; private set => SetProperty(ref field, value); }

    public bool EnableBossHint
    {
        get => enableBossHint;
        set => SetProperty(ref enableBossHint, value);
    }

    /// <summary>A boss is on the road, so nothing else appears there.</summary>
    public bool BossVisible
    {
        get;
        set
        {
            field = value;
            GameElementController.Instance?.disableSpawn = value;
        }
    }

    /// <summary>Binds a boss who has appeared; null lets go of the one who is bound.</summary>
    public void SetupBoss(IBossBattleElement? boss)
    {
        if (boss == enemy) return;
        if (enemy is not null) Unbind(enemy);
        if (boss is null) return;
        BossVisible = true;
        boss.NotifyPropertyChanged += OnNotifyPropertyChanged;
        IsTargetInvalid = true;
        NotifyPropertyChanged(nameof(HpFillAmount));
        if (SkillManager.Instance?.CharacterSkill is { } skill)
        {
            skill.SetEnableSkill(SkillTag, true);
            skill.CancelSkill();
        }

        ItemEffectManager.Instance?.CancelEffect();
        enemy = boss;
        if (boss is BossFighter { Figures: { } figures }) Announce(figures);
    }

    /// <summary>Says who comes, or will.</summary>
    public void Announce(BossFigures figures) => (BossName, BossIcon, Words) = (figures.Name, figures.Icon, figures.FirstWords);

    /// <summary>The runner has come up to him.</summary>
    public void StartBossBattle()
    {
        IsHoldingRunner = true;
        IsBeaten = false;

        // What he has picked up since would carry him past.
        ItemEffectManager.Instance?.CancelEffect();
        Hsm.ChangeState(nameof(BattleHintState));
        GameInput.SetEnable(false);
        SkillManager.Instance?.StartUpdateSkill = false;
        if (AmbientManager.Instance is not { } ambience || Places.All.All(place => place.Style != ambience.CurrentStyle)) return;
        usualPlace = ambience.CurrentStyle;
        ambience.ChangeAmbientSetting(Places.ArenaOf(usualPlace).Style);
    }

    /// <summary>He is beaten: an endless run goes on to another place, all others are won.</summary>
    public void DelayExitBossZone()
    {
        BossBattleStart = false;
        if (enemy is BossFighter { Figures: { } figures })
        {
            (Words, IsBeaten, EnableBossHint) = (figures.LastWords, true, true);
            farewell = new(Farewell, ignoreScale: true);
        }

        SetSeat(isBattle: false);
        GameElementController.Instance?.disableSpawn = false;
        if (LevelManager.IsEndless)
        {
            GameGUIInstance.Instance?.SetEnableBattleTargets(true);
            if (usualPlace.Length > 0) AmbientManager.Instance?.ChangeAmbientSetting(usualPlace);
            ChunkManager.Instance?.PendingEvent = ChunkManager.ActionEvent.ChangeStyle;
            return;
        }

        TaskViewModel.Instance?.AddData(1, KPIType.GoalZone);
        Hsm.ChangeState(nameof(ExitBossZoneState));
    }

    /// <summary>The time of the battle stands, and he takes no more hits.</summary>
    public void DisableTicks() => BossBattleStart = false;

    public void ResetBossAI() => enemy?.ResetBossAI();

    public bool InVictoryWaitState() => Hsm.In(nameof(DoVictoryState)) || enemy is { EnemyInstance.IsDead: true };

    public bool CheckBossDead() => enemy is null or { EnemyInstance.IsDead: true };

    public bool CheckBossIsInvincible() => !Hsm.In(nameof(IdleState));

    public void ChangeToEnemyCamera() => Hsm.ChangeState(nameof(FollowEnemyState));

    public void ChangeToForwardPlayerCamera()
    {
        ShowBattleCamera(false);
        if (CameraEffectManager.GetInstance() is not { cameraPivot: var pivot }) return;
        pivot.Parent?.Rotation = Maths.Rotation(0, -180, 0);
        (pivot.Position, pivot.Rotation) = (cameraLocalPosition, cameraLocalRotation);
    }

    public void ResumePlayerCamera()
    {
        CameraEffectManager.GetInstance()?.ResumeCameraImmediately();
        Hsm.ChangeState(nameof(IdleState));
    }

    public static void CopyTransformTo(SceneObject source, SceneObject dest) =>
        (dest.WorldPosition, dest.WorldRotation) = (source.WorldPosition, source.WorldRotation);

    public void OnNotifyPropertyChanged(string? name)
    {
        if (name is nameof(HpFillAmount) or nameof(HpColor) or nameof(BgColor)) NotifyPropertyChanged(name);
    }

    public void ClearBullet()
    {
    }

    public override IEnumerable<string> Problems()
    {
        if (colors.Length == 0 || bgColors.Length < colors.Length) yield return "The bar of a boss needs its colours";
    }

    protected override void OnStart()
    {
        Hsm = new(enableDebug, Owner);
        followState = new(this);
        Hsm.Init(
            [
                new IdleState(this), new SnapToBossState(this), new FocusEnemyState(this),
                new SnapToPlayerState(this), new FocusPlayerState(this), new MutipleViewFocusState(this),
                new BattleHintState(this), new PrepareState(this), new ExitBossZoneState(this), new DoVictoryState(this), followState,
            ],
            nameof(IdleState));
        currentIndex = colors.Length - 1;
        BindingManager.Instance.AddSource(this, SourceName);
        (enemyCameraLocalPosition, enemyCameraLocalRotation) = (cameraInstance.Owner.Position, cameraInstance.Owner.Rotation);
        cameraInstance.Enabled = false;
        if (LevelManager.Instance is not { levelType: LevelManager.LevelType.BossLevel }) return;
        GameInput.SetEnable(false);
        GameGUIInstance.Instance?.skillButton?.Active = false;
        PlayerController.Instance?.counterController?.disableBomb = true;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        Hsm.Update();
        if (farewell.Duration > 0)
        {
            farewell.Update();
            if (farewell.IsEnd) (farewell.Duration, EnableBossHint) = (0, false);
        }

        // He is beaten with the last blow: how long he takes to fall costs no star.
        if (!BossBattleStart || enemy is { EnemyInstance.IsDead: true }) return;
        battleTime += Maths.Clamp01(time.Delta);
        TaskViewModel.Instance?.UpdateData(battleTime, KPIType.TimeTicks);
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (Hsm.CurrentState == followState) followState.Follow();
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    private void Unbind(IBossBattleElement boss)
    {
        boss.NotifyPropertyChanged -= OnNotifyPropertyChanged;
        EnableBossHP = BossEnabled = IsTargetInvalid = IsHoldingRunner = false;
        SkillManager.Instance?.CharacterSkill?.SetEnableSkill(SkillTag, false);
        enemy = null;
    }

    private void ShowBattleCamera(bool on)
    {
        mainCamera?.Enabled = !on;
        cameraInstance.Enabled = on;
        GameGUIInstance.Instance?.SetEnableBossShowTargets(!on);
    }

    private void SetSeat(bool isBattle)
    {
        if (isBattle) CameraEffectManager.GetInstance()?.TakeSeat(battleSeat, battlePitch, fov);
        else CameraEffectManager.GetInstance()?.LeaveSeat();
    }
}
