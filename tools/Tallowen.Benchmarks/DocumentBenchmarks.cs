using BenchmarkDotNet.Attributes;
using Tallowen.Data.Documents;
using Tallowen.Data.Saves;

namespace Tallowen.Benchmarks;

/// <summary>What a change in the menus costs with 300 records: a push to the screens is to stay under 0.2 ms.</summary>
[MemoryDiagnoser]
public class DocumentBenchmarks
{
    private readonly State state = new();
    private readonly StateMessage screen = new();

    [GlobalSetup]
    public void Fill()
    {
        for (var id = 0; id < 200; id++) state.LevelStates.Add(id, new() { LevelID = id });
        for (var id = 0; id < 100; id++) state.DailyMissions.Add(id, new() { MissionID = id });
        screen.Deserialize(state.GetMessageBuffer());
    }

    [Benchmark]
    public void PushThreeChanges()
    {
        state.LevelStates[50].BestScore++;
        state.DailyMissions[7].CurrentValue++;
        state.LevelStarAmount++;
        screen.Deserialize(state.GetMessageBuffer());
    }

    [Benchmark]
    public void SetUnchanged()
    {
        state.UnlockedLevels = state.UnlockedLevels;
        state.LevelStates[50].BestScore = state.LevelStates[50].BestScore;
    }

    /// <summary>The part of a save that the frame waits for.</summary>
    [Benchmark]
    public string MakeSaveText() => SaveHelper.ToText(state);
}
