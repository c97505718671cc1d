namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>Has cells of one kind painted: a few of each picture at once, so that nothing flickers, and all others on workers.</summary>
/// <param name="sheets">Where they go.</param>
/// <param name="paint">Paints one, on any thread.</param>
internal sealed class CellStore<TKey>(PictureSheets sheets, Func<TKey, CellPixels> paint)
    where TKey : notnull
{
    private readonly Dictionary<TKey, PaintedCell> ready = [];
    private readonly Dictionary<TKey, Task<CellPixels>> underway = [];

    /// <summary>False while it is being painted.</summary>
    /// <param name="key">What to paint.</param>
    /// <param name="isSlow">Always leaves it to a worker.</param>
    /// <param name="cell">Its place.</param>
    public bool TryFind(TKey key, bool isSlow, out PaintedCell cell)
    {
        if (ready.TryGetValue(key, out cell)) return true;
        if (underway.TryGetValue(key, out var task))
        {
            if (!task.IsCompleted) return false;
            underway.Remove(key);
            cell = ready[key] = sheets.Place(task.GetAwaiter().GetResult());
            return true;
        }

        if (!isSlow && sheets.TakeTurn())
        {
            cell = ready[key] = sheets.Place(paint(key));
            return true;
        }

        Begin(key);
        return false;
    }

    public void Clear()
    {
        ready.Clear();
        underway.Clear();
    }

    // Apart from the search, which runs every frame and takes no memory.
    private void Begin(TKey key) => sheets.Expect(underway[key] = Task.Run(() => paint(key)));
}
