namespace Tallowen.Run.Player;

/// <content>How fast, how high and how long: the figures that his moves are tuned with. Metres, seconds, metres a second.</content>
public sealed partial class PlayerController
{
    public MoveConfig moveConfig = new();
    public CrachConfig crashConfig = new();
    public JumpConfig jumpConfig = new();
    public AirJumpConfig airJumpConfig = new();
    public AirAttackConfig airAttackConfig = new();
    public RollingConfig rollingConfig = new();
    public ImpactConfig impactConfig = new();
    public BossDizzyBattleConfig dizzyBattleConfig = new();
    public FlyingConfig engineConfig = new();
    public WallRunConfig wallRunConfig = new();
    public CounterDeadConfig counterDeadConfig = new();
    public KnockConfig knockConfig = new();
    public RelayReviveConfig relayReviveConfig = new();

    public enum PlayerMoveType
    {
        Normal,
        Boost,
        SpeedUp,
        RideRocket,
        Stop,
    }

    /// <summary>Why nothing hurts him now.</summary>
    public enum InvincibleType
    {
        None,
        Normal,
        Revive,
        Effect,
        ShieldEffect,
    }

    public enum DeadType
    {
        None,
        TakeDamage,
        KnockWall,
        KnockCan,
        KnockMoveCar,
        KnockBarrier,
        KnockIdleCar,
        FallDownCliff,
    }

    public enum ReviveState
    {
        Normal,
        AbilityRevive,
        RelayRevive,
    }

    /// <summary>The side of a wall.</summary>
    public enum ComboWallRunDirection
    {
        None,
        Left,
        Right,
    }

    public sealed class MoveConfig
    {
        /// <summary>Where he starts; the track sets it if the scene doesn't.</summary>
        public Spline? spline;
        public float moveSpeed = 12;
        public float boostMoveSpeed = 24;

        /// <summary>For a second, away from the car that hunts him.</summary>
        public float huntingBoostSpeed = 25;

        /// <summary>How far above the ground the camera still follows him up.</summary>
        public float mostFocusHeight = 1.6f;

        /// <summary>The same while something has thrown him: he has to see where he comes down, but beams hang at 6.5 m.</summary>
        public float mostLeapFocusHeight = 2.3f;
        public float forwardAcceleration = 16;
        public float fallSpeed = -14;

        /// <summary>When he dives out of a jump.</summary>
        public float impactSpeed = -25;

        /// <summary>From the swipe to the step.</summary>
        public float waitTime;

        /// <summary>From here on a step notes the next swipe; more than a frame, or it would note its own.</summary>
        public float switchInputDetectTime = 0.04f;
        public float gaintAnimationSpeed = 0.5f;
        public float counterMoveSpeed = 5;
        public float switchDuration = 0.2f;
        public Curve glideJumpCurve = new(new(0, 0, 4, 4), new(0.5f, 1), new(1, 0, -4, -4));
        public float glideSideMoveHeight = 1;

        /// <summary>How long a swipe that came too early still counts.</summary>
        public float inputTTL = 0.35f;
        public List<RandomAnimationConfig> emotionConfig = [];
        public float maxSpeedScale = 1.5f;

        /// <summary>Of the speed-up zone that he is in.</summary>
        internal float accelerationZoneSpeed;
    }

    public sealed class JumpConfig
    {
        /// <summary>Height over the time of a jump; one that he lands from comes back to 0.</summary>
        public Curve curve = Curve.EaseInOut(0, 0, 1, 1);
        public float jumpTime = 0.7f;

        /// <summary>Share of the time after which he can land.</summary>
        public float upPercentage = 0.5f;
        public float height = 2;

        /// <summary>The camera stays low while the ground is farther below than this.</summary>
        public float heightDelta = 0.5f;
        public float maxGroundDetect = 10;

        /// <summary>The height he gains in this frame.</summary>
        internal float jumpMovement;
        internal float jumpStartHeight;
    }

    /// <summary>The second jump, from where the first one has got to.</summary>
    public sealed class AirJumpConfig
    {
        public Curve curve = Curve.EaseInOut(0, 0, 1, 1);
        public float duration = 1;
        public float scaleY = 1;
    }

    public sealed class AirAttackConfig
    {
        /// <summary>What a chained leap adds to the straight way.</summary>
        public Curve comboCurve = new(new(0, 0, 4, 4), new(0.5f, 1), new(1, 0, -4, -4));
        public float scale = 0.8f;

        /// <summary>The fall after the blow, from the height of the target.</summary>
        public Curve curve = Curve.EaseInOut(0, 0, 1, 1);
        public float fallDuration = 1;
        public float scaleY = 1;
        public float prepareDuration = 0.5f;

        /// <summary>How far before the target he arrives.</summary>
        public float forwardOffset = 1;

        internal Indicator? currentTarget;
        internal float maxHeight;
    }

    public sealed class RollingConfig
    {
        public float duration = 0.7f;
        public ParticleEffect? slideFx;
        public float colliderHeight = 0.72f;
        public Vector3 colliderCenter = new(0, 0.36f, 0);
        public AttackBox? attackBox;

        /// <summary>Enemies close ahead.</summary>
        internal readonly List<IEnemy> currentTartgets = [];
        internal Vector3 srcCenter;
        internal float srcHeight;
        internal Vector3 frontSrcSize;
        internal Vector3 frontSrcCenter;
    }

    public sealed class ImpactConfig
    {
        /// <summary>For whoever lets him slam down on somebody; closed when a run begins.</summary>
        public AttackBox? attackBox;
    }

    public sealed class WallRunConfig
    {
        /// <summary>How fast he comes back to the middle of his lane.</summary>
        public float smoothSpeed = 10;
        public float maxWallRunFadeDuration = 1;
        internal float horizontalOffset;
    }

    public sealed class CrachConfig
    {
        public float canColliderDuration = 4;
        public CameraRotateEffect.RotateCameraArgs collideCanArgs = DeathView();
    }

    public sealed class CounterDeadConfig
    {
        public float duration = 1.1f;
        public float downSpeed = -6;
    }

    /// <summary>Thrown at the camera, hanging there, sliding off.</summary>
    public sealed class KnockConfig
    {
        /// <summary>Where in the picture he ends (0 to 1), and how far before the eye.</summary>
        public Vector3 viewportPosition = new(0.5f, 0.42f, 1.6f);
        public Vector3 positionOffset = new(0, 0.8f, 0);
        public float upDuration = 0.35f;
        public float airHoldDuration = 0.35f;
        public float downFallDuration = 0.5f;
        public float downAcceleration = -9;
    }

    public sealed class BossDizzyBattleConfig
    {
        public float tauntDuration = 2;
    }

    public sealed class FlyingConfig
    {
        public float flyingMaxHeight = 5;
        public float prepareDuration = 1;
        public float flyEngineMoveSpeed = 22;
        public float carMoveSpeed = 20;
        public float carPrepareDuration = 2;

        /// <summary>Where the flame stands at the start and the end of the take-off.</summary>
        public Vector2 fxOffset = new(-0.7f, -0.9f);
        internal float flyingHeight;
    }

    public sealed class RelayReviveConfig
    {
        public float relayViewDuration = 1;

        /// <summary>When the view of the second hero goes.</summary>
        public float disableViewPoint = 1;
        public float jumpInDuration = 0.5f;

        /// <summary>Where he jumps from; left or right by chance.</summary>
        public Vector3 startOffset = new(5, 5, -4);
        public Curve curve = new(new(0, 1), new(1, 0, -2, -2));

        /// <summary>When the dust of his landing rises.</summary>
        public float playFxPoint = 0.45f;
        internal Vector3 targetPosition;
    }

    /// <summary>Round to where his face is.</summary>
    private static CameraRotateEffect.RotateCameraArgs DeathView() => new()
    {
        targetPosition = new(3.8f, 3.3f, 0.4f), targetRotation = new(43, -101, 0), disableHorizontalAlign = true, duration = 0.55f,
    };
}
