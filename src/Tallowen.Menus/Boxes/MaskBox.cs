namespace Tallowen.Menus.Boxes;

/// <summary>While a purchase is on its way.</summary>
public sealed class MaskBox : WaitingBox
{
    public override string Name => ScreenStates.MaskMessageBox;

    protected override string Text => "掌柜在拨算盘";
}
