namespace Tallowen.Run.Track.Chunks;

/// <content>Choosing without groups: any piece that lies ready.</content>
public sealed partial class ChunkManager
{
    /// <summary>Off, the pieces come from <see cref="chunkConfigs"/>, without events.</summary>
    public bool useNewRandomMode = true;
    public ChunkConfig[] chunkConfigs = [];

    private readonly Dictionary<string, Queue<Chunk>> freeDictionary = [];
    private ChunkConfig? soloChunkConfig;

    /// <summary>By weight; a solo piece is always the one.</summary>
    public ChunkConfig? GetRandomChunkConfig()
    {
        if (soloChunkConfig is not null) return soloChunkConfig;
        var chance = Rng.Run.Value;
        return Array.Find(chunkConfigs, config => chance < config.normalizedProbability);
    }

    public ChunkConfig? GetChunkConfigByName(string name) => Array.Find(chunkConfigs, config => config.template.Name == name);

    /// <summary>Any piece that has an instance ready, all with the same chance.</summary>
    public Template? GetRandomOptimizatedTemplate()
    {
        shuffledNames.Clear();
        foreach (var (name, free) in freeDictionary)
            if (free.Count > 0) shuffledNames.Add(name);
        return shuffledNames.Count == 0 ? null : GetChunkConfigByName(Rng.Run.Pick(shuffledNames))?.template;
    }

    public Chunk? GetFreeChunk(string name)
    {
        if (freeDictionary.TryGetValue(name, out var free)) return free.TryDequeue(out var chunk) ? chunk : null;
        Log.Info($"Invalid name {name}");
        return null;
    }

    private void InitChunkConfigs()
    {
        foreach (var config in chunkConfigs)
        {
            var free = freeDictionary[config.template.Name] = new Queue<Chunk>(config.preloadNumber);
            if (config.solo) soloChunkConfig = config;
            for (var i = 0; i < config.preloadNumber; i++) free.Enqueue(Create(config.template, ""));
        }

        var total = chunkConfigs.Sum(static config => config.probabilityWeight);
        if (total <= 0)
        {
            Log.Error($"Invalid weight {Owner}");
            return;
        }

        var sum = 0f;
        foreach (var config in chunkConfigs) config.normalizedProbability = (sum += config.probabilityWeight) / total;
    }

    private Chunk? GetUngroupedChunk()
    {
        var chunk = GetRandomOptimizatedTemplate() is { } template ? GetFreeChunk(template.Name) : null;
        if (chunk is null && enableDebug) Log.Error($"No valid free chunks");
        return chunk;
    }

    /// <summary>A piece that belongs to no group, and how many of it are made before the run.</summary>
    public sealed class ChunkConfig
    {
        public required Template template;
        public bool solo;
        public float probabilityWeight = 1;
        public int preloadNumber = 20;

        /// <summary>Upper end of its share, from 0 to 1.</summary>
        internal float normalizedProbability;
    }
}
