namespace Tallowen.Run.Combat.Enemies;

/// <summary>Where somebody of a kind will stand; it lies on a point of the track.</summary>
public sealed class EnemySpawnPoint : Component, ISplineSetter
{
    public EnemyType enemyType;
    public float enemyHP = 20;
    public float feverEnergy = 4;

    /// <summary>He may walk towards the runner.</summary>
    public bool canMove;
    public EenemySwitchDirection switchLane;

    /// <summary>His hearts don't grow with the run.</summary>
    public bool useDefaultHP;
    public InitConfig initConfig = new();

    /// <summary>Somebody has come out of it since its piece of track was laid.</summary>
    public bool triggered;

    /// <summary>The lane that he moves on.</summary>
    public Spline? Spline
    {
        get => initConfig.spline;
        set => initConfig.spline = value;
    }

    protected override void OnActivate() => triggered = false;
}
