using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;

namespace Tallowen.Benchmarks;

/// <summary>Loads all tables as the game does when it starts: in a process that has never read one. The goal is 300 ms.</summary>
[SimpleJob(RunStrategy.ColdStart, launchCount: 5, warmupCount: 0, iterationCount: 2)]
public class TableBenchmarks
{
    [Benchmark]
    public int LoadAll()
    {
        RunningGame.Start();
        GameDataSet.Instance.Init();
        return GameDataSet.Instance.levelDataDictionary.Count;
    }
}
