namespace Tallowen.Engine.Collisions;

/// <summary>A figure that slides along walls, climbs low steps and stays on the ground; its capsule is a solid collider of its object.</summary>
public sealed class CapsuleMover : Body
{
    /// <summary>The middle of the capsule, seen from the object.</summary>
    public Vector3 center = new(0, 1, 0);

    /// <summary>Both round ends included.</summary>
    public float height = 2;
    public float radius = 0.5f;

    private const float HighestStep = 0.3f;

    /// <summary>It searches with a thinner capsule: what it only touches is not in its way.</summary>
    private const float Skin = 0.02f;

    /// <summary>The upward part of the normal of a slope of 45 degrees.</summary>
    private const float SteepestFloor = 0.7071f;
    private const int MostTurns = 4;

    private Collider capsule = null!;

    /// <summary>Whether the last <see cref="Move"/> touched ground below.</summary>
    public bool IsGrounded { get; private set; }

    private CastFilter Solid => new(Layers.Mask(Layers.Ground, Layers.Environment), SolidOnly: true, Except: this);

    /// <summary>Moves by a step, in metres, as far as solid things of the layers Ground and Environment let it; without its capsule nothing stops it.</summary>
    public void Move(Vector3 step)
    {
        IsGrounded = false;
        if (!IsActive)
        {
            Owner.WorldPosition += step;
            return;
        }

        var form = Form.Of(Volume.Capsule(height, radius), Owner.WorldScale).Thinner(Skin);
        var start = Owner.ToWorld(center);
        var at = start;
        PushOut(form, ref at);
        if (step.Y > 0) at.Y += Reach(form, at, new(0, step.Y, 0), out _);
        var lift = Walk(form, ref at, step with { Y = 0 }, canClimb: step.Y <= 0);
        if (step.Y <= 0) Fall(form, ref at, lift - step.Y);
        Owner.WorldPosition += at - start;
    }

    /// <summary>Gives its capsule the current size.</summary>
    internal void Shape(Collider capsule) => (capsule.shape, capsule.center) = (Volume.Capsule(height, radius), center);

    protected override void OnCreate()
    {
        capsule = new Collider { Mover = this };
        Shape(capsule);
        Owner.Add(capsule);
    }

    protected override void OnActivate() => capsule.Presence?.Renew();

    protected override void OnDeactivate() => capsule.Presence?.Renew();

    /// <summary>How far the way is free, in metres.</summary>
    private float Reach(Form form, Vector3 at, Vector3 way, out Hit hit)
    {
        var length = way.Length();
        if (length < 1E-06f) return HitNothing(out hit);
        return PhysicsWorld.Instance.Cast(form, at, way * ((length + Skin) / length), Solid, out hit) ? MathF.Max(0, hit.Distance - Skin) : length;

        static float HitNothing(out Hit hit)
        {
            hit = default;
            return 0;
        }
    }

    /// <summary>Goes over the ground, up slopes and steps, along walls; gives the height of the steps it has climbed.</summary>
    private float Walk(Form form, ref Vector3 at, Vector3 way, bool canClimb)
    {
        var lift = 0f;
        for (var turn = 0; turn < MostTurns && way.LengthSquared() > 1E-08f; turn++)
        {
            var length = way.Length();
            var free = MathF.Min(length, Reach(form, at, way, out var hit));
            at += way / length * free;
            if (hit.Collider is null) break;
            way *= 1 - (free / length);
            var normal = hit.Normal;
            if (normal.Y >= SteepestFloor)
            {
                way.Y = -((way.X * normal.X) + (way.Z * normal.Z)) / normal.Y;
            }
            else if (canClimb && StepHeight(form, at, hit) is > 0 and var step && lift + step <= HighestStep + Skin)
            {
                var up = Reach(form, at, new(0, step, 0), out _);
                at.Y += up;
                lift += up;
            }
            else
            {
                var wall = new Vector3(normal.X, 0, normal.Z);
                if (wall.LengthSquared() < 1E-06f) break;
                wall = Vector3.Normalize(wall);
                way.Y = 0;
                way -= wall * MathF.Min(0, Vector3.Dot(way, wall));
            }
        }

        return lift;
    }

    /// <summary>How high the floor behind an edge is above the feet; 0 if there is none that can be stepped on.</summary>
    private float StepHeight(Form form, Vector3 at, in Hit hit)
    {
        var feet = at.Y - form.Core.Y - form.Rim - Skin;
        var inwards = new Vector3(-hit.Normal.X, 0, -hit.Normal.Z);
        if (inwards.LengthSquared() < 1E-06f) return 0;
        var above = hit.Point + (Vector3.Normalize(inwards) * Skin);
        above.Y = feet + HighestStep + Skin;
        return PhysicsWorld.Instance.RayCast(above, new(0, -HighestStep - Skin, 0), Solid, out var floor) && floor.Normal.Y >= SteepestFloor
            ? MathF.Max(0, floor.Point.Y - feet)
            : 0;
    }

    /// <summary>Comes down until the feet rest on the ground; too steep ground leads on downwards.</summary>
    private void Fall(Form form, ref Vector3 at, float depth)
    {
        var way = new Vector3(0, -depth, 0);
        for (var turn = 0; turn < MostTurns; turn++)
        {
            // A slope is met by the rim, a little before the lowest point.
            const float margin = Skin / SteepestFloor;
            var length = way.Length();
            var down = length > 0 ? way / length : -Vector3.UnitY;
            if (!PhysicsWorld.Instance.Cast(form, at, down * (length + margin), Solid, out var hit))
            {
                at += way;
                return;
            }

            var free = hit.Distance - (Skin / MathF.Max(SteepestFloor, -Vector3.Dot(hit.Normal, down)));
            if (free > length + 0.001f)
            {
                at += way;
                return;
            }

            at += down * free;
            if (hit.Normal.Y >= SteepestFloor || StepHeight(form, at, hit) > 0)
            {
                IsGrounded = true;
                return;
            }

            way = down * MathF.Max(0, length - free);
            way -= hit.Normal * Vector3.Dot(way, hit.Normal);
            if (way.LengthSquared() < 1E-08f) return;
        }
    }

    /// <summary>Leaves what has come into it.</summary>
    private void PushOut(Form form, ref Vector3 at)
    {
        var world = PhysicsWorld.Instance;
        foreach (var found in world.Touching(form, at, Solid)) at += world.WayOut(found, form, at, Skin);
    }
}
