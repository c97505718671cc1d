namespace Tallowen.Engine.Drawing;

/// <summary>A box along the axes of the world that holds a thing.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) / 2;

    public Vector3 Size => Max - Min;

    public static Bounds Around(Vector3 center, float radius) => new(center - new Vector3(radius), center + new Vector3(radius));

    /// <summary>The box around this one after it was moved and turned.</summary>
    public Bounds Transform(in Matrix4x4 at)
    {
        var center = Vector3.Transform(Center, at);
        var half = Size / 2;
        var reach = (Vector3.Abs(new Vector3(at.M11, at.M12, at.M13)) * half.X) + (Vector3.Abs(new Vector3(at.M21, at.M22, at.M23)) * half.Y)
            + (Vector3.Abs(new Vector3(at.M31, at.M32, at.M33)) * half.Z);
        return new(center - reach, center + reach);
    }
}
