using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Chunks;

/// <summary>Lays the track before the runner, piece by piece, and takes up what lies behind him.</summary>
[Order(FrameOrder.LevelManager)]
public sealed partial class ChunkManager : Component, ICurrentTrack
{
    public LevelType levelType;

    /// <summary>The whole track of a story level, in order.</summary>
    public List<Template> storyModeChunks = [];

    /// <summary>In the scene the piece where the run begins, then the one laid last.</summary>
    public Chunk? lastChunk;

    /// <summary>The first piece of an endless run, used once.</summary>
    public Template? startChunk;

    /// <summary>Metres of track laid before an endless run begins.</summary>
    public float maxDistance = 120;

    /// <summary>Pieces that stay where they are after the runner has entered them.</summary>
    public int pendingQueueCount = 3;
    public bool ignoreDestroyIntroChunk;

    /// <summary>Pieces are made when they are laid and destroyed behind the runner: less memory, but not smooth.</summary>
    public bool useDynamicChunk;

    /// <summary>A story level that goes on without end after its fixed track.</summary>
    public bool tutorialBossLevel;
    public bool enableDebug;

    /// <summary>Pieces wait here, switched off.</summary>
    public SceneObject freeNode = new("Free");
    public SceneObject generatedNode = new("Laid");

    /// <summary>Stands where the next piece will begin.</summary>
    public SceneObject sceneStartNode = new("Joint");

    /// <summary>The piece that the runner entered last.</summary>
    public Chunk? currentChunk;
    public ChunkStyle chunkStyle;

    /// <summary>Changes of place so far: bosses attack in more waves each time.</summary>
    public int bossLevel;

    /// <summary>How each place looks, the first time and later; it begins again after the last.</summary>
    public IReadOnlyDictionary<string, RoadFace[]> faces = new Dictionary<string, RoadFace[]>();

    /// <summary>Where an intro leads in from.</summary>
    public SceneObject? portalEnterNode;

    private static readonly Log Log = new(typeof(ChunkManager));

    /// <summary>Laid and not entered yet, the nearest first.</summary>
    private readonly Queue<Chunk> currentChunkQueue = new(8);

    /// <summary>Entered and still in place, the oldest first.</summary>
    private readonly Queue<Chunk> pendingQueue = new(8);
    private readonly List<ObjectPool> pools = [];
    private readonly List<Spline> ways = [];
    private int looks;
    private Chunk? introChunk;
    private Chunk? startInstance;
    private float totalDistanceGenerated;

    /// <summary>How the track is laid.</summary>
    public enum LevelType
    {
        Endless,
        StoryMode,
    }

    public static ChunkManager? Instance => Scene.Find<ChunkManager>();

    public SceneObject? DynamicGroup => currentChunk?.DynamicGroup;

    /// <summary>Metres of road before the runner.</summary>
    public float TrackAhead => PlayerController.Instance is { } runner ? sceneStartNode.WorldPosition.Z - runner.Owner.WorldPosition.Z : 0;

    public SceneObject? GroupAt(Vector3 position)
    {
        var found = currentChunk;
        foreach (var next in currentChunkQueue)
        {
            if (next.startNode.WorldPosition.Z > position.Z) break;
            found = next;
        }

        return found?.DynamicGroup;
    }

    /// <summary>The next piece that the runner will enter.</summary>
    public Chunk? TryGetCurrentChunk() => currentChunkQueue.TryPeek(out var next) ? next : null;

    /// <summary>The runner has entered a piece: his way is counted from there, and the track grows ahead.</summary>
    public void RecycleLastChunk(Chunk entered)
    {
        if (currentChunkQueue.Count == 0)
        {
            Log.Error($"Chunk queue is empty");
            return;
        }

        if (!currentChunkQueue.Contains(entered)) return;
        Remember(triggeredChunkQueue, entered);
        while (currentChunkQueue.Peek() != entered)
        {
            // He flew over the volume of a piece before this one.
            if (enableDebug) Log.Debug($"{currentChunkQueue.Peek().Owner} was never entered");
            pendingQueue.Enqueue(currentChunkQueue.Dequeue());
        }

        RecalculateGameElementsDistance(entered);
        pendingQueue.Enqueue(currentChunkQueue.Dequeue());
        if (enableDebug) Log.Debug($"Add chunk to pending queue. {entered.Owner}");
        if (entered.lastChunk is { Owner.IsDestroyed: false } left) left.RecycleChunk();
        while (pendingQueue.Count > pendingQueueCount) RecycleChunk(pendingQueue.Dequeue());
        if (introChunk is not null && pendingQueue.Count >= 2 && !ignoreDestroyIntroChunk)
        {
            introChunk.RecycleChunk();
            introChunk.ReturnLeftovers(pools);
            introChunk.Owner.Destroy();
            introChunk = null;
        }

        if (levelType == LevelType.StoryMode && !tutorialBossLevel) return;
        while (currentChunkQueue.Count <= 1 && GenerateChunk())
        {
        }
    }

    /// <summary>Pieces take turns with their scenery.</summary>
    internal int NextLook() => looks++;

    internal RoadFace FaceOf(string style) => faces.TryGetValue(style, out var visits) ? OnVisit(style, visits) : RoadFace.Usual;

    /// <summary>The one of several looks of a place that it has by now, when the run may have come back to it.</summary>
    internal T OnVisit<T>(string style, T[] looks)
    {
        // The road out of a place belongs to it, though the next one has begun to count.
        var changesBefore = bossLevel - Math.Max(0, Array.IndexOf(currentActiveStyle, style));
        return looks[Math.Max(0, changesBefore) / Math.Max(1, currentActiveStyle.Length) % looks.Length];
    }

    /// <summary>After a revive: where the runner stands on the piece he is on.</summary>
    public void ResetPlayerDistance()
    {
        if (currentChunk is null || PlayerController.Instance is not { } runner) return;

        // Who was put down far ahead has touched none of the volumes on the way.
        while (currentChunk.nextChunk is { } passed && passed.trigger.WorldPosition.Z < runner.Owner.WorldPosition.Z) passed.Enter(this);
        ways.Clear();
        ways.AddRange(currentChunk.NextSplines);
        if (currentChunk.nextChunk is { } next) ways.Add(next.StartSpline);
        SplinePathHelper.GetNeanestSpline(runner.Owner.WorldPosition, currentChunk.StartSpline, ways, out _, out var way);
        if (enableDebug) Log.Debug($"Player Distance update from {runner.calculatedDistance} to {way}");
        runner.calculatedDistance = way;
    }

    public override IEnumerable<string> Problems()
    {
        if (lastChunk is null) yield return "Without a piece where the run begins no track is laid";
        if (levelType == LevelType.StoryMode && storyModeChunks.Count == 0) yield return "A story level needs its pieces";
    }

    protected override void OnCreate()
    {
        introChunk = currentChunk = lastChunk;
        portalEnterNode = introChunk?.startNode;
        if (startChunk is not null && levelType == LevelType.Endless) startInstance = Create(startChunk, "");
        if (useNewRandomMode && levelConfig is not null) InitEndlessLevelConfig(levelConfig);
        if (!useNewRandomMode && (levelType == LevelType.Endless || tutorialBossLevel)) InitChunkConfigs();
    }

    protected override void OnStart()
    {
        Scene.FindAll(pools);
        if (lastChunk is null) return;
        sceneStartNode.WorldPosition = lastChunk.endNode.WorldPosition;
        if (levelType == LevelType.StoryMode) GenerateConfigWorld();
        else GenerateWorld(maxDistance - lastChunk.distance);
    }

    private void GenerateWorld(float way)
    {
        if (enableDebug) Log.Debug($"GenerateWorld, distance {way}");
        totalDistanceGenerated += lastChunk!.distance;
        var laid = 0f;
        while (laid < way)
        {
            var chunk = startInstance is { markInUse: false } first ? first : GetChunk();
            if (chunk is null) break;
            Place(chunk, totalDistanceGenerated);
            totalDistanceGenerated += chunk.distance;
            laid += chunk.distance;
        }

        CurrentChangeStyleDistance += laid;
        CurrentTreasureDistance += laid;
    }

    private void GenerateConfigWorld()
    {
        if (enableDebug) Log.Debug($"GenerateWorld StoryModel");
        if (storyModeChunks.Count == 0) Log.Error($"{Scene.Name} has no road");
        var offset = lastChunk!.distance;
        var isStyleKnown = false;
        foreach (var template in storyModeChunks)
        {
            var chunk = Create(template, "");
            if (!isStyleKnown && chunk.Owner.Get<EndlessChunkMetaData>() is { } data)
            {
                chunkStyle = data.chunkStyle;
                isStyleKnown = true;
            }

            Place(chunk, offset);
            offset += chunk.distance;
        }
    }

    private bool GenerateChunk()
    {
        if (ChooseChunk() is not { } chunk) return false;
        Place(chunk, totalDistanceGenerated);
        totalDistanceGenerated += chunk.distance;
        CurrentChangeStyleDistance += chunk.distance;
        CurrentTreasureDistance += chunk.distance;
        return true;
    }

    /// <summary>Lays a piece at the end of the track.</summary>
    private void Place(Chunk chunk, float offset)
    {
        if (chunk.Owner.IsParked) chunk.Owner.Reuse();
        chunk.Owner.SetParent(generatedNode, keepWorldPose: true);
        chunk.SetPosition(sceneStartNode.WorldPosition, sceneStartNode.WorldRotation);
        (sceneStartNode.WorldPosition, sceneStartNode.WorldRotation) = (chunk.endNode.WorldPosition, chunk.endNode.WorldRotation);
        chunk.Owner.Active = true;
        chunk.Init(lastChunk!);
        chunk.AddGameElementDistance(offset);
        chunk.PushSpawnPointToController();
        currentChunkQueue.Enqueue(chunk);
        Remember(generatedChunkQueue, chunk);
        lastChunk = chunk;
    }

    /// <summary>The start of the entered piece becomes the place that all distances are counted from.</summary>
    private void RecalculateGameElementsDistance(Chunk entered)
    {
        if (PlayerController.Instance is { } runner) runner.calculatedDistance = entered.startTriggerDistance;
        totalDistanceGenerated = 0;
        foreach (var chunk in currentChunkQueue)
        {
            chunk.AddGameElementDistance(totalDistanceGenerated);
            totalDistanceGenerated += chunk.distance;
        }
    }

    private void RecycleChunk(Chunk chunk)
    {
        if (enableDebug) Log.Debug($"RecycleChunk {chunk.templateName} {chunk.Owner}");
        if (chunk.markInUse) chunk.RecycleChunk();
        chunk.ReturnLeftovers(pools);
        SplinePathHelper.DisconnectChunk(chunk);
        if (!useDynamicChunk) Remember(recycledChunkQueue, chunk);
        if (chunk == startInstance || useDynamicChunk || (levelType == LevelType.StoryMode && !tutorialBossLevel))
        {
            if (chunk == startInstance) startInstance = null;
            chunk.Owner.Destroy();
            return;
        }

        chunk.Owner.Park();
        Rest(chunk.Owner);
        if (freeDictionary.TryGetValue(chunk.templateName, out var free)) free.Enqueue(chunk);
    }

    private Chunk Create(Template template, string style)
    {
        var chunk = template.Make(active: false).Get<Chunk>()!;
        chunk.templateName = template.Name;
        chunk.WarmUp();
        if (style.Length > 0) chunk.style = style;
        Rest(chunk.Owner);
        return chunk;
    }

    private void Rest(SceneObject chunk)
    {
        chunk.SetParent(freeNode, keepWorldPose: false);
        (chunk.Position, chunk.WorldRotation) = (Vector3.Zero, Quaternion.Identity);
    }
}
