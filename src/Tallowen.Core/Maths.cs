namespace Tallowen.Core;

/// <summary>What the standard vectors lack: the game's angles, rotations and soft movements.</summary>
public static class Maths
{
    public const float ToRadians = MathF.PI / 180;
    public const float ToDegrees = 180 / MathF.PI;

    /// <summary>Equal but for rounding, whatever the size of the numbers; only 0 is like 0.</summary>
    public static bool Approximately(float a, float b) =>
        MathF.Abs(b - a) < MathF.Max(1E-06f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);

    public static bool Approximately(float a, float b, float tolerance) => MathF.Abs(a - b) < tolerance;

    public static float Clamp01(float value) => Math.Clamp(value, 0, 1);

    public static float Lerp(float a, float b, float share) => a + ((b - a) * Clamp01(share));

    public static Vector3 Lerp(Vector3 a, Vector3 b, float share) => Vector3.Lerp(a, b, Clamp01(share));

    public static Vector2 Lerp(Vector2 a, Vector2 b, float share) => Vector2.Lerp(a, b, Clamp01(share));

    /// <summary>Where value stands between a and b, as a share from 0 to 1.</summary>
    public static float InverseLerp(float a, float b, float value) => a == b ? 0 : Clamp01((value - a) / (b - a));

    /// <summary>Maps one range onto another, also beyond its ends.</summary>
    public static float Remap(float value, float low1, float high1, float low2, float high2) =>
        low2 + ((value - low1) * (high2 - low2) / (high1 - low1));

    public static float MoveTowards(float from, float to, float step) =>
        MathF.Abs(to - from) <= step ? to : from + (MathF.Sign(to - from) * step);

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float step)
    {
        var way = to - from;
        var length = way.Length();
        return length <= step || length < 1E-06f ? to : from + (way / length * step);
    }

    /// <summary>The remainder that is never negative.</summary>
    public static float Repeat(float value, float length)
    {
        var rest = value - (MathF.Floor(value / length) * length);
        return Math.Clamp(rest, 0, length);
    }

    /// <summary>Its edges belong to the triangle.</summary>
    public static bool IsInTriangle(Vector2 point, Vector2 a, Vector2 b, Vector2 c)
    {
        Vector2 e = c - a, f = b - a, p = point - a;
        float ee = Vector2.Dot(e, e), ef = Vector2.Dot(e, f), ep = Vector2.Dot(e, p);
        float ff = Vector2.Dot(f, f), fp = Vector2.Dot(f, p);
        var k = 1 / ((ee * ff) - (ef * ef));
        var u = ((ff * ep) - (ef * fp)) * k;
        var v = ((ee * fp) - (ef * ep)) * k;
        return u is >= 0 and <= 1 && v is >= 0 and <= 1 && u + v <= 1;
    }

    /// <summary>The shorter way from one angle to another, -180 to 180.</summary>
    public static float DeltaAngle(float from, float to)
    {
        var way = Repeat(to - from, 360);
        return way > 180 ? way - 360 : way;
    }

    /// <summary>Roll (z), then pitch (x), then yaw (y), in degrees.</summary>
    public static Quaternion Rotation(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * ToRadians, angles.X * ToRadians, angles.Z * ToRadians);

    public static Quaternion Rotation(float x, float y, float z) => Rotation(new Vector3(x, y, z));

    /// <summary>The angles of a rotation, each from 0 to 360.</summary>
    public static Vector3 Angles(Quaternion rotation)
    {
        var q = Quaternion.Normalize(rotation);
        var sine = 2 * ((q.W * q.X) - (q.Y * q.Z));
        float x, y, z;
        if (MathF.Abs(sine) > 0.99999f)
        {
            x = MathF.CopySign(MathF.PI / 2, sine);
            y = MathF.Atan2(-2 * ((q.X * q.Z) - (q.W * q.Y)), 1 - (2 * ((q.Y * q.Y) + (q.Z * q.Z))));
            z = 0;
        }
        else
        {
            x = MathF.Asin(sine);
            y = MathF.Atan2(2 * ((q.X * q.Z) + (q.W * q.Y)), 1 - (2 * ((q.X * q.X) + (q.Y * q.Y))));
            z = MathF.Atan2(2 * ((q.X * q.Y) + (q.W * q.Z)), 1 - (2 * ((q.X * q.X) + (q.Z * q.Z))));
        }

        return new Vector3(Positive(x), Positive(y), Positive(z));

        static float Positive(float radians)
        {
            var degrees = radians * ToDegrees;
            if (MathF.Abs(degrees) < 1E-05f) return 0;
            return degrees < 0 ? degrees + 360 : degrees;
        }
    }

    /// <summary>The rotation that turns z towards the direction and keeps y up; none for a zero direction.</summary>
    public static Quaternion LookRotation(Vector3 direction, Vector3? up = null)
    {
        if (direction.LengthSquared() < 1E-12f) return Quaternion.Identity;
        var z = Vector3.Normalize(direction);
        var x = Vector3.Cross(up ?? Vector3.UnitY, z);
        x = x.LengthSquared() < 1E-10f ? Vector3.Normalize(Vector3.Cross(MathF.Abs(z.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, z)) : Vector3.Normalize(x);
        if (x.LengthSquared() < 0.5f || !float.IsFinite(x.X)) x = Vector3.UnitX;
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>The shortest rotation from one direction to another.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        if (from.LengthSquared() < 1E-12f || to.LengthSquared() < 1E-12f) return Quaternion.Identity;
        from = Vector3.Normalize(from);
        to = Vector3.Normalize(to);
        var dot = Vector3.Dot(from, to);
        if (dot < -0.999999f)
        {
            var axis = Vector3.Cross(MathF.Abs(from.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY, from);
            return Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.PI);
        }

        var cross = Vector3.Cross(from, to);
        return Quaternion.Normalize(new Quaternion(cross, 1 + dot));
    }

    public static Quaternion Slerp(Quaternion a, Quaternion b, float share) => Quaternion.Slerp(a, b, Clamp01(share));

    /// <summary>Turns and stretches a direction towards another.</summary>
    public static Vector3 Slerp(Vector3 a, Vector3 b, float share)
    {
        share = Clamp01(share);
        float lengthA = a.Length(), lengthB = b.Length();
        if (lengthA < 1E-06f || lengthB < 1E-06f) return Vector3.Lerp(a, b, share);
        var turn = Quaternion.Slerp(Quaternion.Identity, FromTo(a, b), share);
        return Vector3.Transform(a / lengthA, turn) * (lengthA + ((lengthB - lengthA) * share));
    }

    /// <summary>Follows a target softly, arriving after about the given time.</summary>
    public static float SmoothDamp(float from, float to, ref float speed, float time, float delta, float maxSpeed = float.PositiveInfinity)
    {
        if (delta <= 0) return from;
        time = MathF.Max(0.0001f, time);
        var omega = 2 / time;
        var x = omega * delta;
        var fade = 1 / (1 + x + (0.48f * x * x) + (0.235f * x * x * x));
        var limit = maxSpeed * time;
        var way = Math.Clamp(from - to, -limit, limit);
        var goal = from - way;
        var temporary = (speed + (omega * way)) * delta;
        speed = (speed - (omega * temporary)) * fade;
        var result = goal + ((way + temporary) * fade);
        if (to - from > 0 == result > to)
        {
            result = to;
            speed = 0;
        }

        return result;
    }

    public static Vector3 SmoothDamp(Vector3 from, Vector3 to, ref Vector3 speed, float time, float delta, float maxSpeed = float.PositiveInfinity) => new(
        SmoothDamp(from.X, to.X, ref speed.X, time, delta, maxSpeed),
        SmoothDamp(from.Y, to.Y, ref speed.Y, time, delta, maxSpeed),
        SmoothDamp(from.Z, to.Z, ref speed.Z, time, delta, maxSpeed));
}
