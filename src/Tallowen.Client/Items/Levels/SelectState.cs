namespace Tallowen.Client.Items.Levels;

/// <summary>How a level, a chapter or an item stands in its list.</summary>
public enum SelectState
{
    None,
    Lock,
    Normal,
    Select,
    Equip,
}
