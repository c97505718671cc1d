using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;

namespace Tallowen.Benchmarks;

/// <summary>
/// From nothing to the main menu, without a window: the login, the mirrors of the player's documents, all screens.
/// The first time in a process tells what a player waits for, the later ones what each test pays: 50 ms at most.
/// </summary>
[SimpleJob(RunStrategy.ColdStart, launchCount: 3, warmupCount: 0, iterationCount: 10)]
public class MenuBenchmarks
{
    private readonly InputFrame input = new();
    private readonly string folder = Directory.CreateTempSubdirectory("menu").FullName;

    [GlobalCleanup]
    public void CleanUp() => Directory.Delete(folder, recursive: true);

    [Benchmark]
    public int NewGameToMenu()
    {
        RunningGame.Start(seed: 7);
        Application.DataFolder = folder;
        var login = OfflineLogin.Begin();
        while (!login.IsDone) GameLoop.RunFrame(input);
        Scene.Load(ScreenStack.MainMenu);
        for (var i = 0; i < 3; i++) GameLoop.RunFrame(input);
        return Scene.Roots.Count;
    }
}
