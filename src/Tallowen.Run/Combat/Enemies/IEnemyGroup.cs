namespace Tallowen.Run.Combat.Enemies;

/// <summary>One of several who hang in the air as a formation.</summary>
public interface IEnemyGroup
{
    void ResetFallSpeed(float speed);

    /// <summary>He can't be hit and looks out for nobody.</summary>
    void SetupGroupItem();

    /// <summary>Lets him fly to his place on the road.</summary>
    void GroupDeployed(Vector3 targetPosition, Vector3 speed);
}
