namespace Tallowen.Run.Track.Chunks;

/// <content>Without pieces made before the run: each is made when its turn comes.</content>
public sealed partial class ChunkManager
{
    private Chunk? MakeNext(ChunkPool group)
    {
        if (group.Templates.Count == 0) return null;
        if (group.Turns.Count == 0)
        {
            var turns = group.Templates.ToArray();
            Rng.Run.Shuffle(turns);
            foreach (var template in turns) group.Turns.Enqueue(template);
        }

        return Create(group.Turns.Dequeue(), CurrentSceneStyle);
    }

    /// <summary>Only a piece that has been made tells which boss waits on it.</summary>
    private Chunk? MakeBossChunk(ChunkPool group)
    {
        for (var tries = group.Templates.Count * 2; tries > 0; tries--)
        {
            if (MakeNext(group) is not { } made) break;
            if (BossOf(made) is { } boss && boss != lastBoss) return made;
            made.Owner.Destroy();
        }

        return null;
    }
}
