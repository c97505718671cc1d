namespace Tallowen.Client.Boxes;

/// <summary>How a message box was answered.</summary>
public enum MessageBoxResult
{
    None,
    Yes,
    No,
    Cancel,
}
