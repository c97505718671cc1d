namespace Tallowen.Engine.Collisions;

/// <summary>The form of a collider, in metres.</summary>
public readonly record struct Volume(VolumeKind Kind, Vector3 Size)
{
    public static Volume Box(float x, float y, float z) => new(VolumeKind.Box, new Vector3(x, y, z));

    public static Volume Sphere(float radius) => new(VolumeKind.Sphere, new Vector3(radius));

    /// <summary>An upright capsule; the height includes both round ends.</summary>
    public static Volume Capsule(float height, float radius) => new(VolumeKind.Capsule, new Vector3(radius, height, radius));
}
