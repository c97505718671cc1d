namespace Tallowen.Menus.Startup;

/// <summary>Has the models and the backdrop of the menu made while the player still looks at the title: one stage a frame.</summary>
public sealed class MenuAhead : Component
{
    /// <summary>Frames that belong to the title alone.</summary>
    private const int Rest = 6;

    private readonly Queue<IMenuPart> stages = new([new StageSet(), new ChestSet(), new PreviewSet()]);
    private int frames;

    protected override void OnUpdate(in FrameTime time)
    {
        if (++frames < Rest) return;
        if (frames == Rest && StageShots.Hub.Air.Sky is { } backdrop) NewScreens.Instance.Expect(backdrop);
        if (!stages.TryDequeue(out var stage)) return;
        foreach (var root in stage.Build()) NewScreens.Instance.ExpectModels(root);
    }
}
