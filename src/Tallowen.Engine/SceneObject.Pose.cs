/*
 * Keeps the local pose and works out the world pose only when it is read. Setters store a local
 * value and call MarkMoved, which marks the object and all below it; world getters call
 * UpdatePose, which brings the parents up to date first, combines the values and clears the mark.
 * World setters convert into the parent's space and go through the local ones. For a widget, x and
 * y come from its Rect, and just z is kept here.
 */
namespace Tallowen.Engine;

/// <content>Where the object stands: local values, and their sums over all parents.</content>
public sealed partial class SceneObject
{
    private Vector3 position;
    private Quaternion rotation = Quaternion.Identity;
    private Vector3 scale = Vector3.One;
    private Vector3 worldPosition;
    private Quaternion worldRotation = Quaternion.Identity;
    private Vector3 worldScale = Vector3.One;
    private bool hasMoved = true;

    /// <summary>The rectangle, for widgets; it decides x and y of the position.</summary>
    public Rect? Rect { get; private set; }

    public Vector3 Position
    {
        get
        {
            // A widget's x and y may be out of date until the rectangle is solved again.
            if (Rect is not null) UpdatePose();
            return position;
        }

        set
        {
            // Only the difference reaches the rectangle, so its anchors keep their part: solved x
            // 100 with anchored x 10, set to 110, gives anchored x 20.
            if (Rect is not null) Rect.AnchoredPosition += new Vector2(value.X - Position.X, value.Y - Position.Y);
            position = value;
            MarkMoved();
        }
    }

    public Quaternion Rotation
    {
        get => rotation;
        set
        {
            rotation = value;
            MarkMoved();
        }
    }

    /// <summary>Pitch (x), yaw (y) and roll (z) in degrees, read back as 0 to 360.</summary>
    public Vector3 Angles
    {
        get => Maths.Angles(rotation);
        set => Rotation = Maths.Rotation(value);
    }

    public Vector3 Scale
    {
        get => scale;
        set
        {
            scale = value;
            MarkMoved();
        }
    }

    public Vector3 WorldPosition
    {
        get
        {
            UpdatePose();
            return worldPosition;
        }

        set => Position = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion WorldRotation
    {
        get
        {
            UpdatePose();
            return worldRotation;
        }

        // World rotation is parent times local, so the parent's inverse goes on the left.
        set => Rotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.WorldRotation) * value);
    }

    public Vector3 WorldAngles
    {
        get => Maths.Angles(WorldRotation);
        set => WorldRotation = Maths.Rotation(value);
    }

    public Vector3 WorldScale
    {
        get
        {
            UpdatePose();
            return worldScale;
        }
    }

    /// <summary>The way it looks, in the world; a zero direction changes nothing.</summary>
    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, WorldRotation);
        set
        {
            // Compares the squared length, so directions up to 0.000001 long count as zero.
            if (value.LengthSquared() > 1E-12f) WorldRotation = Maths.LookRotation(value);
        }
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, WorldRotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, WorldRotation);

    public Matrix4x4 WorldMatrix
    {
        get
        {
            UpdatePose();
            // Vectors are rows here, so scale applies first, then rotation, then translation.
            return Matrix4x4.CreateScale(worldScale) * Matrix4x4.CreateFromQuaternion(worldRotation) * Matrix4x4.CreateTranslation(worldPosition);
        }
    }

    /// <summary>A point beside this object, as a point of the world.</summary>
    public Vector3 ToWorld(Vector3 local)
    {
        UpdatePose();
        return worldPosition + Vector3.Transform(local * worldScale, worldRotation);
    }

    /// <summary>A point of the world, as seen from this object.</summary>
    public Vector3 ToLocal(Vector3 world)
    {
        UpdatePose();
        // Undoes ToWorld in reverse order: move, turn, then scale. The conjugate is the inverse
        // only for a rotation of length 1; a root's is used just as it was set.
        var turned = Vector3.Transform(world - worldPosition, Quaternion.Conjugate(worldRotation));
        return new Vector3(Share(turned.X, worldScale.X), Share(turned.Y, worldScale.Y), Share(turned.Z, worldScale.Z));

        // An axis scaled to 0 has no way back, so it gives 0 instead of infinity or NaN.
        static float Share(float value, float scale) => scale == 0 ? 0 : value / scale;
    }

    private void SetWorldPose(Vector3 worldPosition, Quaternion worldRotation, Vector3 worldScale)
    {
        WorldPosition = worldPosition;
        WorldRotation = worldRotation;
        // World scale 6 below a parent of scale 2 becomes local scale 3; below a parent of scale 0
        // the value is taken as it is.
        var above = Parent?.WorldScale ?? Vector3.One;
        Scale = new Vector3(Share(worldScale.X, above.X), Share(worldScale.Y, above.Y), Share(worldScale.Z, above.Z));

        static float Share(float value, float scale) => scale == 0 ? value : value / scale;
    }

    internal void MarkMoved()
    {
        // Counted ahead of the early return in MarkMovedBelow, so the parent learns of a change
        // even when this object is marked already.
        if (Parent is not null) Parent.ChildrenShape++;
        MarkMovedBelow();
    }

    /// <summary>What has moved has moved all below it: a marked object has only marked children.</summary>
    private void MarkMovedBelow()
    {
        // Several moves between two reads walk the tree below once, as the children are marked
        // already.
        if (hasMoved) return;
        hasMoved = true;
        Rect?.Canvas?.Touch();
        for (var collider = Collider; collider is not null; collider = collider.NextBeside) collider.Presence!.MarkMoved();
        foreach (var child in children) child.MarkMovedBelow();
    }

    internal void UpdatePose()
    {
        if (!hasMoved) return;
        // The lines below read the parent's fields directly, past its getters, so they must be
        // current first.
        Parent?.UpdatePose();
        if (Rect is not null) position = new Vector3(Rect.Solve(), position.Z);
        if (Parent is null)
        {
            (worldPosition, worldRotation, worldScale) = (position, rotation, scale);
        }
        else
        {
            worldRotation = Quaternion.Normalize(Parent.worldRotation * rotation);
            worldScale = Parent.worldScale * scale;
            // With a parent at (10, 0, 0), scale 2, turned 90 degrees about y, local (0, 0, 3)
            // scales to (0, 0, 6), turns to (6, 0, 0) and ends at (16, 0, 0).
            worldPosition = Parent.worldPosition + Vector3.Transform(position * Parent.worldScale, Parent.worldRotation);
        }

        hasMoved = false;
    }
}
