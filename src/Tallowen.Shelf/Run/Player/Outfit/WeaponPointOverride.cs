/*
 * Copies the object's own position, rotation and scale into its fields when GetTransformData is
 * called, overwriting what they held.
 */
namespace Tallowen.Run.Player.Outfit;

/// <summary>Remembers how its object is placed.</summary>
public sealed class WeaponPointOverride : Component
{
    public Vector3 position;
    public Quaternion rotation = Quaternion.Identity;
    public Vector3 scale = Vector3.One;

    public void GetTransformData() => (position, rotation, scale) = (Owner.Position, Owner.Rotation, Owner.Scale);
}
