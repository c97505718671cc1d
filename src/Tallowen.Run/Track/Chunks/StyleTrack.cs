namespace Tallowen.Run.Track.Chunks;

/// <summary>The pieces of one place, made before the run and ready to be laid.</summary>
internal sealed class StyleTrack
{
    private static readonly Log Log = new(typeof(StyleTrack));
    private readonly LevelConfig.SceneStyle source;
    private readonly Func<Template, Chunk> create;

    public StyleTrack(LevelConfig.SceneStyle style, Func<Template, Chunk> create, bool makesAhead)
    {
        (source, this.create) = (style, create);
        foreach (var group in style.LevelGroupList.Where(static group => group.LevelTemplateList.Count > 0))
        {
            var pool = new ChunkPool(group.LevelTemplateList, makesAhead ? [.. group.LevelTemplateList.Select(create)] : []);
            Groups.Add(group.groupName, pool);
            if (group.groupType == LevelConfig.GroupType.Random) RandomNames.Add(group.groupName);
            else if (group.groupType == LevelConfig.GroupType.Treaure) TreasureGroup ??= pool;
            else if (group.groupType == LevelConfig.GroupType.Change) Changes[group.targetSceneStyle] = pool;
        }

        PriorityNames.AddRange(
            from @group in style.LevelGroupList
            where @group.groupType == LevelConfig.GroupType.Priority && Groups.ContainsKey(@group.groupName)
            orderby @group.priority descending
            select @group.groupName);
    }

    public Dictionary<string, ChunkPool> Groups { get; } = [];

    public List<string> RandomNames { get; } = [];

    /// <summary>The highest priority first.</summary>
    public List<string> PriorityNames { get; } = [];

    public ChunkPool? TreasureGroup { get; }

    /// <summary>By the place that they lead to.</summary>
    public Dictionary<string, ChunkPool> Changes { get; } = [];

    /// <summary>One more piece, for a run that needs more than there are; null in a place without any.</summary>
    public Chunk? MakeSpare()
    {
        if (source.LevelGroupList.Find(static group => group.groupType == LevelConfig.GroupType.Random && group.LevelTemplateList.Count > 0) is not { } group)
            return null;
        Log.Warning($"All pieces of {source.sceneStyle} lie on the track: {group.LevelTemplateList[0]} is made once more");
        var spare = create(group.LevelTemplateList[0]);
        Groups[group.groupName].Chunks.Add(spare);
        return spare;
    }
}
