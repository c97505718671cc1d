using Tallowen.Data.Saves;

namespace Tallowen.Menus.Trials;

/// <summary>Logs in and opens one screen in its scene: <c>./play --screen NAME</c>.</summary>
public sealed class ScreenTrial : Component
{
    private const string FirstRun = "Story01";

    private readonly StackScreen? screen;
    private readonly GameLogin login;
    private readonly string scene;
    private int frames;

    private ScreenTrial(StackScreen? screen, string scene) =>
        (this.screen, this.scene, login) = (screen, scene == ScreenStack.Run ? FirstRun : scene, OfflineLogin.Begin());

    /// <summary>All screens that can be opened.</summary>
    public static IEnumerable<string> Names => Catalogue.Instances<StackScreen>().Select(static screen => screen.Name).Order(StringComparer.Ordinal);

    /// <param name="name">One of <see cref="Names"/>.</param>
    /// <param name="folder">Gets a rich player's save, unless there is one.</param>
    public static void Begin(string name, string folder)
    {
        if (!Directory.Exists(folder) || !Directory.EnumerateFiles(folder, "*.json").Any()) Saves.Rich(folder);
        Application.DataFolder = folder;
        CheckSaves();
        var screen = Catalogue.Instances<StackScreen>().First(found => found.Name == name);
        Add(new ScreenTrial(screen, screen.Scenes[0]));
    }

    /// <summary>Begins in any scene; menus are empty without a player, so he logs in first.</summary>
    public static void Enter(string scene)
    {
        if (scene != StartupScene.SceneName && Catalogue.Instances<StackScreen>().Any(screen => screen.Scenes.Contains(scene)))
        {
            CheckSaves();
            Add(new ScreenTrial(null, scene));
        }
        else
        {
            Scene.Load(scene);
        }
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!login.IsDone) return;
        frames++;
        if (frames == 1) Scene.Load(scene);
        if (frames != 5) return;
        screen?.Try();
        Owner.Destroy();
    }

    /// <summary>As the title does, by which nobody comes here.</summary>
    private static void CheckSaves()
    {
        if (!new SaveCheck(Application.DataFolder, Application.InstallationId).Run())
            throw new InvalidDataException($"The saves in {Application.DataFolder} are of a later version of the game");
    }

    private static void Add(ScreenTrial trial) => Scene.Keep(Scene.Add(new SceneObject(nameof(ScreenTrial)) { Components = [trial] }));
}
