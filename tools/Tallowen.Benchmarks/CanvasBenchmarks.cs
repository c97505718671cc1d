using BenchmarkDotNet.Attributes;

namespace Tallowen.Benchmarks;

/// <summary>What a menu screen costs: when it opens, while it stands still, and while all of it moves.</summary>
[MemoryDiagnoser]
public class CanvasBenchmarks
{
    private readonly InputFrame input = new();
    private Canvas? canvas;

    /// <summary>With all letters painted anew it is to take at most 30 ms.</summary>
    [Benchmark]
    public void OpenFirstScreen()
    {
        RunningGame.Start();
        canvas = null;
        OpenScreen();
    }

    [GlobalSetup]
    [Benchmark]
    public void OpenScreen()
    {
        canvas?.Owner.Destroy();
        foreach (var root in new CardShow().Build()) Scene.Add(root);
        GameLoop.RunFrame(input);
        canvas = Scene.Find<Canvas>()!;
        canvas.Paint();
    }

    [Benchmark]
    public int StandStill() => canvas!.Paint().Version;

    [Benchmark]
    public int MoveAll()
    {
        canvas!.Owner.Children[0].Rect!.AnchoredPosition += new Vector2(0.01f, 0);
        return canvas!.Paint().Version;
    }
}
