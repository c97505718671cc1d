namespace Tallowen.Engine.Drawing;

/// <summary>
/// Tells the window what has entered the game, shown or not, so that models and pictures are ready when they are
/// needed. Headless nobody listens.
/// </summary>
internal sealed class NewRenderers
{
    private readonly List<Renderer> waiting = [];

    public static NewRenderers Instance => RunningGame.Get<NewRenderers>();

    public bool IsHeard { get; set; }

    public IReadOnlyList<Renderer> Waiting => waiting;

    public void Add(Renderer renderer)
    {
        if (IsHeard) waiting.Add(renderer);
    }

    public void Clear() => waiting.Clear();
}
