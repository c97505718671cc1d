namespace Tallowen.Engine.Widgets.Controls;

/// <summary>A control whose value the player can change.</summary>
/// <typeparam name="T">What the value is.</typeparam>
public interface IValueControl<out T>
{
    event Action<T>? Changed;
}
