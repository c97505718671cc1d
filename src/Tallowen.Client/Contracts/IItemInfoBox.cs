namespace Tallowen.Client.Contracts;

/// <summary>Describes the item that was tapped.</summary>
public interface IItemInfoBox
{
    static IItemInfoBox? Instance => Scene.Find<IItemInfoBox>();

    /// <summary>Only fills the box: the tapped cell opens it.</summary>
    void PopItemInfoMessageBox(string iconName, string iconBGName, string name, string desc, bool isShowBG);

    /// <summary>Opens the box at this cell.</summary>
    void PopItemInfoMessageBox(Rect transform);
}
