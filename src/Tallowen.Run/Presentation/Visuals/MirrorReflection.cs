namespace Tallowen.Run.Presentation.Visuals;

/// <summary>
/// A flat mirror that looks along its up axis. A second camera stands behind it, where the eye's mirror image is, and looks out
/// through the mirror as through a window: so its picture fits the surface exactly.
/// </summary>
[Order(FrameOrder.HudFlights)]
public sealed class MirrorReflection : Component
{
    /// <summary>Width (x) and depth (z) of the surface in metres.</summary>
    public Vector2 size = Vector2.One;
    public int textureSize = 256;

    /// <summary>Nothing nearer to the mirror than this is reflected.</summary>
    public float clipPlaneOffset = 0.07f;
    public int reflectLayers = Layers.Everything & ~(1 << Layers.Ui);

    private Camera? reflection;

    public override IEnumerable<string> Problems()
    {
        if (Owner.Get<Renderer>() is null) yield return "there is nothing to reflect on";
    }

    protected override void OnActivate()
    {
        if (Owner.Get<Renderer>() is not { } surface) return;
        var picture = new RenderTexture($"Mirror of {Owner.Name}", textureSize, textureSize);
        surface.OwnMaterial().Texture = picture;
        reflection = new Camera { target = picture, mask = reflectLayers, depth = float.MinValue, Enabled = false };
        Scene.Add(new SceneObject("Mirror Refl Camera") { Components = [reflection] });
    }

    protected override void OnDeactivate()
    {
        reflection?.Owner.Destroy();
        reflection = null;
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (reflection is null) return;
        var eye = Camera.Main?.Owner;
        var normal = Owner.Up;
        var distance = eye is null ? 0 : Vector3.Dot(eye.WorldPosition - Owner.WorldPosition, normal);
        reflection.Enabled = distance > 0.01f;
        if (!reflection.Enabled) return;

        var behind = eye!.WorldPosition - (2 * distance * normal);
        reflection.Owner.WorldPosition = behind;
        reflection.Owner.WorldRotation = Maths.LookRotation(normal, Owner.Forward);
        reflection.customLens = Window(behind, distance, reflection.far);
    }

    /// <summary>The lens whose picture ends exactly at the edges of the mirror; left and right change places, as in any mirror.</summary>
    private Matrix4x4 Window(Vector3 from, float distance, float far)
    {
        var across = reflection!.Owner.Right;
        var up = reflection.Owner.Up;
        var middle = Owner.WorldPosition - from;
        float x = Vector3.Dot(middle, across), y = Vector3.Dot(middle, up), near = distance + clipPlaneOffset;

        // Twice the shares by which sides and height grow with each metre.
        float width = size.X / distance, height = size.Y / distance;
        return new Matrix4x4(
            -2 / width, 0, 0, 0,
            0, 2 / height, 0, 0,
            2 * x / distance / width, -2 * y / distance / height, (far + near) / (far - near), 1,
            0, 0, -2 * far * near / (far - near), 0);
    }
}
