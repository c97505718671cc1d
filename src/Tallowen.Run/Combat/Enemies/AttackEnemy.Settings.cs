namespace Tallowen.Run.Combat.Enemies;

/// <content>What is authored where a kind of enemy is built.</content>
public sealed partial class AttackEnemy
{
    public AttackType attackType;

    /// <summary>Tells the tumbler from others who roll.</summary>
    public EnemyType enemyType;

    /// <summary>Counted once for his end; most kinds have theirs.</summary>
    public KPIType[] connectTaskType = [];

    /// <summary>Counted when a strike of the runner has killed him.</summary>
    public KPIType[] sliceTaskType = [];

    /// <summary>Seconds between two grimaces of who flees.</summary>
    public Vector2 emotionTimeRange = new(1, 3);
    public float fallSpeed = -10;
    public float moveSpeed = 2;

    /// <summary>Seconds after his arrival and after each hit in which nothing hurts him.</summary>
    public float invincibleTime = 0.5f;
    public float attackCoolDownTime = 4;

    /// <summary>Seconds of one walk.</summary>
    public float moveDuration;
    public bool femaleEnemy;
    public EnemyInfoItem? enemyInfo;

    /// <summary>The step of his lane follower while he stands or walks.</summary>
    public float locomotionUpdateTime = 0.25f;
    public required LaneLocomotion locomotion;
    public SceneObject? normalShadow;
    public SceneObject? deadShadow;
    public required AttackBox attackBox;

    /// <summary>Hurts who runs into him, as long as he lives.</summary>
    public AttackBox? closeAttackBox;
    public KnockOutController? knockOutController;

    /// <summary>The runner has come into sight.</summary>
    public SensorController? attackSensor;
    public SensorController? obstacleSensor;
    public SensorController? moveSensor;
    public SensorController? switchLaneSensor;
    public SensorController? closeAttackSensor;
    public KnockBackConfig deathConfig = new();
    public FloatingConfig floatingConfig = new();
    public SummomConfig summonConfig = new();

    /// <summary>Also times the blow of who jumps.</summary>
    public AttackConfig normalAttackConfig = new();
    public JumpAttackConfig jumpAttackConfig = new();
    public BoostAttackConfig boostAttackConfig = new();
    public ShootConfig shootConfig = new();
    public JumpInConfig jumpInConfig = new();
    public Template? hitFx;

    /// <summary>Left where somebody who fled was caught, if the hit was too weak to throw him off the road.</summary>
    public Template? caughtFx;
    public Template? runFxTemplate;
    public SceneObject? runFxParent;
    public ParticleEffect? attackFx;
    public Template? dizzyFxTemplate;
    public SceneObject? dizzyFxParent;
    public bool enableDebug;

    /// <summary>How he fights.</summary>
    public enum AttackType
    {
        None = 0,
        Normal = 1,

        /// <summary>Only skills, boosts and giants move him.</summary>
        Tank = 2,
        Jump = 3,

        /// <summary>Rolls along his lane.</summary>
        Boost = 4,

        /// <summary>Runs off before the runner.</summary>
        Escape = 5,
        Shoot = 6,
    }

    /// <summary>Whether he may begin an attack.</summary>
    public enum EnemyAttackState
    {
        CanAttack = 0,
        AttackCooling = 1,
    }

    /// <summary>Seconds from the start of an attack to the moments when its volume is switched on and off.</summary>
    public sealed class AttackConfig
    {
        public float attackDelayTime;
        public float attackEndTime;
    }

    public sealed class JumpAttackConfig
    {
        public float jumpDurationTime = 1;
    }

    /// <summary>How he rolls, or flees. Speeds are along the track: negative is towards the runner.</summary>
    public sealed class BoostAttackConfig
    {
        public float scale = 1;
        public float duration = 1;
        public float preBoostDuration;
        public float delayAttackDuration = 0.2f;
        public float preBoostSpeed;
        public ParticleEffect? rollFx;
    }

    public sealed class KnockBackConfig
    {
        /// <summary>Seconds from his death until he is gone.</summary>
        public float duration = 1;
        public SceneObject? fxParent;
        public Template? fxTemplate;
        internal SceneObject? fx;
    }

    public sealed class FloatingConfig
    {
        public float forwardAcceleration;
        internal float downAcceleration;
        internal float duration;
        internal Vector3 targetPosition;
        internal Vector3 speed;
    }

    public sealed class ShootConfig
    {
        public Template? bulletTemplate;
        public SceneObject? shootPoint;
        public ParticleEffect? shootFx;

        /// <summary>Shorter than the movement, or he never shoots.</summary>
        public float delayShoot = 0.5f;
    }

    /// <summary>How he comes onto the road from a place beside it.</summary>
    public sealed class JumpInConfig
    {
        public float prepareDuration;
        public float jumpDuration;
        public ParticleEffect? preJumpFx;
        public ParticleEffect? landFx;
        public SceneObject? jumpTrail;
        internal Curve curve = Curve.Constant(0);
    }

    public sealed class SummomConfig
    {
        internal bool isSummoned;
    }
}
