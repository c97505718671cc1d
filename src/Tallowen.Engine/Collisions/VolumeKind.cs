namespace Tallowen.Engine.Collisions;

/// <summary>The forms of a <see cref="Volume"/>.</summary>
public enum VolumeKind
{
    Box,
    Sphere,
    Capsule,
}
