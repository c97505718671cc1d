namespace Tallowen.Run.Combat.Hits;

/// <summary>Lets a thing disappear for good where others only go back to their pool.</summary>
public sealed class KillEventHandler : Component
{
    [Message]
    public void Kill() => Owner.Destroy();
}
