namespace Tallowen.Core;

/// <summary>The four streams of one running game.</summary>
internal sealed class RandomStreams(int seed)
{
    public RandomStream Run { get; } = new(seed, 1);

    public RandomStream Menu { get; } = new(seed, 2);

    public RandomStream Server { get; } = new(seed, 3);

    public RandomStream Looks { get; } = new(seed, 4);
}
