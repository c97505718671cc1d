namespace Tallowen.Run.Track.Chunks;

/// <content>Remembers the course of the track, to find out what went wrong, and puts its order right by hand.</content>
public sealed partial class ChunkManager
{
    private const int MostRemembered = 64;

    private readonly Queue<string> generatedChunkQueue = new(MostRemembered);
    private readonly Queue<string> recycledChunkQueue = new(MostRemembered);
    private readonly Queue<string> triggeredChunkQueue = new(MostRemembered);

    /// <summary>Whether the piece is the next one.</summary>
    /// <param name="index">The pieces before it; all of them if it isn't among them.</param>
    public bool CheckChunkException(Chunk chunk, out int index)
    {
        index = 0;
        foreach (var next in currentChunkQueue)
        {
            if (next == chunk) break;
            index++;
        }

        return index == 0;
    }

    /// <summary>Counts the pieces before this one as entered.</summary>
    public void CorrectChunkException(Chunk chunk)
    {
        // A piece that isn't ahead would take the whole track with it.
        if (CheckChunkException(chunk, out var index) || index == currentChunkQueue.Count) return;
        Log.Error($"Chunk Connect exception occurred , will fix it automatic");
        LogDebugInfo();
        for (; index > 0; index--) pendingQueue.Enqueue(currentChunkQueue.Dequeue());
    }

    /// <summary>Writes down the latest pieces and forgets them.</summary>
    public void LogDebugInfo()
    {
        Tell("Generated Chunk List: ", generatedChunkQueue);
        Tell("Recycle Chunk List: ", recycledChunkQueue);
        Tell("Recycle Triggered Chunk List: ", triggeredChunkQueue);
    }

    public void SortStoryModeChunks() => storyModeChunks.Sort(static (a, b) => string.Compare(a.Name, b.Name, StringComparison.InvariantCulture));

    private static void Tell(string title, Queue<string> names)
    {
        Log.Info(title + string.Concat(names.Select(static name => $"{name} -> ")));
        names.Clear();
    }

    private static void Remember(Queue<string> history, Chunk chunk)
    {
        if (history.Count == MostRemembered) history.Dequeue();
        history.Enqueue(chunk.templateName);
    }

    /// <summary>How many components a piece has.</summary>
    public sealed record DebugInfo(Chunk chunk, int componentCount) : IComparable<DebugInfo>
    {
        public int CompareTo(DebugInfo? other) => componentCount.CompareTo(other?.componentCount ?? 0);
    }
}
