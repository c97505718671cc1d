namespace Tallowen.Menus.Shell;

/// <summary>Brings its panel to the front when it is touched.</summary>
public sealed class FocusPanel : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent pointer) => Owner.Index = int.MaxValue;
}
