using Tallowen.Engine.Objects;

namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Does something when it is clicked.</summary>
public sealed class ButtonControl : Selectable, IPointerClick
{
    /// <summary>Handlers are called in the order they were attached.</summary>
    public event Action? Clicked;

    /// <summary>Clicks it by code; off, it stays deaf.</summary>
    public void Click()
    {
        if (CanUse) Faults.Tell(Clicked, nameof(Clicked), static listener => listener(), Owner);
    }

    public void OnPointerClick(PointerEvent pointer) => Click();
}
