using Tallowen.Engine.Objects;

namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Does something when it is clicked; <see cref="ClickGuard"/> keeps a double click from doing it twice.</summary>
public sealed class ButtonControl : Selectable, IPointerClick
{
    /// <summary>Handlers are called in the order they were attached.</summary>
    public event Action? Clicked;

    /// <summary>Clicks it by code; off, it stays deaf.</summary>
    public void Click() => Click(Owner.Rect?.Area.Center ?? default);

    public void OnPointerClick(PointerEvent pointer) => Click(pointer.Position);

    private void Click(Vector2 place)
    {
        if (CanUse) ClickGuard.Instance.Click(Owner, place, () => Faults.Tell(Clicked, nameof(Clicked), static listener => listener(), Owner));
    }
}
