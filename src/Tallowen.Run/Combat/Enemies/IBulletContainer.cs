namespace Tallowen.Run.Combat.Enemies;

/// <summary>Owns bullets and uses them again.</summary>
public interface IBulletContainer
{
    /// <summary>Takes back a spent one; one that is back already stays as it is.</summary>
    void RecycleBullet(SceneObject instance, Template template);
}
