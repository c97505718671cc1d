namespace Tallowen.Engine.Drawing;

/// <summary>The part of the world that a camera sees at this moment.</summary>
public readonly struct Frustum
{
    private readonly Matrix4x4 view;
    private readonly Vector3 x, y, z;
    private readonly float up, side, near, far;

    public Frustum(Camera camera)
    {
        view = camera.View;
        x = Vector3.Abs(new(view.M11, view.M21, view.M31));
        y = Vector3.Abs(new(view.M12, view.M22, view.M32));
        z = Vector3.Abs(new(view.M13, view.M23, view.M33));
        // Whoever brings his own lens also knows what he wants to see.
        up = camera.customLens is null ? camera.Slope : 100;
        side = up * camera.Aspect;
        (near, far) = (camera.near, camera.far);
    }

    /// <summary>Whether any of the box can be in the picture.</summary>
    public bool Sees(in Bounds box)
    {
        var center = Vector3.Transform(box.Center, view);
        var half = box.Size / 2;
        float deep = Vector3.Dot(z, half), reach = center.Z + deep;
        return reach >= near && center.Z - deep <= far
            && MathF.Abs(center.X) - Vector3.Dot(x, half) <= side * reach && MathF.Abs(center.Y) - Vector3.Dot(y, half) <= up * reach;
    }
}
