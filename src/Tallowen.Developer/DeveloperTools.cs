namespace Tallowen.Developer;

/// <summary>F4 opens a window that places the others in the scene and takes them away again.</summary>
public sealed class DeveloperTools : DebugWindow
{
    private readonly IReadOnlyList<DeveloperTool> tools = Catalogue.StaticValues<DeveloperTool>();

    protected override string Title => "Developer";

    /// <summary>Once a frame, after the game's own.</summary>
    public static void Step()
    {
        if (!Input.WasPressed(Key.F4)) return;
        if (Scene.Find<DeveloperTools>() is { } open) open.Owner.Destroy();
        else Scene.Add(new SceneObject("DeveloperTools") { Components = [new DeveloperTools { windowRect = new(1400, 10, 500, 500), windowID = 9 }] });
    }

    protected override void Draw(DebugPage page)
    {
        foreach (var tool in tools)
        {
            page.Row("");
            if (page.Toggle(tool.Name, tool.IsThere)) tool.Switch();
        }
    }
}
