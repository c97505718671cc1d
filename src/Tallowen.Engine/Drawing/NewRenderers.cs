namespace Tallowen.Engine.Drawing;

/// <summary>
/// Tells the window what has entered the game, shown or not, so that models and pictures are ready when they are
/// needed. Headless nobody listens.
/// </summary>
internal sealed class NewRenderers
{
    private readonly List<Renderer> waiting = [];

    // Two threads know it: one makes a scene while the other has its models made.
    private readonly List<Renderer> early = [];

    public static NewRenderers Instance => RunningGame.Get<NewRenderers>();

    public bool IsHeard { get; set; }

    public IReadOnlyList<Renderer> Waiting => waiting;

    public void Add(Renderer renderer)
    {
        if (!IsHeard) return;
        waiting.Add(renderer);
        lock (early) early.Add(renderer);
    }

    /// <summary>This will enter the game once all of its scene is made.</summary>
    public void Announce(SceneObject root)
    {
        if (!IsHeard) return;
        lock (early) root.GetAllBelow(early);
    }

    /// <summary>What has come since the last call. For the window, while a frame of the game runs beside it.</summary>
    public void TakeEarly(List<Renderer> taken)
    {
        lock (early)
        {
            taken.AddRange(early);
            early.Clear();
        }
    }

    public void Clear()
    {
        waiting.Clear();
        lock (early) early.Clear();
    }
}
