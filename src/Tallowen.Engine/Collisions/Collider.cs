namespace Tallowen.Engine.Collisions;

/// <summary>A volume that others touch; it belongs to the nearest <see cref="Body"/> at or above it.</summary>
public sealed class Collider : Component
{
    public Volume shape = Volume.Box(1, 1, 1);
    public Vector3 center;
    public bool isTrigger;

    public Body? Body => Owner.GetAbove<Body>();

    /// <summary>The body's object, or its own where there is none: what was met as a whole.</summary>
    public SceneObject Entity => Body?.Owner ?? Owner;

    /// <summary>Another active collider of the same object.</summary>
    internal Collider? NextBeside { get; set; }

    internal bool IsMoved { get; set; }
}
