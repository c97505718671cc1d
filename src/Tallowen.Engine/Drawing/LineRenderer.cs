namespace Tallowen.Engine.Drawing;

/// <summary>A band that always shows its broad side: beams, ropes, aiming lines.</summary>
public sealed class LineRenderer : Renderer
{
    /// <summary>In the object's own space unless <see cref="inWorld"/>.</summary>
    public readonly List<Vector3> points = [];

    public float startWidth = 0.1f;
    public float endWidth = 0.1f;
    public Color startColor = Color.White;
    public Color endColor = Color.White;
    public bool inWorld;

    /// <summary>Metres of one repeat of the material's texture, 0 to stretch it over the whole line.</summary>
    public float tile;

    public override Bounds Bounds
    {
        get
        {
            Vector3 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (var point in points) (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
            if (points.Count == 0) (min, max) = (default, default);
            var own = new Bounds(min - new Vector3(startWidth), max + new Vector3(startWidth));
            return inWorld ? own : own.Transform(Owner.WorldMatrix);
        }
    }
}
