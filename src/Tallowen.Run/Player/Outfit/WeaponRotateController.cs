namespace Tallowen.Run.Player.Outfit;

/// <summary>Turns a thing that is on show; no two begin at the same side.</summary>
public sealed class WeaponRotateController : Component
{
    /// <summary>Degrees a second.</summary>
    public float rotateSpeed;

    protected override void OnActivate() => Owner.Rotation = Maths.Rotation(new Vector3(0, Rng.Looks.Next(360), 0));

    protected override void OnLateUpdate(in FrameTime time) => Owner.Rotation *= Maths.Rotation(new Vector3(0, rotateSpeed * time.Delta, 0));
}
