namespace Tallowen.Run.Track.Chunks;

/// <summary>All pieces of endless tracks, sorted by place and by what they are about.</summary>
public sealed class LevelConfig
{
    /// <summary>Templates of pieces stand below it: style / group / piece.</summary>
    public const string TemplatePath = "Track/";
    public const string FeverGroupName = nameof(ChunkGroup.GroupFever);
    public const string TreasueGroupName = nameof(ChunkGroup.GroupChest);
    public const string BossGroupName = nameof(ChunkGroup.GroupBoss);
    public const string BossChunkGroupName = nameof(ChunkGroup.GroupBossChunk);

    /// <summary>How a group takes part in the course of a run.</summary>
    public enum GroupType
    {
        /// <summary>Once in each round, in random order.</summary>
        Random,

        /// <summary>At the end of each round, the highest priority first.</summary>
        Priority,
        Treaure,

        /// <summary>Leads to another place.</summary>
        Change,
        Boss,
        BossChunk,
    }

    /// <summary>The parts of a template's path.</summary>
    public enum TargetPathType
    {
        SceneStyle,
        LevelGroup,
        Level,
    }

    public List<SceneStyle> SceneStyleList { get; } = [];

    public static string GetFileNameByType(string path, TargetPathType pathType) => path.Replace(TemplatePath, "").Split('/')[(int)pathType];

    /// <summary>Registers a piece; its style and group are made when they are first met.</summary>
    public void LoadFileName(Template template, EndlessChunkMetaData metaData)
    {
        var styleName = metaData.chunkStyle.ToString();
        var style = SceneStyleList.Find(found => found.sceneStyle == styleName);
        if (style is null) SceneStyleList.Add(style = new SceneStyle { sceneStyle = styleName });
        var groupName = metaData.chunkGroup.ToString();
        var group = style.LevelGroupList.Find(found => found.groupName == groupName);
        if (group is null) style.LevelGroupList.Add(group = NewGroup(metaData.chunkGroup, template));
        group.LevelTemplateList.Add(template);
    }

    private static LevelGroup NewGroup(ChunkGroup group, Template template) => group switch
    {
        ChunkGroup.GroupChest => new() { groupName = TreasueGroupName, groupType = GroupType.Treaure },
        ChunkGroup.GroupFever => new() { groupName = FeverGroupName, groupType = GroupType.Priority, priority = 1 },

        // "Forest2Canyon" leads from the one to the other.
        ChunkGroup.GroupSceneChange => new() { groupName = template.Name, groupType = GroupType.Change, targetSceneStyle = template.Name.Split('2')[^1] },
        ChunkGroup.GroupBoss => new() { groupName = BossGroupName, groupType = GroupType.Boss },
        ChunkGroup.GroupBossChunk => new() { groupName = BossChunkGroupName, groupType = GroupType.BossChunk },
        _ => new() { groupName = group.ToString(), groupType = GroupType.Random },
    };

    /// <summary>The pieces of one place.</summary>
    public sealed class SceneStyle
    {
        public required string sceneStyle;

        public List<LevelGroup> LevelGroupList { get; } = [];
    }

    /// <summary>Pieces that are about the same.</summary>
    public sealed class LevelGroup
    {
        public required string groupName;
        public GroupType groupType;
        public int priority;

        /// <summary>Where a change group leads.</summary>
        public string targetSceneStyle = "";

        public List<Template> LevelTemplateList { get; } = [];
    }
}
