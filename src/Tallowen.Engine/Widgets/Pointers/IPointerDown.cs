namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>The finger or button went down on it.</summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}
