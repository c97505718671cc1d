namespace Tallowen.Data.Enumerations;

/// <summary>What the button says that accepts an offer.</summary>
public enum PopupBuyButtonText
{
    Normal,
    Claim,
}
