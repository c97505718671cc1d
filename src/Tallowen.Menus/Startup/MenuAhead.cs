namespace Tallowen.Menus.Startup;

/// <summary>
/// Has the models and the backdrop of the menu made while the player still looks at the title. The stages are built before, one a
/// frame: workers would hold that up.
/// </summary>
public sealed class MenuAhead : Component
{
    /// <summary>Frames that belong to the title alone.</summary>
    private const int Rest = 6;

    private readonly Queue<IMenuPart> stages = new([new StageSet(), new ChestSet(), new PreviewSet()]);
    private readonly List<SceneObject> roots = [];
    private int frames;

    protected override void OnUpdate(in FrameTime time)
    {
        if (++frames < Rest) return;
        if (stages.TryDequeue(out var stage))
        {
            roots.AddRange(stage.Build());
            return;
        }

        if (StageShots.Hub.Air.Sky is { } backdrop) NewScreens.Instance.Expect(backdrop);
        foreach (var root in roots) NewScreens.Instance.ExpectModels(root);
        roots.Clear();
        Owner.Destroy();
    }
}
