/*
 * Keeps the animator on only while some camera both draws this object's layer and has the
 * renderer's box in view.
 */
namespace Tallowen.Run.Presentation.Animations;

/// <summary>Lets an animator rest while the thing beside it is out of the picture.</summary>
[Order(FrameOrder.Followers)]
public sealed class AnimatorVisibleController : Component
{
    public required Animator animator;

    private readonly List<Camera> cameras = [];
    private Renderer? renderer;

    protected override void OnCreate() => renderer = Owner.Get<Renderer>();

    protected override void OnLateUpdate(in FrameTime time)
    {
        // Without a renderer the animator stays as it was set.
        if (renderer is not null) animator.Enabled = IsSeen(renderer);
    }

    private bool IsSeen(Renderer shown)
    {
        // Gathered anew each frame, so cameras that come or go are taken into account.
        cameras.Clear();
        Scene.FindAll(cameras);
        foreach (var camera in cameras)
            if (Layers.Contains(camera.mask, Owner.Layer) && camera.Sees(shown.Bounds)) return true;
        return false;
    }
}
