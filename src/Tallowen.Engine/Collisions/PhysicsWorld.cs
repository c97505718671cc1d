namespace Tallowen.Engine.Collisions;

/// <summary>Finds out who touches whom and tells them.</summary>
internal sealed class PhysicsWorld
{
    public static PhysicsWorld Instance => RunningGame.Get<PhysicsWorld>();

    public void Step(in FrameTime time)
    {
    }
}
