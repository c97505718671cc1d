namespace Tallowen.Engine.Collisions;

/// <summary>A collider as it stands in the physics world while it is on.</summary>
internal sealed class Presence(Collider collider, PhysicsWorld world)
{
    /// <summary>A longer way in one frame is a jump: only its end counts.</summary>
    private const float LongestWay = 8;

    private Volume shape;
    private Vector3 center;
    private bool isTrigger;
    private int layer;
    private Vector3? stepPlace;

    public Collider Collider => collider;

    /// <summary>Its number among all that are on, or -1.</summary>
    public int Slot { get; set; } = -1;

    /// <summary>Its pose, or that of a parent, has changed since it was last measured.</summary>
    public bool HasMoved { get; private set; }

    /// <summary>Something about it has changed since the last step.</summary>
    public bool IsAwake { get; set; }

    /// <summary>Grows each time it is switched on or off: what was met before is forgotten.</summary>
    public int Switches { get; set; }

    public Body? Body { get; private set; }

    public Form Form { get; private set; }

    public Vector3 Place { get; private set; }

    public Quaternion Turn { get; private set; }

    /// <summary>The way since the last step; none for a jump or in the first step.</summary>
    public Vector3 Way { get; private set; }

    /// <summary>False while its body is switched off; a capsule mover takes only its capsule along.</summary>
    public bool IsIn => Body is null or { Enabled: true } || (Body is CapsuleMover && collider.Mover is null);

    /// <summary>One of its own values was changed.</summary>
    public bool IsChanged => shape != collider.shape || center != collider.center || isTrigger != collider.isTrigger || layer != collider.Owner.Layer;

    public void MarkMoved()
    {
        if (HasMoved) return;
        HasMoved = true;
        world.Moved(this);
    }

    /// <summary>Begins anew: what it touched is forgotten, and its next step has no way.</summary>
    public void Renew()
    {
        Switches++;
        stepPlace = null;
        world.Forget(this);
        MarkMoved();
    }

    /// <summary>False if it was switched off since.</summary>
    public bool Measure()
    {
        HasMoved = false;
        if (Slot < 0) return false;
        var owner = collider.Owner;
        IsAwake = true;
        (shape, center, isTrigger, layer) = (collider.shape, collider.center, collider.isTrigger, owner.Layer);
        Body = collider.Body;
        Form = Form.Of(shape, owner.WorldScale);
        Place = owner.ToWorld(center);
        Turn = owner.WorldRotation;
        return true;
    }

    /// <summary>Finds the way that this step looks at; false if there is none.</summary>
    public bool Depart()
    {
        var way = stepPlace is { } from ? Place - from : default;
        Way = way.LengthSquared() <= LongestWay * LongestWay ? way : default;
        return Slot >= 0 && Way != default;
    }

    /// <summary>Ends the step; false if there was no way.</summary>
    public bool Arrive()
    {
        var hadWay = Way != default;
        stepPlace = Place;
        Way = default;
        IsAwake = false;
        return Slot >= 0 && hadWay;
    }

    /// <summary>Whether the two are looked at together.</summary>
    public bool CanMeet(Presence other) =>
        Body != other.Body && (isTrigger || other.isTrigger) && Layers.CanTouch(layer, other.layer) && IsIn && other.IsIn
        && !(Layers.IsCrowd(layer, other.layer) && IsWhole && other.IsWhole);

    /// <summary>Stands for its body itself, and is no volume that hangs on it.</summary>
    private bool IsWhole => Body is not null && collider.Owner == Body.Owner;
}
