namespace Tallowen.Menus.Startup;

/// <summary>Escape on the title asks whether to leave, and takes the question back.</summary>
public sealed class StartupKeys : Component
{
    protected override void OnUpdate(in FrameTime time)
    {
        if (!Input.WasReleased(Key.Escape) || MessageBoxManager.Instance is not { } boxes) return;
        if (boxes.CurrentOpenMSG == ScreenStates.GameExitMessageBox && ScreenManagerEx.Instance?.IsPanelOpened(ScreenStates.GameExitMessageBox) == true) boxes.CloseCurrentMessagebox(isCallback: true);
        else if (ScreenManagerEx.Instance?.GetPeekStateName() == StartupScene.SplashPanel) GameExitBox.AskToLeave();
    }
}
