namespace Tallowen.Menus.Startup;

/// <summary>Escape on the title asks whether to leave, and closes the box that is open.</summary>
public sealed class StartupKeys : Component
{
    protected override void OnUpdate(in FrameTime time)
    {
        if (!Input.WasReleased(Key.Escape) || MessageBoxManager.Instance is not { } boxes) return;
        if (boxes.IsShowing) boxes.CloseCurrentMessagebox(isCallback: true);
        else GameExitBox.AskToLeave();
    }
}
