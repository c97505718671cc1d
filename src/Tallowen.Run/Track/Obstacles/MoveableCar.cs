using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Obstacles;

/// <summary>A cart that waits on the road and rolls off when the runner comes near.</summary>
public sealed class MoveableCar : Component, IRecyclableInstance, ITriggeredGameElement, ISplineMoveItem, IParticleUser, IMoveGameElement
{
    /// <summary>Metres behind the runner.</summary>
    private const float OutOfSight = 12;

    /// <summary>Metres a second along the lane; negative comes towards the runner. Null drives as fast as the way says.</summary>
    public float? defaultSpeed;

    /// <summary>As fast as the runner.</summary>
    public bool followPlayerSpeed;

    /// <summary>Of his pace, if it follows that: less than 1, and he catches up with it.</summary>
    public float paceShare = 1;

    /// <summary>It keeps its own facing and place until it rolls.</summary>
    public bool ignoreRotation;
    public required LaneLocomotion locomotion;
    public Animator[] animators = [];

    /// <summary>Lies on the road before it while it rolls.</summary>
    public RoadMark? mark;

    /// <summary>Its lamp.</summary>
    public Template? carLightFx;
    public SceneObject? carLightPivot;

    /// <summary>Played when it starts.</summary>
    public Template? carFlickerFx;
    public SceneObject? carFlickerPivot;

    /// <summary>Where it was built to wait.</summary>
    private (Vector3 Position, Quaternion Rotation) place;
    private Spline? spline;
    private SceneObject? lightFx;

    private Life life;

    public SceneObject SceneObject => Owner;

    public SceneObject? Trigger => null;

    public bool IsRolling => life.startMove;

    public bool IgoreKillEvent
    {
        set => life.ignoreKillEvent = value;
    }

    public Spline? Spline
    {
        get => spline;
        set
        {
            spline = value;
            if (value is null) return;
            locomotion.Speed = 0;
            locomotion.Init(value, Owner.WorldPosition);
            locomotion.UpdateLocomotion();
        }
    }

    public void OnTriggered()
    {
        if (life.startMove) return;
        life.startMove = true;
        Owner.Active = true;
        foreach (var animator in animators) animator.SetTrigger("StartMove");
        if (carFlickerFx is not null) ParticlePool.Instance?.CreateFx(carFlickerPivot ?? Owner, carFlickerFx);
        GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.MoveCar, this);
    }

    public void StopMove() => life.startMove = false;

    public void Kill()
    {
        StopSound();
        if (!life.ignoreKillEvent) DeActiveInstance();
    }

    public void ActiveInstance()
    {
        locomotion.Speed = 0;
        Owner.Active = true;
        lightFx ??= GameElementController.Instance?.PlayParticle(carLightFx, carLightPivot ?? Owner);
        foreach (var animator in animators)
        {
            animator.ResetTrigger("StartMove");
            animator.Play("Idle");
        }
    }

    public void DeActiveInstance()
    {
        (Owner.Position, Owner.Rotation) = place;
        life.startMove = false;
        Owner.Active = false;
    }

    public void RecycleParticle()
    {
        GameElementController.Instance?.StopParticle(lightFx);
        lightFx = null;
    }

    protected override void OnReuse() => life = default;

    protected override void OnCreate() => place = (Owner.Position, Owner.Rotation);

    protected override void OnDeactivate()
    {
        StopSound();
        RecycleParticle();
        life.startMove = false;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (spline is null || PlayerController.Instance is { IsDead: true }) return;
        if (!life.rotationInit && !ignoreRotation)
        {
            (Owner.WorldRotation, Owner.WorldPosition) = (locomotion.GetCurrentRotationWithoutSmooth(), locomotion.WorldPosition);
            life.rotationInit = true;
        }

        // Nobody looks back, and the track ends somewhere.
        if (defaultSpeed < 0 && PlayerController.Instance is { } runner && Owner.WorldPosition.Z < runner.Owner.WorldPosition.Z - OutOfSight) StopMove();
        if (mark is not null) mark.IsOn = life.startMove;
        if (!life.startMove || locomotion.CurrentSpline is not { Owner.ActiveInScene: true } way) return;
        locomotion.UpdateLocomotion();
        (Owner.WorldPosition, Owner.WorldRotation) = (locomotion.WorldPosition, locomotion.LocalRotation);
        locomotion.Speed = defaultSpeed
            ?? (followPlayerSpeed ? paceShare * PlayerController.Instance?.MoveSpeed ?? 0 : HeightMetaData.At(way, locomotion.CurrentTF));
    }

    private void StopSound() => GameAudioManager.GetInstance()?.StopMultipleAudio(AudioName.MoveCar, this);

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public bool ignoreKillEvent;
        public bool startMove;
        public bool rotationInit;
    }
}
