namespace Tallowen.Run.Panels;

/// <summary>Opens and closes the panels of a run, if it has them.</summary>
internal static class PanelSwitch
{
    public static void Show(string panel, bool isOpen)
    {
        if (ScreenManagerEx.Instance is not { } screens || screens.GetPanel(panel) is null) return;
        if (isOpen) screens.OpenPanel(panel);
        else screens.ClosePanel(panel);
    }
}
