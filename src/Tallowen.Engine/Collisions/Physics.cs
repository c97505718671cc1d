using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Tallowen.Engine.Collisions;

/// <summary>Looks for colliders, triggers too, as they stand at this moment. A cast passes over what it touches at its start.</summary>
public static class Physics
{
    private static PhysicsWorld World => PhysicsWorld.Instance;

    /// <summary>The nearest thing on a straight line.</summary>
    public static bool RayCast(Vector3 from, Vector3 direction, float distance, int mask, out Hit hit) =>
        World.RayCast(from, Way(direction, distance), new(mask), out hit);

    /// <summary>The nearest thing that a ball meets on its way.</summary>
    public static bool SphereCast(Vector3 from, float radius, Vector3 direction, float distance, int mask, out Hit hit) =>
        World.Cast(new(default, radius), from, Way(direction, distance), new(mask), out hit);

    /// <summary>The nearest thing that an upright capsule meets on its way; it starts with its middle at the given place.</summary>
    public static bool CapsuleCast(Vector3 from, float height, float radius, Vector3 direction, float distance, int mask, out Hit hit) =>
        World.Cast(Form.Of(Volume.Capsule(height, radius), Vector3.One), from, Way(direction, distance), new(mask), out hit);

    /// <summary>Fills in what touches a ball and counts it; what finds no room is left out.</summary>
    public static int Overlap(Vector3 center, float radius, int mask, Span<Collider> found)
    {
        var touching = World.Touching(new(default, radius), center, new(mask));
        var count = Math.Min(touching.Count, found.Length);
        for (var i = 0; i < count; i++) found[i] = touching[i].Collider;
        return count;
    }

    /// <summary>Adds what touches a ball to a list and counts it.</summary>
    public static int Overlap(Vector3 center, float radius, int mask, List<Collider> found)
    {
        var touching = World.Touching(new(default, radius), center, new(mask));
        foreach (var presence in touching) found.Add(presence.Collider);
        return touching.Count;
    }

    private static Vector3 Way(Vector3 direction, float distance) =>
        direction.LengthSquared() > 0 ? Vector3.Normalize(direction) * distance : default;

    /// <summary>
    /// Lets one contact of each kind happen outside any game, or the first ones of a run would wait until their code is compiled.
    /// The window calls it on a worker while it opens.
    /// </summary>
    public static void WarmUp()
    {
        Form box = new(Vector3.One, 0), ball = new(default, 1);
        ReadOnlySpan<(Form First, Form Second)> pairs = [(box, box), (box, ball), (ball, ball)];
        foreach (var (first, second) in pairs)
        {
            NarrowPhase.Overlap(first, second, JQuaternion.Identity, JQuaternion.Identity, default, new(1, 0.2f, 0.1f));
            NarrowPhase.Sweep(
                first, second, JQuaternion.Identity, JQuaternion.Identity, default,
                new(3, 0.2f, 0.1f), default, new(-3, 0, 0), out _, out _, out _, out _);
            NarrowPhase.MprEpa(first, second, JQuaternion.Identity, JQuaternion.Identity, default, new(1, 0.2f, 0.1f), out _, out _, out _, out _);
            first.RayCast(Quaternion.Identity, new(-3, 0, 0), new(3, 0, 0), out _, out _);
            second.RayCast(Quaternion.Identity, new(-3, 0, 0), new(3, 0, 0), out _, out _);
        }
    }
}
