/*
 * Waits for the player's collider, then acts once according to triggerType. OnTriggerEnter only
 * notes in life that he has come; Arrive, called there and again from each OnUpdate, decides when
 * OnTriggered may run. The goal, the boss and FPSMode can thus be put off to a later frame, while
 * the others act on contact. As the piece is recycled, OnReuse wipes life and ActiveInstance sets
 * the animator back.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Triggers;

/// <summary>Does one thing when the runner comes through: the goal, a boss, another sky.</summary>
public sealed class GeneralTrigger : Component, IRecyclableInstance, ITriggeredGameElement
{
    public TriggerType triggerType;

    /// <summary>The style of the place that begins here.</summary>
    public string skyBoxName = "";
    public Animator? animator;

    /// <summary>Where the boss waits.</summary>
    public EnemySpawnPoint? spawnPoint;
    public ParticleEffect? victoryFx;
    public ParticleEffect? animationFx;
    public ParticleEffect? triggeredFx;
    public SceneObject? trigger;
    public string audioName = "";
    public string animationName = "";

    private Life life;

    /// <summary>What happens.</summary>
    public enum TriggerType
    {
        GoalZone,
        BossZone,
        AnimationTrigger,
        ChangeSkyBox,
        Animation,
        FPSMode,
    }

    public SceneObject? Trigger => trigger;

    SceneObject IRecyclableInstance.SceneObject => Owner;

    /// <summary>
    /// Looked for below Owner at first need and then kept; while none is found, each use looks
    /// again.
    /// </summary>
    private Animator? Moved => animator ??= Owner.GetBelow<Animator>();

    /// <summary>
    /// Checks nothing itself: a call from outside acts at once, and the mark set first keeps Arrive
    /// from doing it again.
    /// </summary>
    public void OnTriggered()
    {
        life.triggered = true;
        switch (triggerType)
        {
            case TriggerType.GoalZone:
                TaskViewModel.Instance?.AddData(1, KPIType.GoalZone);
                PlayerController.Instance?.DoVictory(victoryFx);
                break;
            case TriggerType.BossZone:
                // The spawn point gets the spline after the one that the runner is on, and gets it
                // before SpawnEnemy is called.
                if (spawnPoint is not null) spawnPoint.Spline = SplinePathHelper.GetNextSpline(PlayerController.Instance?.GetCenterSpline());
                IEnemySpawner.Instance?.SpawnEnemy(Owner);
                break;
            case TriggerType.AnimationTrigger:
                Moved?.SetTrigger("StartAnimation");
                ParticleSystemPlayHelper.PlayFx(triggeredFx, true);
                break;
            case TriggerType.ChangeSkyBox:
                if (skyBoxName.Length > 0) AmbientManager.Instance?.ChangeAmbientSetting(skyBoxName);
                break;
            case TriggerType.Animation:
                Moved?.Play(animationName);
                ParticleSystemPlayHelper.PlayFx(triggeredFx, true);
                break;
            case TriggerType.FPSMode:
                FPSModeController.Instance?.EnterFPSMode();
                break;
        }

        // Sounds for every kind, even when the case above found nothing to start.
        if (audioName.Length > 0) GameAudioManager.GetInstance()?.PlayMultipleAudio(audioName, this);
    }

    public void ActiveInstance()
    {
        // Only an animator that is ready is put back. A trigger still waiting is dropped first,
        // lest StartAnimation fire as soon as Null plays.
        if (triggerType != TriggerType.AnimationTrigger || Moved is not { IsReady: true } moved) return;
        moved.ResetTrigger("StartAnimation");
        moved.Play("Null");
    }

    public void DeActiveInstance()
    {
    }

    /// <summary>Called by the animation of the place.</summary>
    [Message]
    public void PlayFx() => ParticleSystemPlayHelper.PlayFx(animationFx, true);

    public override IEnumerable<string> Problems()
    {
        if (triggerType == TriggerType.BossZone && spawnPoint is null) yield return "Nobody says where the boss waits";
        if (triggerType is TriggerType.Animation or TriggerType.AnimationTrigger && Moved is null) yield return "There is no animator to start";
    }

    protected override void OnReuse() => life = default;

    protected override void OnStart()
    {
        if (animationFx is not null) animationFx.Owner.Active = false;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag != Tags.Player) return;
        life.isReached = true;
        Arrive();
    }

    protected override void OnUpdate(in FrameTime time) => Arrive();

    private void Arrive()
    {
        if (life.triggered || !life.isReached) return;

        // Whoever has fallen on the line arrives at the goal, at a boss or at the bow when he gets up.
        var needsHim = triggerType is TriggerType.GoalZone or TriggerType.BossZone or TriggerType.FPSMode;
        // A missing runner fails this pattern too, so the three kinds that need him wait as they
        // do while he is dead; isReached stays set and the next OnUpdate asks again.
        if (needsHim && PlayerController.Instance is not { IsDead: false, IsBeyondWishes: false }) return;
        OnTriggered();
    }

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public bool isReached;
        public bool triggered;
    }
}
