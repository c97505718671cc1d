/*
 * Drives one runner along a lane, from wish to movement. Each frame a buffered wish may change the
 * state, the state machine updates, and MoveBody then joins the lane's sideways and forward
 * progress with a rise or fall chosen by state. That order matters, since JumpingState writes
 * jumpMovement just before MoveBody reads it. He also serves as a camera target, with the height
 * of a jump left out.
 */
using Tallowen.Core.States;
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Player.Crowd;

/// <summary>A runner with eight moves and no story, light enough to come in hundreds.</summary>
public sealed partial class Runner : Component, ICameraTarget
{
    public const string Idle = nameof(IdleState);
    public const string Jump = nameof(JumpState);
    /// <summary>
    /// The full path, as CurrentStateName gives it, so a comparison with it leaves out the wait
    /// before take-off.
    /// </summary>
    public const string Jumping = Jump + "::" + nameof(JumpingState);
    public const string StepLeft = nameof(StepLeftState);
    public const string StepRight = nameof(StepRightState);
    public const string Falling = nameof(FallingState);
    public const string Impact = nameof(ImpactState);
    public const string Rolling = nameof(RollingState);
    public const string Dead = nameof(DeadState);

    public required LaneLocomotion locomotion;
    public SensorController? blockSensor;
    public SensorController? footSensor;
    public RunnerConfig runnerConfig = new();
    public required MoveConfig moveConfig;
    public JumpConfig jumpConfig = new();
    public RollingConfig rollingConfig = new();

    /// <summary>How far ahead the camera looks along the lane.</summary>
    public float forwardDistance = 1;
    public bool enableMove = true;
    public bool enableDebug;

    /// <summary>A wish from outside, taken in the next frame.</summary>
    public VirtualButton debugInput;

    private static readonly Log Log = new(typeof(Runner));

    private HierarchicalStateMachine hsm = null!;
    private Animator? animator;
    private CapsuleMover characterController = null!;
    private InputBuffer pendingInput = null!;
    /// <summary>
    /// A distance for this frame, not a speed, so it isn't multiplied by the frame time.
    /// </summary>
    private float jumpMovement;
    private float jumpStartHeight;
    /// <summary>
    /// Keeps the foot sensor from setting JumpEnd twice in one descent; entering Jumping, Falling
    /// or Impact clears it.
    /// </summary>
    private bool touchGround;

    public float MoveSpeed
    {
        get => locomotion.Speed;
        // With enableMove off, whatever is assigned becomes 0. Changing the flag alone leaves the
        // current speed as it is until the next assignment.
        set => locomotion.Speed = enableMove ? value : 0;
    }

    /// <summary>With the part of the jump.</summary>
    public string CurrentStateName => hsm.CurrentStateName;

    /// <summary>
    /// Stays at take-off height during a jump, so that the camera doesn't go up and down with him.
    /// </summary>
    public Vector3 TargetPosition => hsm.In(Jump) ? Owner.WorldPosition with { Y = jumpStartHeight } : Owner.WorldPosition;

    public Vector3 TargetForward
    {
        get
        {
            // Aims at the lane's nearest point to a spot ahead of him, so the view turns with the
            // bend. If nothing is left once the height is dropped, the zero vector is returned,
            // and RunnerCamera then keeps its own direction.
            var way = locomotion.GetNearestPoint(Owner.WorldPosition + (Owner.Forward * forwardDistance)) - Owner.WorldPosition;
            way.Y = 0;
            return way.LengthSquared() > 0 ? Vector3.Normalize(way) : way;
        }
    }

    public string TargetState => hsm.CurrentState?.Name ?? "";

    [Message]
    public void Damage(DamageArgs args) => animator?.SetTrigger("Hurt");

    protected override void OnStart()
    {
        pendingInput = new InputBuffer(moveConfig.inputTTL, enableDebug);
        animator = Owner.GetBelow<Animator>();
        characterController = Owner.Get<CapsuleMover>()!;
        locomotion.Init(moveConfig.spline, Owner.WorldPosition);
        locomotion.switchDuration = moveConfig.switchDuration;
        MoveSpeed = moveConfig.moveSpeed;
        // Anything that enters this sensor kills, whereas a block that touches his own collider
        // only plays Hurt.
        if (blockSensor is not null) blockSensor.TriggerEnter += _ => Die();
        if (footSensor is not null) footSensor.TriggerEnter += _ => TouchGround();
        footSensor?.SetEnable(false);
        rollingConfig.attack?.SetEnable(false);
        (rollingConfig.srcCenter, rollingConfig.srcHeight) = (characterController.center, characterController.height);
        // Assigned before Init, because the states take the machine in their constructors.
        hsm = new HierarchicalStateMachine(enableDebug, Owner);
        hsm.Init(
        [
            new IdleState(this, hsm), new StepLeftState(this, hsm), new StepRightState(this, hsm),
            new JumpState(this, hsm), new DeadState(this, hsm), new FallingState(this, hsm),
            new ImpactState(this, hsm), new RollingState(this, hsm),
        ], Idle);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        GetInput();
        DispatchInput();
        hsm.Update();
        MoveBody(time.Delta);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag == Tags.Block) animator?.SetTrigger("Hurt");
    }

    private void Die()
    {
        if (!hsm.In(Dead)) hsm.ChangeState(Dead);
    }

    private void TouchGround()
    {
        // Only the landing animation starts here; the states themselves change on the capsule's
        // ground contact.
        if (touchGround || !hsm.In(Jump, Falling)) return;
        if (enableDebug) Log.Debug($"TouchGround");
        touchGround = true;
        animator?.SetTrigger("JumpEnd");
    }

    private void GetInput()
    {
        // Runs before debugInput is looked at, so a wish from outside replaces a swipe of the same
        // frame. It is then cleared, so that it counts once.
        pendingInput.Update();
        if (debugInput == VirtualButton.None) return;
        pendingInput.Pending = debugInput;
        debugInput = VirtualButton.None;
    }

    /// <summary>
    /// A wish that fits no case stays pending: Up during a step is taken once he is back in Idle,
    /// unless it has timed out by then. Down before take-off likewise waits for the Jumping part.
    /// </summary>
    private void DispatchInput()
    {
        var isOnGround = hsm.In(Idle, Rolling);
        switch (pendingInput.Pending)
        {
            case VirtualButton.Left when hsm.In(Jump) && !locomotion.IsSwitching: SwitchInAir(LaneLocomotion.SwitchDirection.Left); break;
            case VirtualButton.Right when hsm.In(Jump) && !locomotion.IsSwitching: SwitchInAir(LaneLocomotion.SwitchDirection.Right); break;
            case VirtualButton.Left when isOnGround: Accept(StepLeft); break;
            case VirtualButton.Right when isOnGround: Accept(StepRight); break;
            case VirtualButton.Up when isOnGround: Accept(Jump); break;
            case VirtualButton.Down when isOnGround: Accept(Rolling); break;
            case VirtualButton.Down when hsm.CurrentStateName == Jumping: Accept(Impact); break;
        }
    }

    /// <summary>
    /// Changes lane without leaving the jump, so neither a step's wait nor its animation applies.
    /// </summary>
    private void SwitchInAir(LaneLocomotion.SwitchDirection direction)
    {
        pendingInput.Accept();
        locomotion.SwitchLane(direction);
    }

    private void Accept(string state)
    {
        pendingInput.Accept();
        hsm.ChangeState(state);
    }

    private void MoveBody(float delta)
    {
        var before = Owner.WorldPosition;
        locomotion.UpdateLocomotion();
        // Outside a jump he is pushed down even while on the ground. In a frame of 0.02 s that is
        // -14 * 0.02 = -0.28, or -0.5 in Impact.
        var rise = hsm.In(Jump) ? jumpMovement : delta * (hsm.In(Impact) ? runnerConfig.impactSpeed : runnerConfig.fallSpeed);
        // The lane's own height is discarded; only the state decides about Y.
        characterController.Move((locomotion.WorldPosition - before) with { Y = rise });
        Owner.Rotation = locomotion.LocalRotation;
    }

    public sealed class RunnerConfig
    {
        public float fallSpeed = -14;
        public float impactSpeed = -25;
    }

    public sealed class MoveConfig
    {
        public required Spline spline;
        public float moveSpeed = 10;

        /// <summary>From the start of a step to the change of lane.</summary>
        public float waitTime;
        public float switchDuration = 0.25f;

        /// <summary>Seconds that a wish waits for its moment.</summary>
        public float inputTTL = 0.4f;
    }

    public sealed class JumpConfig
    {
        public Curve curve = new(new(0, 0, 4, 4), new(0.5f, 1), new(1, 0, -4, -4));
        /// <summary>
        /// Counts from the end of waitTime, so with these values a full jump takes 0.75 s.
        /// </summary>
        public float jumpTime = 0.7f;

        /// <summary>Bends his knees before he leaves the ground.</summary>
        public float waitTime = 0.05f;
        /// <summary>
        /// Share of jumpTime after which he may land: 0.5 * 0.7 = 0.35 s.
        /// </summary>
        public float upPercentage = 0.5f;
        public float height = 1.8f;
    }

    public sealed class RollingConfig
    {
        public float colliderHeight = 0.72f;
        /// <summary>
        /// Half of colliderHeight, so the lowered capsule still ends at his feet; change both
        /// together.
        /// </summary>
        public Vector3 colliderCenter = new(0, 0.36f, 0);
        public float duration = 0.6f;
        public DamageZone? attack;
        /// <summary>
        /// Filled in by OnStart from the capsule, before any roll can shrink it.
        /// </summary>
        internal Vector3 srcCenter;
        internal float srcHeight;
    }
}
