namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>The pointer has moved far enough to be a drag.</summary>
public interface IDragBegin
{
    void OnDragBegin(PointerEvent pointer);
}
