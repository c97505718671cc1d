namespace Tallowen.Engine.Drawing;

/// <summary>An eye in the scene. Cameras and canvases are drawn by rising <see cref="depth"/>, as many as are active.</summary>
public sealed class Camera : Component
{
    public const string MainTag = "MainCamera";

    private const float WideScreen = 16f / 9;

    /// <summary>From the upper to the lower edge of a wide screen, in degrees.</summary>
    public float fieldOfView = 60;
    public float near = 0.3f;
    public float far = 300;

    /// <summary>The layers it sees.</summary>
    public int mask = Layers.Everything & ~(1 << Layers.Ui) & ~(1 << Layers.Stage);
    public CameraClear clears = CameraClear.All;

    /// <summary>Fills what stays empty where no sky is.</summary>
    public Color background = Color.Black;

    /// <summary>Draws the sky of the <see cref="Air"/> behind everything.</summary>
    public bool showsSky = true;

    /// <summary>Null is the window.</summary>
    public RenderTexture? target;
    public float depth;

    /// <summary>Clicks that hit no widget ask the colliders it sees.</summary>
    public bool picksModels;

    /// <summary>Its own light and fog, for a stage in a menu; null is the light of the place.</summary>
    public Air? air;

    /// <summary>Layers whose things fade away when they come right before the eye, so that they don't hide what is played.</summary>
    public int fading;

    /// <summary>Replaces the view that follows from the object's pose: mirrors.</summary>
    public Matrix4x4? customView;

    /// <summary>Replaces the lens: mirrors cut off what lies behind them.</summary>
    public Matrix4x4? customLens;

    /// <summary>The active one tagged "MainCamera", or null.</summary>
    public static Camera? Main => Scene.WithTag(MainTag)?.Get<Camera>();

    /// <summary>Width of the picture by its height.</summary>
    public float Aspect => target is { } texture ? (float)texture.Width / texture.Height : Display.CanvasSize.X / Display.CanvasSize.Y;

    /// <summary>
    /// The slope of the view's upper edge. A window that is higher than wide screens are shows more above and
    /// below, and as much to the sides.
    /// </summary>
    public float Slope => MathF.Tan(fieldOfView * Maths.ToRadians / 2) * (target is null ? MathF.Max(1, WideScreen / Aspect) : 1);

    /// <summary>From the world to the space before the eye: z is the distance.</summary>
    public Matrix4x4 View => customView ?? Matrix4x4.CreateLookAtLeftHanded(Owner.WorldPosition, Owner.WorldPosition + Owner.Forward, Owner.Up);

    /// <summary>From the space before the eye to the picture, depth from -1 to 1.</summary>
    public Matrix4x4 Lens => customLens ?? MakeLens(Slope, Aspect, near, far);

    private Vector2 PictureSize => target is { } texture ? new(texture.Width, texture.Height) : Display.CanvasSize;

    /// <summary>A lens with the depth that the graphics card of the desktop expects.</summary>
    private static Matrix4x4 MakeLens(float slope, float aspect, float near, float far)
    {
        var height = 1 / slope;
        return new(height / aspect, 0, 0, 0, 0, height, 0, 0, 0, 0, (far + near) / (far - near), 1, 0, 0, -2 * far * near / (far - near), 0);
    }

    /// <summary>0 to 1 from the lower left; z is the distance, negative behind the eye.</summary>
    public Vector3 ToViewport(Vector3 world)
    {
        var seen = Vector3.Transform(world, View);
        if (MathF.Abs(seen.Z) < 1e-5f) return new(0.5f, 0.5f, seen.Z);
        var reach = Slope * seen.Z;
        return new((seen.X / (reach * Aspect) * 0.5f) + 0.5f, (seen.Y / reach * 0.5f) + 0.5f, seen.Z);
    }

    /// <summary>Canvas units from the lower left; z is the distance, negative behind the eye.</summary>
    public Vector3 ToCanvas(Vector3 world)
    {
        var share = ToViewport(world);
        return new(share.X * PictureSize.X, share.Y * PictureSize.Y, share.Z);
    }

    /// <summary>The point of the world that is seen there, this far before the eye.</summary>
    public Vector3 ToWorld(Vector2 canvasPoint, float distance)
    {
        var reach = Slope * distance;
        var share = (canvasPoint / PictureSize * 2) - Vector2.One;
        Matrix4x4.Invert(View, out var back);
        return Vector3.Transform(new Vector3(share.X * reach * Aspect, share.Y * reach, distance), back);
    }

    public Ray RayAt(Vector2 canvasPoint)
    {
        var from = Owner.WorldPosition;
        return new(from, Vector3.Normalize(ToWorld(canvasPoint, 1) - from));
    }

    /// <summary>Whether any of the box can be in the picture.</summary>
    public bool Sees(Bounds box) => new Frustum(this).Sees(box);
}
