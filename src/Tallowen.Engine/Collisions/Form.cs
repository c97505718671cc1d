using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Tallowen.Engine.Collisions;

/// <summary>Any volume as the search for contacts sees it: a box with a round rim. A ball is all rim, a capsule has a line for a box.</summary>
internal readonly record struct Form(Vector3 Core, float Rim) : ISupportMappable
{
    /// <summary>Half the size of the box around it while it isn't turned.</summary>
    private Vector3 Half => Core + new Vector3(Rim);

    public static Form Of(in Volume shape, Vector3 scale)
    {
        scale = Vector3.Abs(scale);
        var size = shape.Size;
        switch (shape.Kind)
        {
            case VolumeKind.Sphere:
                return new(default, size.X * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
            case VolumeKind.Capsule:
                var radius = size.X * MathF.Max(scale.X, scale.Z);
                return new(new Vector3(0, MathF.Max(0, (size.Y * scale.Y / 2) - radius), 0), radius);
            default:
                return new(size * scale / 2, 0);
        }
    }

    /// <summary>Smaller on all sides, but never less than half as thick.</summary>
    public Form Thinner(float by) => Rim > 0
        ? this with { Rim = MathF.Max(Rim / 2, Rim - by) }
        : this with { Core = Vector3.Max(Core / 2, Core - new Vector3(by)) };

    /// <summary>Half the size of the upright box around it.</summary>
    public Vector3 Reach(Quaternion turn)
    {
        if (turn.IsIdentity || Core == default) return Half;
        var x = Vector3.Abs(Vector3.Transform(new Vector3(Core.X, 0, 0), turn));
        var y = Vector3.Abs(Vector3.Transform(new Vector3(0, Core.Y, 0), turn));
        var z = Vector3.Abs(Vector3.Transform(new Vector3(0, 0, Core.Z), turn));
        return x + y + z + new Vector3(Rim);
    }

    /// <summary>Where a ray, seen from the form's place, enters it: a share of its way. False if it misses or starts inside.</summary>
    public bool RayCast(Quaternion turn, Vector3 from, Vector3 way, out float share, out Vector3 normal)
    {
        if (Rim > 0)
        {
            var isHit = NarrowPhase.RayCast(this, turn, default, from, way, out share, out var outwards);
            normal = outwards;
            return isHit && share is > 0 and <= 1;
        }

        var back = Quaternion.Conjugate(turn);
        from = Vector3.Transform(from, back);
        way = Vector3.Transform(way, back);
        (share, normal) = (0, default);
        var leaving = 1f;
        for (var axis = 0; axis < 3; axis++)
        {
            float at = from[axis], step = way[axis], half = Core[axis];
            if (step == 0)
            {
                if (MathF.Abs(at) > half) return false;
                continue;
            }

            var side = -MathF.Sign(step);
            var enters = ((side * half) - at) / step;
            leaving = MathF.Min(leaving, ((-side * half) - at) / step);
            if (enters <= share) continue;
            (share, normal) = (enters, default);
            normal[axis] = side;
        }

        normal = Vector3.Transform(normal, turn);
        return share > 0 && share <= leaving;
    }

    public void SupportMap(in JVector direction, out JVector result)
    {
        var x = MathF.CopySign(Core.X, direction.X);
        var y = MathF.CopySign(Core.Y, direction.Y);
        var z = MathF.CopySign(Core.Z, direction.Z);
        if (Rim > 0)
        {
            var length = MathF.Sqrt((direction.X * direction.X) + (direction.Y * direction.Y) + (direction.Z * direction.Z));
            if (length > 0)
            {
                var rim = Rim / length;
                x += direction.X * rim;
                y += direction.Y * rim;
                z += direction.Z * rim;
            }
        }

        result = new JVector(x, y, z);
    }

    public void GetCenter(out JVector point) => point = default;
}
