/*
 * Starts loading the main menu at once and shows the load's progress plus a lead of 0.1, held at
 * 1: a load at 0.5 reads 0.6.
 */
namespace Tallowen.Menus.Startup;

/// <summary>Goes straight to the menus, with a bar.</summary>
public sealed class StartLogin : ScreenModel
{
    private SceneLoad? load;

    public float Progress { get; private set => SetProperty(ref field, value); }

    protected override void OnStart()
    {
        Progress = 0.1f;
        load = Scene.LoadAsync(ScreenStack.MainMenu);
    }

    protected override void OnUpdate(in FrameTime time) => Progress = load is null ? 0 : Maths.Clamp01(load.Progress + 0.1f);
}
