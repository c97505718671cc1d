namespace Tallowen.Run.Boss.Fighters;

/// <summary>How a boss aims at the runner's lane, locks it, and strikes there.</summary>
public class AimedAttackConfig
{
    /// <summary>Seconds of aiming, and how far into them the lane is locked.</summary>
    public float prepareDuration;
    public float lockTimePoint;

    /// <summary>Seconds of the blow, how far into them it falls, and how far the movement for it begins.</summary>
    public float attackDuration;
    public float shootTimePoint;
    public float animationPoint;
    public Template? attackHint;

    /// <summary>Share of the way to the runner's lane that the mark makes in a second.</summary>
    public float hintFollowSpeed;

    /// <summary>From the runner: where the mark comes to rest, and where it begins.</summary>
    public Vector3 hintOffset;
    public Vector3 startHintOffset;
    public ParticleEffect? prepareFx;
    public int attackWaveMin;
    public int attackWaveMax;

    internal int attckCount;
    internal int runningTimeWaveMax;
    internal float lockedRoad;
    internal SceneObject? hintInstance;
}
