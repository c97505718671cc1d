/*
 * Puts together the first scene: services, title and splash screens, and the chain of start tasks.
 * The chain is built inactive; SplashSceneController shows its single picture for 0.6 seconds,
 * waits for the tap and then activates it. StartupController in the chain then runs the workers,
 * the last of which loads the next scene.
 */
namespace Tallowen.Menus.Startup;

/// <summary>Where the game begins: the title, a tap, a short bar.</summary>
public sealed class StartupScene : SceneDefinition
{
    public const string SceneName = "Startup";
    public const string TitlePanel = nameof(TitlePanel);
    public const string SplashPanel = nameof(SplashPanel);
    public const string InfoPanel = nameof(InfoPanel);

    /// <summary>Making the menu takes about as long as all tasks before it.</summary>
    public const float BarShare = 0.5f;

    public override string Name => SceneName;

    public override float ShareBefore => BarShare;

    public override IEnumerable<SceneObject> Build()
    {
        // This and the guide are built only when no instance exists yet, so opening the scene
        // again adds no second one.
        if (ServerManager.Instance is null) yield return ServerManager.Build();
        if (IMenuGuide.Instance is null) yield return GuideLayer.Build();
        yield return new("Servers") { Components = [new MasterServer(), new PlimServiceProvider(), new StartupKeys()] };
        yield return EventSystem.Build();
        yield return ScreenStack.Build(Name, startState: SplashPanel);
        // Held in a variable because the splash controller must activate the very object that is
        // also its child.
        var chain = Chain();
        yield return new("Ahead") { Components = [new MenuAhead()] };
        yield return new("Splash")
        {
            Components = [new SplashSceneController { startUp = chain, enableDebug = false, actions = [new() { duration = 0.6f, stringValue = SplashPanel }] }],
            Children = [chain],
        };
    }

    private static SceneObject Chain()
    {
        var scene = new SceneLoadingTask { openingScene = StartCartoonScene.SceneName };
        SceneObject[] workers =
        [
            Worker(new DownloadConfigTask()), Worker(new CheckPatchTask()),
            Worker(new DataPreloadTask()), Worker(new VerifyGameDoc()), Worker(new VerifyMobileNumber()),
            Worker(new GameLogin { loadingTask = scene }), Worker(scene),
        ];
        // Paired with the workers by position, so both lists must change together: Zip stops at
        // the shorter one, and a worker without a weight would never run. Of the sum of 11.5,
        // loading the scene takes 4, about 35 percent.
        float[] weights = [1, 1, 2, 1, 0.5f, 2, 4];
        return new("StartUp")
        {
            Active = false,
            Components = [new StartupController
            {
                enableDebug = false,
                configs = [.. workers.Zip(weights, static (worker, weight) => new StartupController.TaskConfig { worker = worker, weight = weight })],
            }],
            Children = workers,
        };
    }

    private static SceneObject Worker(Component task) => new(task.GetType().Name) { Components = [task] };
}
