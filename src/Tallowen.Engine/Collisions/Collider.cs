namespace Tallowen.Engine.Collisions;

/// <summary>A volume that others touch; it belongs to the nearest <see cref="Body"/> at or above it.</summary>
public sealed class Collider : Component
{
    public Volume shape = Volume.Box(1, 1, 1);
    public Vector3 center;
    public bool isTrigger;

    private Presence? unused;

    public Body? Body => Owner.GetAbove<Body>();

    /// <summary>The body's object, or its own where there is none: what was met as a whole.</summary>
    public SceneObject Entity => Body?.Owner ?? Owner;

    /// <summary>Where it stands in the physics world; null until it is first switched on.</summary>
    internal Presence? Presence { get; private set; }

    /// <summary>Another active collider of the same object.</summary>
    internal Collider? NextBeside { get; private set; }

    /// <summary>Whose capsule it is, if it isn't an authored collider.</summary>
    internal CapsuleMover? Mover { get; init; }

    public override IEnumerable<string> Problems()
    {
        if (shape.Size is not { X: > 0, Y: > 0, Z: > 0 }) yield return $"A collider needs a size, not {shape.Size}";
    }

    // Pooled things are switched on for the first time during a run, which must not take memory.
    protected override void OnCreate() => unused = new Presence(this, PhysicsWorld.Instance);

    protected override void OnActivate()
    {
        var world = PhysicsWorld.Instance;
        (NextBeside, Owner.Collider) = (Owner.Collider, this);
        world.Add(Presence ??= unused!);
    }

    protected override void OnDeactivate()
    {
        Leave();
        PhysicsWorld.Instance.Remove(Presence!);
    }

    private void Leave()
    {
        if (Owner.Collider == this)
        {
            Owner.Collider = NextBeside;
        }
        else
        {
            var before = Owner.Collider;
            while (before!.NextBeside != this) before = before.NextBeside;
            before.NextBeside = NextBeside;
        }

        NextBeside = null;
    }
}
