namespace Tallowen.Menus.Boxes;

/// <summary>While the online service is asked.</summary>
public sealed class NetworkBox : WaitingBox
{
    public override string Name => ScreenStates.NetworkMessageBox;

    protected override string Text => "正在等说书榜回话";
}
