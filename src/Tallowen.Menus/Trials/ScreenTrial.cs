namespace Tallowen.Menus.Trials;

/// <summary>Logs in and opens one screen in its scene: <c>./play --screen NAME</c>.</summary>
public sealed class ScreenTrial : Component
{
    private const string FirstRun = "Story01";

    private readonly StackScreen screen;
    private readonly GameLogin login;
    private readonly string scene;
    private int frames;

    private ScreenTrial(StackScreen screen, GameLogin login)
    {
        (this.screen, this.login) = (screen, login);
        scene = screen.Scenes[0] == ScreenStack.Run ? FirstRun : screen.Scenes[0];
    }

    /// <summary>All screens that can be opened.</summary>
    public static IEnumerable<string> Names => Catalogue.Instances<StackScreen>().Select(static screen => screen.Name).Order(StringComparer.Ordinal);

    /// <param name="name">One of <see cref="Names"/>.</param>
    /// <param name="folder">Gets a rich player's save, unless there is one.</param>
    public static void Begin(string name, string folder)
    {
        if (!Directory.Exists(folder) || !Directory.EnumerateFiles(folder, "*.json").Any()) Saves.Rich(folder);
        Application.DataFolder = folder;
        var screen = Catalogue.Instances<StackScreen>().First(found => found.Name == name);
        Scene.Keep(Scene.Add(new SceneObject(nameof(ScreenTrial)) { Components = [new ScreenTrial(screen, OfflineLogin.Begin())] }));
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!login.IsDone) return;
        frames++;
        if (frames == 1) Scene.Load(scene);
        if (frames != 5) return;
        screen.Try();
        Owner.Destroy();
    }
}
