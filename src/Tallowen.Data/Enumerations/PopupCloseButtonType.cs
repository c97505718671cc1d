namespace Tallowen.Data.Enumerations;

/// <summary>How the button looks that closes an offer.</summary>
public enum PopupCloseButtonType
{
    Normal,
    Dim,
}
