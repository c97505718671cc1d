namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>Pressed and let go on the same widget without a drag.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}
