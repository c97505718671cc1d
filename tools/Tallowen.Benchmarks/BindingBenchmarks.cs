/*
 * Measures a bound row with a text and a bar while its data changes. Open adds the widgets before
 * it sets the source, and the benchmarks then write to the first row or swap the source, which
 * reaches the widgets through the shared context.
 */
using BenchmarkDotNet.Attributes;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Benchmarks;

/// <summary>What the screens of a run cost: numbers that change each frame, and rows that get another item.</summary>
[MemoryDiagnoser]
public class BindingBenchmarks
{
    private readonly Row[] rows = [new(), new()];
    private readonly DataContext context = new();
    private int next;

    [GlobalSetup]
    public void Open()
    {
        Scene.Add(Widgets());
        context.Source = rows[0];
    }

    [Benchmark]
    public void SetUnchanged() => rows[0].Gold = rows[0].Gold;

    [Benchmark]
    public void ShowNewNumber() => rows[0].Gold++;

    /// <summary>
    /// The xor turns next into 1, 0, 1 and so on, so each call really brings another row than the
    /// call before.
    /// </summary>
    [Benchmark]
    public void ShowOtherItem() => context.Source = rows[next ^= 1];

    private SceneObject Widgets() => new("Row")
    {
        Components = [context],
        Children =
        [
            new("Gold") { Components = [new TextGraphic(), new TextBinder { path = new Source<Row>().At(m => m.Gold, "{0:#,0}") }] },
            new("Bar") { Components = [new ImageGraphic(), new FillAmountBinder { path = "Progress" }] },
        ],
    };

    private sealed class Row : BindableObject
    {
        private int gold;

        public int Gold
        {
            get => gold;
            set => SetProperty(ref gold, value);
        }

        public float Progress { get; } = 0.5f;
    }
}
