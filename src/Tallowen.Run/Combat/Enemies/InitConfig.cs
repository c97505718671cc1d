namespace Tallowen.Run.Combat.Enemies;

/// <summary>What a place of the track says about the life of the enemy who comes out of it.</summary>
public sealed class InitConfig
{
    public Spline? spline;

    /// <summary>Metres a second; who flees is that fast.</summary>
    public float moveSpeed = 2;
    public float shiledHp = 1;

    /// <summary>He jumps in along <see cref="jumpCurve"/> and not along everybody's.</summary>
    public bool useLocalCurve;

    /// <summary>He jumps in from here.</summary>
    public SceneObject? jumpPoint;

    /// <summary>Height over the share of the jump.</summary>
    public Curve jumpCurve = Curve.Linear(0, 1, 1, 0);

    /// <summary>In the world; written by the spawner, like the next.</summary>
    public Vector3 position;
    public float shieldHpScale = 1;
}
