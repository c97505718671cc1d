namespace Tallowen.Client.Items;

/// <summary>An item that a cell names and that can be tapped.</summary>
public interface IItem
{
    ItemType ItemType { get; }

    string ItemID { get; }

    string IconName { get; }

    string Name { get; }

    string IconBgName { get; }

    ICommand? ClickIconCommand { get; set; }
}
