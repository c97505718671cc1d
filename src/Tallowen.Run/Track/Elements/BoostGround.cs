using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Elements;

/// <summary>Drives the runner on, faster than he can run, as long as he is on it.</summary>
public sealed class BoostGround : Component, IRecyclableInstance, IDynamicGroupElement, ITriggeredGameElement, IJumpOverElement, IDamageable
{
    /// <summary>The speed that it gives; one he already has is left alone.</summary>
    public float maxSpeed = 22;

    /// <summary>Lies ahead of it, and wakes it.</summary>
    public SensorController? sensor;

    /// <summary>It hits him, once.</summary>
    public bool attakable;
    public DamageArgs args = new();

    /// <summary>Leads up to a boss.</summary>
    public bool bossBattleAcceleration;
    public Animator[] animators = [];
    public bool canJumpOver;


    private Life life;

    public SceneObject SceneObject => Owner;

    public SceneObject? Trigger => sensor?.Owner;

    public bool CanJumpOver => canJumpOver;

    public void ActiveInstance()
    {
        Owner.Active = true;
        foreach (var animator in animators) animator.Play(Poses.Idle);
    }

    public void DeActiveInstance() => Owner.Active = false;

    public void OnTriggered()
    {
        foreach (var animator in animators) animator.SetTrigger("Find");
    }

    public void Kill()
    {
        if (GameElementController.Instance is { } spawner) spawner.pool.SetFreeObject(Owner);
        else Owner.Active = false;
    }

    [Message]
    public bool Damage(DamageArgs args)
    {
        if (args.attackType is not (GenericAttackType.PlayerSpecialSkill or GenericAttackType.PlayerBoost)) return false;
        Kill();
        return true;
    }

    protected override void OnReuse() => life = default;

    protected override void OnStart()
    {
        if (sensor is not null) sensor.TriggerEnter += _ => OnTriggered();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag != Tags.Player || PlayerController.Instance is not { } runner) return;
        if (runner.MoveType is PlayerController.PlayerMoveType.SpeedUp or PlayerController.PlayerMoveType.Boost && maxSpeed < runner.MoveSpeed) return;
        if (maxSpeed > runner.MoveSpeedBake)
        {
            life.isDriving = true;
            runner.StartSpeedUp(maxSpeed, bossBattleAcceleration, acceleration: true, GenericAttackType.AccelerationAttack);
            if (!life.hasUpdatedToTask) TaskViewModel.Instance?.AddData(1, KPIType.AcclerationZoneTimes);
            life.hasUpdatedToTask = true;
        }

        if (!attakable || life.hadAttacked) return;
        life.hadAttacked = true;
        other.Entity.Get<IDamageable>()?.Damage(args);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Owner.Tag == Tags.Player) Release();
    }

    /// <summary>Also when it is broken below his feet.</summary>
    protected override void OnDeactivate() => Release();

    private void Release()
    {
        if (!life.isDriving) return;
        life.isDriving = false;
        PlayerController.Instance?.EndSpeedUp();
    }

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public bool isDriving;
        public bool hasUpdatedToTask;
        public bool hadAttacked;
    }
}
