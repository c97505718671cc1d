namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>The dragging pointer has moved.</summary>
public interface IDrag
{
    void OnDrag(PointerEvent pointer);
}
