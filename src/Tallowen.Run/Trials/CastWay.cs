namespace Tallowen.Run.Trials;

/// <summary>Carries camera and extras along the road.</summary>
public sealed class CastWay : Component
{
    private const float Speed = 11;

    protected override void OnUpdate(in FrameTime time) => Owner.Position += new Vector3(0, 0, Speed * time.Delta);
}
