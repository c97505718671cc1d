namespace Tallowen.Client.Items;

/// <summary>How a previewed value stands to the one in force.</summary>
public enum CompareState
{
    Less,
    Equal,
    Greater,
}
