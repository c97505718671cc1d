namespace Tallowen.Run.Track.Hazards;

/// <summary>Chases the runner from behind until the hunt is over; each hit that he takes lets it surge.</summary>
public sealed class HuntingCar : Component, ICollideMessageReceiver, IHunter
{
    public required LaneLocomotion locomotion;

    /// <summary>Seen only during the hunt.</summary>
    public SceneObject[] models = [];
    public required Spline spline;
    public required AttackBox attackBox;
    public Animator[] animators = [];

    /// <summary>The pace of a surge: the curve over its time, times the scale, on top of this.</summary>
    public float normalSpeed = 12;
    public Curve speedCurve = new(new(0, 0), new(0.3f, 1), new(1, 0));
    public float speedScale = 6;
    public float duration = 1.2f;

    /// <summary>Real seconds from its hit on the runner to the end of the hunt.</summary>
    public float delayDisableCars = 2;

    /// <summary>Switched off with the hunt.</summary>
    public SceneObject? powerUpItemSpawner;
    public SceneObject[] triggers = [];

    /// <summary>Metres between them when a hunt begins.</summary>
    public float startBehind = 9;

    /// <summary>What it throws after the runner, and the seconds from one to the next.</summary>
    public Template? bullet;
    public float throwTime = 2.4f;

    private CapsuleMover? characterController;
    private Timer throwTimer;
    private Timer fastMoveTimer;
    private Timer? endTimer;
    private bool enableFastSpeed;
    private bool enableHunting;

    /// <summary>The hunter of the scene, or null.</summary>
    public static HuntingCar? Instance => Scene.Find<HuntingCar>();

    public void HandleMessage(ICollideMessageReceiver.Message message, SceneObject sender)
    {
        if (message == ICollideMessageReceiver.Message.Hunting) Begin(sender);
        else if (message == ICollideMessageReceiver.Message.ExitHunting) End();
    }

    public void EnableFastMove()
    {
        enableFastSpeed = true;
        fastMoveTimer = new Timer(duration);
    }

    protected override void OnStart()
    {
        locomotion.ignoreDirection = true;
        characterController = Owner.Get<CapsuleMover>();
        attackBox.DamageEvent += Hit;
        locomotion.Init(spline, Owner.WorldPosition);
        SetShown(false);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!enableHunting) return;
        var before = Owner.WorldPosition;
        locomotion.UpdateLocomotion();
        if (characterController is not null) characterController.Move(locomotion.WorldPosition - before);
        else Owner.WorldPosition = locomotion.WorldPosition;
        Owner.WorldRotation = locomotion.LocalRotation;
        locomotion.Speed = enableFastSpeed ? Surge() : PlayerController.Instance?.MoveSpeedBake ?? normalSpeed;
        Throw();
        if (endTimer is not { } end) return;
        end.Update();
        endTimer = end;
        if (!end.IsEnd) return;
        End();
        PlayerController.Instance?.HandleMessage(ICollideMessageReceiver.Message.ExitHunting, Owner);
    }

    private float Surge()
    {
        fastMoveTimer.Update();
        enableFastSpeed = !fastMoveTimer.IsEnd;
        return (speedCurve.At(fastMoveTimer.NormalizedTime) * speedScale) + normalSpeed;
    }

    /// <summary>Down the lane on which he runs now.</summary>
    private void Throw()
    {
        throwTimer.Update();
        if (!throwTimer.IsEnd || bullet is null || PlayerController.Instance is not { IsDead: false } runner || endTimer is not null) return;
        throwTimer.Reset();
        var way = locomotion.CurrentSpline;
        var aside = runner.Owner.WorldPosition.X - Owner.WorldPosition.X;
        for (; way is not null && MathF.Abs(aside) > Landscape.Lane / 2; aside -= MathF.CopySign(Landscape.Lane, aside))
            way = aside < 0 ? way.Owner.Get<Lane>()?.leftSpline : way.Owner.Get<Lane>()?.rightSpline;
        if (way is not null) bullet.Make().Get<BackAttackBullet>()!.InitSpline(way, Owner.WorldPosition);
    }

    /// <summary>Takes its place on the lane of whom it hunts.</summary>
    private void Begin(SceneObject hunted)
    {
        if (hunted.Get<PlayerController>()?.locomotion.CurrentSpline is { } way)
        {
            Owner.WorldPosition = SplinePathHelper.GetTargetPositionByDistance(way, hunted.WorldPosition, -startBehind, out var behind);
            locomotion.Init(behind ?? way, Owner.WorldPosition);
        }

        SetShown(true);
        throwTimer = new Timer(throwTime);
        foreach (var animator in animators) animator.Play("HuntingCar", 0, Rng.Looks.Between(0, 1));
        if (IDirectionGuide.Instance is { } guide)
        {
            guide.SetDirectionTarget(Owner);
            guide.StartSearch();
        }
    }

    private void End()
    {
        endTimer = null;
        if (powerUpItemSpawner is not null) powerUpItemSpawner.Active = false;
        SetShown(false);
        foreach (var trigger in triggers) trigger.Active = false;
        IDirectionGuide.Instance?.EndSearch();
    }

    private void SetShown(bool isShown)
    {
        enableHunting = isShown;
        foreach (var model in models) model.Active = isShown;
        if (characterController is not null) characterController.Enabled = isShown;
        attackBox.SetEnable(isShown);
    }

    private void Hit(SceneObject other)
    {
        if (other.Tag == Tags.Player) endTimer = new Timer(delayDisableCars, ignoreScale: true);
    }
}
