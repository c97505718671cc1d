namespace Tallowen.Data.Enumerations;

/// <summary>How the button behaves that accepts an offer.</summary>
public enum PopupBuyButtonType
{
    Normal,
    Cheat,
}
