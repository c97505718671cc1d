namespace Tallowen.Run.Player.Backdrop;

/// <summary>Moves the layers of a backdrop at different speeds, so that it looks deep.</summary>
public sealed class BackgroundScroll : Component
{
    public LayerItem[] layers = [];

    /// <summary>Decides what is in the view if the scene has no main camera.</summary>
    public Camera? mainCamera;

    private Frustum view;

    public bool IsVisible(Bounds box) => view.Sees(box);

    // The view at the start counts: the layers move, not the camera.
    protected override void OnStart()
    {
        if ((Camera.Main ?? mainCamera) is not { } camera) return;
        view = new Frustum(camera);
        foreach (var item in layers) item.Layer.IsVisible = IsVisible;
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        foreach (var item in layers) item.Layer.Scroll(new Vector3(item.Speed * time.Delta, 0, 0));
    }

    /// <param name="Layer">The strip.</param>
    /// <param name="Speed">Metres a second, to the right.</param>
    public readonly record struct LayerItem(BackgroundLayer Layer, float Speed);
}
