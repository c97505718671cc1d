namespace Tallowen.Engine.Collisions;

/// <summary>Looks for colliders, triggers too, as they stand at this moment. What holds the start of a cast is passed over.</summary>
public static class Physics
{
    /// <summary>The nearest thing on a straight line.</summary>
    public static bool RayCast(Vector3 from, Vector3 direction, float distance, int mask, out Hit hit)
    {
        hit = default;
        return false;
    }

    /// <summary>The nearest thing that a ball meets on its way.</summary>
    public static bool SphereCast(Vector3 from, float radius, Vector3 direction, float distance, int mask, out Hit hit)
    {
        hit = default;
        return false;
    }

    /// <summary>The nearest thing that an upright capsule meets on its way; it starts with its middle at the given place.</summary>
    public static bool CapsuleCast(Vector3 from, float height, float radius, Vector3 direction, float distance, int mask, out Hit hit)
    {
        hit = default;
        return false;
    }

    /// <summary>Fills in what touches a ball and counts it; what finds no room is left out.</summary>
    public static int Overlap(Vector3 center, float radius, int mask, Span<Collider> found) => 0;

    /// <summary>Adds what touches a ball to a list and counts it.</summary>
    public static int Overlap(Vector3 center, float radius, int mask, List<Collider> found) => 0;
}
