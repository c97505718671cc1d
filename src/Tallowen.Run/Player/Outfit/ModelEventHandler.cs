namespace Tallowen.Run.Player.Outfit;

/// <summary>A figure that answers when it is touched. A hero on the menus' stage finishes his answer first.</summary>
[Order(FrameOrder.Followers)]
public sealed class ModelEventHandler : Component, IPointerClick
{
    public string pointerClickTrigger = StageAnimator.Click;
    public Animator? animator;
    public int layerIndex;
    public bool isRole = true;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(ModelEventHandler));

    private string preStateTag = "";
    private bool isClick;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!isClick || !isRole) animator?.SetTrigger(pointerClickTrigger);
        if (isRole) isClick |= IMenuStage.Instance is not null;
        if (enableDebug) Log.Debug($"Pointer clicked {Owner.Name}");
    }

    protected override void OnActivate() => isClick = false;

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (!isRole || !isClick || animator is null) return;

        // His answer bears no tag, his waiting does.
        var tag = animator.TagOf(layerIndex);
        if (preStateTag.Length == 0 && tag.Length > 0) isClick = false;
        preStateTag = tag;
    }
}
