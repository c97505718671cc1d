namespace Tallowen.Run.Combat.Enemies;

/// <summary>Runs where a guide leads him.</summary>
public interface INavagationOwner
{
    void OnNavagationAction(PathFindGuid.ActionType action);

    void UpdateTransform(Vector3 motion, Quaternion rotation);
}
