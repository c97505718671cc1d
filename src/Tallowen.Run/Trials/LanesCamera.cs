namespace Tallowen.Run.Trials;

/// <summary>Looks over the runner's shoulder and lets the far street sink.</summary>
[Order(FrameOrder.FollowCamera)]
public sealed class LanesCamera : Component
{
    private static readonly Vector3 Seat = new(0, 3.7f, -4.9f);
    private static readonly Vector3 Look = new(0, -2.5f, 9.9f);

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (Scene.Find<LanesRunner>() is not { } runner) return;
        var at = runner.Owner.WorldPosition;
        Owner.WorldPosition = new Vector3(at.X * 0.55f, 0, at.Z) + Seat;
        Owner.Forward = Look;
        Shading.Set(Shading.PivotPosition, new Vector4(Owner.WorldPosition, 0));
        Shading.Set(Shading.BendSize, new Vector4(0.0004f * MathF.Sin(at.Z * 0.006f), -0.0011f, 0, 0));
        Shading.Set(Shading.BendBias, new Vector4(6, 6, 0, 0));
    }
}
