namespace Tallowen.Menus.Startup;

/// <summary>Prepares the next scene and changes to it: the last step of the start.</summary>
public sealed class SceneLoadingTask : Component, ITask
{
    public string sceneName = "";

    private SceneLoad? load;

    public float Progress => IsDone ? 1 : load is null ? 0 : Maths.Clamp01(load.Progress + 0.1f);

    public bool IsDone { get; private set; }

    public void StartTask()
    {
        load = Scene.LoadAsync(sceneName);
        load.Activate = false;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (IsDone || load is not { Progress: >= 0.9f }) return;
        load.Activate = true;
        IsDone = true;
    }
}
