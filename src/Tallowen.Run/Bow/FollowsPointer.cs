namespace Tallowen.Run.Bow;

/// <summary>Keeps its widget where the mouse or the last finger is.</summary>
public sealed class FollowsPointer : Component
{
    protected override void OnLateUpdate(in FrameTime time) => Owner.Rect!.AnchoredPosition = Input.Pointer;
}
