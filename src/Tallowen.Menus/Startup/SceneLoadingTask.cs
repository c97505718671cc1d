namespace Tallowen.Menus.Startup;

/// <summary>Prepares the next scene and changes to it: the last step of the start.</summary>
public sealed class SceneLoadingTask : Component, ITask
{
    public string sceneName = "";

    /// <summary>Shown instead to who comes for the first time; it leads on by itself.</summary>
    public string openingScene = "";

    private SceneLoad? load;

    public float Progress => IsDone ? 1 : load is null ? 0 : Maths.Clamp01(load.Progress + 0.1f);

    public bool IsDone { get; private set; }

    public void StartTask()
    {
        load = Scene.LoadAsync(openingScene.Length > 0 && IMenuGuide.Instance is { IsFirstVisit: true } ? openingScene : sceneName);
        load.Activate = false;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        // What a box says has to be read first.
        if (IsDone || load is not { Progress: >= 0.9f } || Scene.Find<MessageBoxManager>() is { IsShowing: true } || SaveNotice.Tell()) return;
        load.Activate = true;
        IsDone = true;
    }
}
