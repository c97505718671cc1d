/*
 * Tries the system clipboard with an editable text: Copy hands it over, Paste replaces it.
 */
namespace Tallowen.Developer.Windows;

/// <summary>Copies a text and takes it back.</summary>
public sealed class SystemUtilityDebug : DebugWindow
{
    public static readonly DeveloperTool Tool = DeveloperTool.Of<SystemUtilityDebug>("System Utility");

    public string content = "";

    protected override string Title => "System Utility Debug";

    protected override void Draw(DebugPage page)
    {
        page.Row("Content");
        content = page.Field(content);
        page.Row("Clipboard");
        if (page.Button("Copy")) SystemUtility.Instance.SetClipboard(content);
        // The text comes by callback, perhaps after this drawing is over; the field shows it when
        // it is next drawn.
        if (page.Button("Paste")) SystemUtility.Instance.GetClipboard(text => content = text);
    }
}
