using Tallowen.Core.States;

namespace Tallowen.Run.Bow;

/// <summary>Flies in, hovers, and dives at the runner, faster and faster.</summary>
public sealed class FPSFlyingEnemy : BowEnemy, IPathSetter
{
    public FlyInConfig flyInConfig = new();

    /// <summary>Feels the ground when he falls.</summary>
    public required SensorController feetSensor;

    /// <summary>Metres a second when he begins to dive.</summary>
    public float flyToPlayerSpeed = 6;
    public float acceleration = 5;

    /// <summary>From the runner's feet to where he dives.</summary>
    public Vector3 targetOffset = new(0, 3, 0);

    /// <summary>Seconds before he arrives in which that is shown.</summary>
    private const float Warning = 0.6f;
    private const float LongestFall = 5;

    protected override string FirstState => nameof(FlyInState);

    protected override string BeatenState => nameof(DeadFallState);

    /// <summary>From the first point he comes to the second.</summary>
    public void SetPathList(IReadOnlyList<Vector3> positions)
    {
        if (positions.Count >= 2) (flyInConfig.startPosition, flyInConfig.endPosition) = (positions[0], positions[1]);
    }

    public override void Init(InitConfig? config)
    {
        base.Init(config);
        feetSensor.SetEnable(false);
    }

    public override bool Damage(DamageArgs args)
    {
        if (!base.Damage(args)) return false;
        body.Enabled = false;
        return true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        feetSensor.TriggerEnter += OnGrounded;
    }

    protected override void OnDestroy() => feetSensor.TriggerEnter -= OnGrounded;

    protected override IEnumerable<IState> States() => [new FlyInState(this, Hsm), new FlyToPlayerState(this, Hsm), new DeadFallState(this, Hsm)];

    private void OnGrounded(Collider ground)
    {
        Hsm.ChangeState(nameof(DeadState));
        feetSensor.SetEnable(false);
    }

    /// <summary>His way to the place where he hovers.</summary>
    public sealed class FlyInConfig
    {
        /// <summary>What is left of the height over the time.</summary>
        public Curve curve = Curve.EaseInOut(0, 1, 1, 0);

        /// <summary>Seconds.</summary>
        public float duration = 1.5f;
        internal Vector3 startPosition;
        internal Vector3 endPosition;
    }

    private sealed class FlyInState(FPSFlyingEnemy owner, HierarchicalStateMachine hsm) : State<FPSFlyingEnemy>(owner, hsm)
    {
        private Timer timer;
        private float height;

        public override void OnEnter()
        {
            timer = new(owner.flyInConfig.duration);
            height = owner.flyInConfig.startPosition.Y - owner.flyInConfig.endPosition.Y;
        }

        public override void Update()
        {
            var way = owner.flyInConfig;
            timer.Update();
            if (timer.IsEnd) hsm.ChangeState(nameof(FlyToPlayerState));
            var share = timer.NormalizedTime;
            owner.Owner.WorldPosition = Vector3.Lerp(way.startPosition, way.endPosition, share) with { Y = (way.curve.At(share) * height) + way.endPosition.Y };
        }
    }

    private sealed class FlyToPlayerState(FPSFlyingEnemy owner, HierarchicalStateMachine hsm) : State<FPSFlyingEnemy>(owner, hsm)
    {
        private Vector3 lastDirection;
        private float speed;

        public override void OnEnter()
        {
            lastDirection = -Vector3.UnitZ;
            speed = owner.flyToPlayerSpeed;
            owner.animator.SetTrigger(AttackCue);
        }

        public override void Update()
        {
            if (PlayerController.Instance is not { } runner) return;
            var way = runner.Owner.WorldPosition + owner.targetOffset - owner.Owner.WorldPosition;
            var distance = way.Length();
            var direction = distance > 0 ? way / distance : Vector3.Zero;
            owner.Owner.WorldPosition += direction * (speed * Clock.Delta);
            if (Vector3.Dot(lastDirection, direction) < 0)
            {
                owner.Strike();
                owner.Kill();
                return;
            }

            lastDirection = direction;
            speed += owner.acceleration * Clock.Delta;
            owner.Threat = Maths.Clamp01(1 - (distance / speed / Warning));
        }
    }

    private sealed class DeadFallState(FPSFlyingEnemy owner, HierarchicalStateMachine hsm) : State<FPSFlyingEnemy>(owner, hsm)
    {
        private Timer timer;

        public override void OnEnter()
        {
            timer = new(LongestFall);
            owner.feetSensor.SetEnable(true);
            owner.PlayDeath();
        }

        public override void Update()
        {
            owner.Owner.WorldPosition += new Vector3(0, owner.deadConfig.fallSpeed * Clock.Delta, 0);
            timer.Update();
            if (timer.IsEnd) owner.Kill();
        }
    }
}
