namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>The pointer that went down on it was let go, wherever that was.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}
