namespace Tallowen.Data.Messages;

/// <summary>Which offer to show and how its buttons look.</summary>
public sealed class PopupReplyMessage
{
    public PopupCondition Condition;
    public PackageCategoryFlag PackageType;
    public PopupCloseButtonType CloseBtnState;
    public PopupBuyButtonType BuyBtnState;
    public PopupBuyButtonText BuyBtnText;
    public bool EnableFinger;
}
