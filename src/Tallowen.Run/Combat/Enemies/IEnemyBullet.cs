namespace Tallowen.Run.Combat.Enemies;

/// <summary>Something that an enemy sends along a lane.</summary>
public interface IEnemyBullet
{
    /// <param name="spline">The lane that it rides on.</param>
    /// <param name="position">Where it leaves, in the world.</param>
    /// <param name="rotation">How it is turned there.</param>
    /// <param name="owner">Gets it back.</param>
    /// <param name="template">What it was taken for.</param>
    void Init(Spline spline, Vector3 position, Quaternion rotation, IBulletContainer owner, Template template);
}
