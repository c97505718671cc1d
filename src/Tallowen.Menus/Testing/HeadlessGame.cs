using Tallowen.Engine.Pooling;
using Tallowen.Engine.Testing;

namespace Tallowen.Menus.Testing;

/// <summary>The whole game without a window, from its first scene on; played by the names of widgets and by a bot.</summary>
public sealed class HeadlessGame : HeadlessScene
{
    private const int MostFrames = 60 * 60;

    private readonly List<string> trace = [];

    private HeadlessGame(int seed, Action<string> save)
        : base(seed) => save(DataFolder);

    /// <summary>Where the runner was and what he did, a line for each second of all runs.</summary>
    public IReadOnlyList<string> Trace => trace;

    /// <param name="seed">The same one gives the same trace.</param>
    /// <param name="save">Puts a player's files into the data folder: one of <see cref="Saves"/>.</param>
    /// <param name="scene">Where it begins; an endless run unless said otherwise.</param>
    public static HeadlessGame Start(int seed, Action<string> save, string scene = nameof(ForestScene))
    {
        var game = new HeadlessGame(seed, save);
        game.LoadScene(scene);
        return game;
    }

    /// <summary>The player has logged in and stands in the main menu.</summary>
    public static HeadlessGame AtMenu(Action<string> save)
    {
        var game = new HeadlessGame(seed: 1, save);
        var login = OfflineLogin.Begin();
        while (!login.IsDone) game.Frames(1);
        game.LoadScene(ScreenStack.MainMenu);
        game.Frames(2);
        return game;
    }

    public void LoadScene(string name)
    {
        Scene.Load(name);
        for (var i = 0; Scene.Name != name; i++)
        {
            if (i == MostFrames) throw new TimeoutException($"{name} doesn't begin; the scene is still {Scene.Name}");
            Frames(1);
        }
    }

    /// <summary>Lets a bot play for so long, or until the scene changes.</summary>
    public void PlayRun(IBot bot, float seconds)
    {
        var scene = Scene.Name;
        for (var frame = 0; frame < seconds * Clock.FramesPerSecond && Scene.Name == scene; frame++)
        {
            Play(bot);
            if (frame % Clock.FramesPerSecond == 0) trace.Add(Describe());
        }
    }

    /// <summary>Fails when something was left behind: an error, a slowed clock, a pooled object that is neither parked nor in use.</summary>
    public void AssertClean()
    {
        Check();
        if (Clock.NextScale != 1) throw new InvalidOperationException($"Time runs at {Clock.NextScale}");
        var pools = new List<ObjectPool>();
        Scene.FindAll(pools);
        var lost = pools.SelectMany(static pool => pool.Instances)
            .Where(static copy => copy is { IsParked: false, ActiveInScene: false })
            .Select(static copy => copy.Path)
            .ToArray();
        if (lost.Length > 0) throw new InvalidOperationException($"Never given back: {string.Join(", ", lost)}");
    }

    private static string Describe() => PlayerController.Instance is { } runner
        ? $"{Clock.Frame} {runner.Owner.WorldPosition} {runner.Hsm.CurrentStateName} hp={runner.attributeConfig.HP}"
        : $"{Clock.Frame} nobody runs";
}
