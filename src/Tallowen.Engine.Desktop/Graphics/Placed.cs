namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Where one copy of a model stands, relative to the eye, and how much of the sun reaches it.</summary>
internal readonly record struct Placed(Vector4 Row0, Vector4 Row1, Vector4 Row2, float Shade)
{
    public static Placed At(in Matrix4x4 m, Vector3 eye, float shade) => new(
        new(m.M11, m.M21, m.M31, m.M41 - eye.X), new(m.M12, m.M22, m.M32, m.M42 - eye.Y), new(m.M13, m.M23, m.M33, m.M43 - eye.Z), shade);
}
