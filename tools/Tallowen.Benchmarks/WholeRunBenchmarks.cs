using BenchmarkDotNet.Attributes;

namespace Tallowen.Benchmarks;

/// <summary>A whole run without a window: 0.33 ms and no memory for a warm frame, 50 ms from a new game to its first picture.</summary>
[MemoryDiagnoser]
public class WholeRunBenchmarks
{
    private const int Frames = 600;

    private readonly InputFrame input = new();
    private LaneBot bot = new();

    [IterationSetup(Target = nameof(WarmFrame))]
    public void WarmUp()
    {
        NewGame();
        Play();
    }

    [Benchmark(OperationsPerInvoke = Frames)]
    public void WarmFrame() => Play();

    [Benchmark]
    public void NewGame()
    {
        RunningGame.Start(seed: 7);
        bot = new();
        Scene.Load("Story01");
        GameLoop.RunFrame(input);
    }

    private void Play()
    {
        for (var i = 0; i < Frames; i++)
        {
            input.Clear();
            bot.Play(input);
            GameLoop.RunFrame(input);
        }
    }
}
