namespace Tallowen.Menus.Stage;

/// <summary>Lets the shoes shine while the hero looks at them.</summary>
[Order(FrameOrder.Followers)]
public sealed class WatchShoesController : Component
{
    public SceneObject? curShoes;

    /// <summary>The layer of his movements that is watched.</summary>
    public int layer;

    private Animator? animator;
    private bool wasWatching;

    public void OnStartWatchShoes() => curShoes?.Active = true;

    public void OnEndWatchShoes() => curShoes?.Active = false;

    protected override void OnStart()
    {
        animator = Owner.Get<Animator>();
        OnEndWatchShoes();
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (animator is null) return;
        var isWatching = animator.TagOf(layer) == StageAnimator.WatchShoe;
        if (wasWatching && animator.IsFading(layer)) OnEndWatchShoes();
        else if (!wasWatching && isWatching) OnStartWatchShoes();
        wasWatching = isWatching;
    }
}
