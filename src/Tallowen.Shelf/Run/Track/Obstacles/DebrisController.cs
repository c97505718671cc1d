/*
 * OnCreate gathers the children that have a renderer and draws a random axis, spin and velocity
 * for each. OnUpdate moves, turns and tints them by one shared timer, and destroys the owner once
 * duration has passed.
 */
namespace Tallowen.Run.Track.Obstacles;

/// <summary>Pieces that fly apart as soon as they are there, and then are gone for good.</summary>
public sealed class DebrisController : Component
{
    public float angle;
    public float angleRandom = 20;
    public float linearSpeed = 2;
    public float linearSpeedRandom = 0.5f;
    public float rotationSpeed = 90;
    public float rotationSpeedRandom = 25;
    public Vector3 acceleration;
    public Color startColor = Color.White;
    public Color endColor = Color.White;
    public float duration = 2;

    private readonly List<(SceneObject Node, Renderer Renderer, Vector3 Axis, float Spin)> pieces = [];
    private Vector3[] velocities = [];
    private float timer;

    protected override void OnCreate()
    {
        foreach (var child in Owner.Children)
            if (child.GetBelow<Renderer>() is { } renderer) pieces.Add((child, renderer, Rng.Looks.Direction(), rotationSpeed + Spread(rotationSpeedRandom)));
        // Built from pieces, so index i means the same piece in both collections. With the default
        // speeds a piece starts at 1.5 to 2.5 units a second.
        velocities = [.. pieces.Select(
            _ => Vector3.Transform(Vector3.UnitX, Maths.Rotation(0, 0, angle + Spread(angleRandom))) * (linearSpeed + Spread(linearSpeedRandom)))];

        static float Spread(float most) => Rng.Looks.Between(-most, most);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        for (var i = 0; i < pieces.Count; i++)
        {
            var (node, renderer, axis, spin) = pieces[i];
            velocities[i] += acceleration * time.Delta;
            node.WorldPosition += velocities[i] * time.Delta;
            // Spin is in degrees and the quaternion needs radians. Normalizing stops rounding
            // errors from piling up over many small turns.
            node.Rotation = Quaternion.Normalize(node.Rotation * Quaternion.CreateFromAxisAngle(axis, spin * time.Delta * Maths.ToRadians));
            // The timer grows only after the loop, so the first frame shows startColor exactly; at
            // 1 of 2 seconds the tint is halfway.
            renderer.tint = Color.Lerp(startColor, endColor, timer / duration);
        }

        timer += time.Delta;
        if (timer > duration) Owner.Destroy();
    }
}
