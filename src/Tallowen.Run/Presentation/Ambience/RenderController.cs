namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Bends the picture of the road while it is on, and lets it swing to the side that the track asks for.</summary>
public sealed class RenderController : Component
{
    public required BendController bendController;

    /// <summary>Moves the bend by its number "Horizontal": -1 left, 1 right.</summary>
    public Animator? bendAnimator;

    /// <summary>Moved by the animator: its x and y are the size of the bend.</summary>
    public SceneObject? bendHandle;

    private static readonly Log Log = new(typeof(RenderController));

    public enum BendDirection
    {
        Down,
        Up,
        Left,
        Right,
        Center,
    }

    public static RenderController? Instance => Scene.Find<RenderController>(Log, "Can not find RenderController instance");

    public void SetEnable(bool enable)
    {
        if (enable) bendController.EnableBend();
        else bendController.DisableBend();
    }

    public void SetBendDirection(BendDirection direction) =>
        bendAnimator?.Set("Horizontal", direction switch { BendDirection.Left => -1, BendDirection.Right => 1, _ => 0 });

    protected override void OnActivate() => SetEnable(true);

    protected override void OnDeactivate() => SetEnable(false);

    protected override void OnUpdate(in FrameTime time)
    {
        if (bendHandle is not null) bendController.bendSize = new Vector2(bendHandle.Position.X, bendHandle.Position.Y);
        bendController.UpdateShader();
    }
}
