namespace Tallowen.Run.Boss.Missiles;

/// <summary>Where a spear will fall: it travels with the boss until it is locked.</summary>
public struct FallingSpearTarget(Vector3 offset, SceneObject owner, float roadOffset)
{
    private Vector3? lockedTargetPosition;

    public readonly Vector3 TargetPosition()
    {
        if (lockedTargetPosition is { } settled) return settled;
        var boss = owner.WorldPosition;
        return new(roadOffset, boss.Y + offset.Y, boss.Z + offset.Z);
    }

    public void SetTargetLocked() => lockedTargetPosition = TargetPosition();
}
