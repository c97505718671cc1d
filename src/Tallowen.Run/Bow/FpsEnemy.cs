/*
 * Drives an enemy who runs down the road until his sensor meets the runner, then leaps once,
 * strikes in mid-leap and is done for when the leap ends. RushState moves him through his body;
 * Leap switches the machine to JumpAttackState, which writes his position itself. Init has to run
 * before he can attack, since it turns on the sensor that Leap and Escape turn off.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Bow;

/// <summary>Runs at the crates and leaps over them.</summary>
public sealed class FpsEnemy : BowEnemy
{
    public JumpAttackConfig jumpAttackConfig = new();

    /// <summary>Notices the runner: then he leaps.</summary>
    public required SensorController targetSensor;

    /// <summary>Metres a second along the road.</summary>
    public float rushSpeed = -7;
    public float fallSpeed = -9;

    protected override string FirstState => nameof(RushState);

    protected override string BeatenState => nameof(DeadState);

    protected override float EscapeFall => fallSpeed;

    public override void Init(InitConfig? config)
    {
        base.Init(config);
        targetSensor.SetEnable(true);
    }

    public override void Escape()
    {
        base.Escape();
        targetSensor.SetEnable(false);
        // A leap may be under way, and entering it has switched the body off.
        body.Enabled = true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        targetSensor.TriggerEnter += Leap;
    }

    protected override void OnDestroy() => targetSensor.TriggerEnter -= Leap;

    protected override IEnumerable<IState> States() => [new RushState(this, Hsm), new JumpAttackState(this, Hsm)];

    private void Leap(Collider runner)
    {
        if (isDead) return;
        Hsm.ChangeState(nameof(JumpAttackState));
        // Off after the first contact, so that a second can't start the leap anew.
        targetSensor.SetEnable(false);
    }

    /// <summary>His leap at the runner.</summary>
    public sealed class JumpAttackConfig
    {
        /// <summary>Seconds.</summary>
        public float duration = 0.8f;
        public float jumpHeight = 1.5f;
        /// <summary>
        /// Rises from 0 to 1 at half time and returns to 0: with a jumpHeight of 1.5 he peaks 1.5
        /// above his start and lands at the height he left.
        /// </summary>
        public Curve jumpCurve = new(new(0, 0, 4, 4), new(0.5f, 1), new(1, 0, -4, -4));

        /// <summary>Seconds after which the runner is hit.</summary>
        public float damagePoint = 0.6f;

        /// <summary>Metres a second along the road.</summary>
        public float moveSpeed = -5;
    }

    private sealed class RushState(FpsEnemy owner, HierarchicalStateMachine hsm) : State<FpsEnemy>(owner, hsm)
    {
        public override void Update() => owner.body.Move(new Vector3(0, owner.fallSpeed, owner.rushSpeed) * Clock.Delta);
    }

    private sealed class JumpAttackState(FpsEnemy owner, HierarchicalStateMachine hsm) : State<FpsEnemy>(owner, hsm)
    {
        private Timer timer;
        private float startX;
        /// <summary>
        /// What the curve has added to his height so far. Update adds only the difference, so the
        /// height of the ground needn't be known.
        /// </summary>
        private float height;
        private bool hasHit;

        public override void OnEnter()
        {
            timer = new(owner.jumpAttackConfig.duration);
            (startX, height, hasHit) = (owner.Owner.WorldPosition.X, 0, false);
            owner.animator.SetTrigger(AttackCue);
            owner.body.Enabled = false;
        }

        public override void Update()
        {
            var leap = owner.jumpAttackConfig;
            timer.Update();
            var share = timer.NormalizedTime;
            var next = leap.jumpCurve.At(share) * leap.jumpHeight;
            var at = owner.Owner.WorldPosition;
            // Sideways he begins a quarter of the way to X 0: from X 2 the first step puts him
            // near 1.5. He gets there at a share of 0.75, which is 0.6 of 0.8 seconds, just when
            // the hit is due.
            owner.Owner.WorldPosition = new(Maths.Lerp(startX, 0, share + 0.25f), at.Y + next - height, at.Z + (leap.moveSpeed * Clock.Delta));
            height = next;
            // Climbs from 0 to about 1 at the hit, then drops back to 0.
            owner.Threat = hasHit ? 0 : timer.Elapsed / leap.damagePoint;
            if (!hasHit && timer.Exceed(leap.damagePoint))
            {
                hasHit = true;
                owner.Threat = 0;
                owner.Strike();
            }

            if (timer.IsEnd) owner.Kill();
        }
    }
}
