/*
 * Measures the local server and, apart from it, an objective manager of its own. Begin starts the
 * game, brings up the server and begins a game on it, then prepares the report that each measured
 * run hands in. The requests go through LocalServerService, and server.Update does the work left
 * for the next frame.
 */
using BenchmarkDotNet.Attributes;
using Tallowen.Server;
using Tallowen.Server.Objectives;
using Tallowen.Server.Testing;

namespace Tallowen.Benchmarks;

/// <summary>What the rules take from a frame: nothing when nobody asks, and less than 2 ms for the report of a run.</summary>
[MemoryDiagnoser]
public class ServerBenchmarks
{
    private static readonly KPIType[] Types = Enum.GetValues<KPIType>();

    private readonly ObjectiveManager manager = new();
    private LocalServer server = null!;
    private StoryLevelEndMessage report = new();

    [GlobalSetup]
    public void Begin()
    {
        RunningGame.Start();
        server = new(new() { Client = AnswerRecorder.Create().Client });
        server.Init();
        LocalServerService.Instance.BeginGame();
        server.Update();

        var run = GameDataSet.Instance.kpiConfigDictionary.Values.Where(kpi => kpi.Category == KPICategory.Game).Select(kpi => kpi.Type);
        // Each KPI of the game category counts 200. A type that came twice in the table would
        // throw here.
        report = new() { isClearLevel = true, valueDictionary = run.ToDictionary(type => type, _ => 200) };
        for (var i = 0; i < 200; i++)
        {
            var kpi = new KPIConfig { Type = Types[i % Types.Length], Function = KPICompleteFunction.GreaterEqual };
            manager.AddObjective(new LevelMission(new LevelMissionMessage(), kpi, int.MaxValue, int.MaxValue));
        }
    }

    [Benchmark]
    public void Idle() => server.Update();

    [Benchmark]
    public void Post300EventsOver200Objectives()
    {
        // Events go through the types in the same order as the objectives did, so each of the
        // first 200 has at least one objective of its type.
        for (var i = 0; i < 300; i++) manager.PostEvent(Types[i % Types.Length], 1);
    }

    /// <summary>With its rewards and pushes, and the texts of the save.</summary>
    [Benchmark]
    public void StartAndEndRun()
    {
        LocalServerService.Instance.FreeStartStoryLevel(1);
        LocalServerService.Instance.EndStoryLevel(report);
        // Belongs to the measurement, as the run isn't fully dealt with until the server has
        // updated.
        server.Update();
    }

    [Benchmark]
    public void BeginGame() => LocalServerService.Instance.BeginGame();
}
