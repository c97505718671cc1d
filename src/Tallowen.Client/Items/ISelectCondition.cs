namespace Tallowen.Client.Items;

/// <summary>Decides whether more food may go on the tray.</summary>
public interface ISelectCondition
{
    bool CheckCanSelect();

    bool CheckIsOwn();
}
