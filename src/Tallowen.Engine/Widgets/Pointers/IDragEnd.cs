namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>The dragging pointer was let go.</summary>
public interface IDragEnd
{
    void OnDragEnd(PointerEvent pointer);
}
