namespace Tallowen.Engine.Widgets.Controls;

internal static class DropdownList
{
    public static SceneObject Make(DropdownControl owner) => new();
}
