namespace Tallowen.Run.Track.Chunks;

/// <content>Decides which piece comes next in an endless run.</content>
public sealed partial class ChunkManager
{
    /// <summary>The pieces to choose from; read once.</summary>
    public LevelConfig? levelConfig;

    /// <summary>The places that the run leads through, again and again.</summary>
    public string[] currentActiveStyle = [];

    /// <summary>Metres of one place before its boss comes.</summary>
    public float changeStyleDistance = 1500;

    /// <summary>Metres between two treasures.</summary>
    public float treasureDistance = 1080;

    private readonly Dictionary<string, StyleTrack> styles = [];
    private readonly Queue<string> currentStyleSequence = new();
    private readonly Queue<string> currentGroupSequence = new(16);
    private readonly List<string> shuffledNames = new(16);
    private readonly List<Chunk> shuffledChunks = new(16);
    private ActionEvent pendingEvent;
    private float currentChangeStyleDistance;
    private float currentTreasureDistance;
    private EnemyType? lastBoss;
    private string oldGroupName = "NULL";

    /// <summary>Special pieces that interrupt the usual course.</summary>
    public enum ActionEvent
    {
        None,
        ChangeStyle,
        Treasure,
        Boss,
    }

    /// <summary>The place that new pieces belong to.</summary>
    public string CurrentSceneStyle { get; private set; } = "";

    /// <summary>What the next piece will be; a change of place can't be replaced by the others.</summary>
    public ActionEvent PendingEvent
    {
        get => pendingEvent;
        set
        {
            if (IBossStage.Instance is { BossBattleStart: true }) return;
            if (value == ActionEvent.None || pendingEvent != ActionEvent.ChangeStyle) pendingEvent = value;
        }
    }

    /// <summary>Metres laid since the last boss.</summary>
    public float CurrentChangeStyleDistance
    {
        get => currentChangeStyleDistance;
        set => Count(ref currentChangeStyleDistance, value, changeStyleDistance, ActionEvent.Boss);
    }

    /// <summary>Metres laid since the last treasure.</summary>
    public float CurrentTreasureDistance
    {
        get => currentTreasureDistance;
        set => Count(ref currentTreasureDistance, value, treasureDistance, ActionEvent.Treasure);
    }

    private static bool IsBossEnabled => IBossStage.Instance is { BossEnabled: true };

    private StyleTrack Current => styles[CurrentSceneStyle];

    private void Count(ref float counter, float value, float limit, ActionEvent due)
    {
        if (IsBossEnabled) return;
        counter = value;
        if (value <= limit) return;
        PendingEvent = due;
        counter = 0;
    }

    private void InitEndlessLevelConfig(LevelConfig config)
    {
        foreach (var style in config.SceneStyleList.Where(style => currentActiveStyle.Contains(style.sceneStyle)))
            styles.Add(style.sceneStyle, new StyleTrack(style, template => Create(template, style.sceneStyle), !useDynamicChunk));
        NextStyle();
        levelConfig = null;
    }

    private void NextStyle()
    {
        if (currentStyleSequence.Count == 0)
            foreach (var style in currentActiveStyle) currentStyleSequence.Enqueue(style);
        currentGroupSequence.Clear();
        CurrentSceneStyle = currentStyleSequence.Dequeue();
    }

    private Chunk? ChooseChunk()
    {
        if (!useNewRandomMode) return GetUngroupedChunk();
        var due = pendingEvent;
        pendingEvent = ActionEvent.None;
        var chunk = due switch
        {
            ActionEvent.ChangeStyle => GetSceneStyleChangeChunk(),
            ActionEvent.Treasure => Current.TreasureGroup is { } group ? Take(group) : null,

            // Where nobody leads a battle, or no boss has a piece, the next place follows at once.
            ActionEvent.Boss => (IBossStage.Instance is null ? null : GetBossChunk()) ?? GetSceneStyleChangeChunk(),
            _ => null,
        };
        if (due is ActionEvent.ChangeStyle or ActionEvent.Boss) currentChangeStyleDistance = 0;
        if (due == ActionEvent.Treasure) currentTreasureDistance = 0;
        return chunk ?? GetChunk();
    }

    /// <summary>The next piece of the usual course. The track never ends: if a group has none left, the next one gives its own.</summary>
    private Chunk? GetChunk()
    {
        if (!useNewRandomMode) return GetUngroupedChunk();
        if (styles.Count == 0) return null;
        if (IsBossEnabled && Current.Groups.TryGetValue(LevelConfig.BossChunkGroupName, out var arena) && Take(arena) is { } road) return road;
        for (var tries = Current.Groups.Count; tries > 0; tries--)
            if (NextGroup() is { } group && Take(group) is { } chunk) return chunk;
        if (Current.MakeSpare() is { } spare) return spare;
        if (enableDebug) Log.Error($"No valid chunks");
        return null;
    }

    /// <summary>One round: each random group once, in a new order, then the groups with a priority.</summary>
    private ChunkPool? NextGroup()
    {
        if (currentGroupSequence.Count == 0)
        {
            shuffledNames.Clear();
            shuffledNames.AddRange(Current.RandomNames);
            Rng.Run.Shuffle(shuffledNames);
            foreach (var name in shuffledNames) currentGroupSequence.Enqueue(name);
            foreach (var name in Current.PriorityNames) currentGroupSequence.Enqueue(name);
        }

        if (!currentGroupSequence.TryDequeue(out var next)) return null;
        if (enableDebug && next != oldGroupName) Log.Debug($"Group Changed From {oldGroupName} to {next} ");
        oldGroupName = next;
        return Current.Groups[next];
    }

    private Chunk? GetSceneStyleChangeChunk()
    {
        if (styles.Count < 2)
        {
            if (enableDebug) Log.Warning($"Scene style change fail");
            return null;
        }

        var old = Current;
        NextStyle();
        bossLevel++;
        if (AmbientManager.Instance is { } ambience) ambience.LightMapDataLocked = true;
        return old.Changes.TryGetValue(CurrentSceneStyle, out var group) ? Take(group) : null;
    }

    /// <summary>Another boss than the last time.</summary>
    private Chunk? GetBossChunk()
    {
        if (!Current.Groups.TryGetValue(LevelConfig.BossGroupName, out var group) || IBossStage.Instance is not { } stage) return null;
        if ((useDynamicChunk ? MakeBossChunk(group) : PickBossChunk(group)) is not { } chunk) return null;
        lastBoss = BossOf(chunk);
        stage.BossEnabled = true;
        return chunk;
    }

    private static EnemyType? BossOf(Chunk chunk) => chunk.elementsPoints is [var first, ..] ? first.Owner.Get<EnemySpawnPoint>()?.enemyType : null;

    private Chunk? PickBossChunk(ChunkPool group)
    {
        shuffledChunks.Clear();
        foreach (var idle in group.Chunks)
            if (IsIdle(idle) && BossOf(idle) is { } boss && boss != lastBoss) shuffledChunks.Add(idle);
        return shuffledChunks.Count == 0 ? null : Rng.Run.Pick(shuffledChunks);
    }

    private Chunk? Take(ChunkPool group)
    {
        if (useDynamicChunk) return MakeNext(group);
        if (!group.Queue.TryDequeue(out var chunk))
        {
            shuffledChunks.Clear();
            foreach (var idle in group.Chunks)
                if (IsIdle(idle)) shuffledChunks.Add(idle);
            Rng.Run.Shuffle(shuffledChunks);
            foreach (var next in shuffledChunks) group.Queue.Enqueue(next);
            if (!group.Queue.TryDequeue(out chunk)) return null;
        }

        return chunk;
    }

    /// <summary>Neither ahead of the runner nor below or behind him.</summary>
    private static bool IsIdle(Chunk chunk) => !chunk.Owner.Active;
}
