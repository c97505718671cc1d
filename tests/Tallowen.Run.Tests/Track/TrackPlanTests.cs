using LevelConfig = Tallowen.Run.Track.Chunks.LevelConfig;

namespace Tallowen.Run.Tests.Track;

public sealed class TrackPlanTests
{
    [Fact]
    public void Pieces_are_sorted_by_place_and_kind_and_each_change_leads_somewhere()
    {
        var config = new LevelConfig();
        foreach (var (style, group, name) in new[]
        {
            (ChunkStyle.Canyon, ChunkGroup.GroupFight, "fight"),
            (ChunkStyle.Forest, ChunkGroup.GroupChest, "one"), (ChunkStyle.Forest, ChunkGroup.GroupChest, "two"),
            (ChunkStyle.Forest, ChunkGroup.GroupSceneChange, "Forest2Canyon"),
            (ChunkStyle.Forest, ChunkGroup.GroupSceneChange, "Forest2IceWorld"), (ChunkStyle.Forest, ChunkGroup.GroupFever, "fever"),
        })
        {
            config.LoadFileName(
                new Template($"{LevelConfig.TemplatePath}{style}/{group}/{name}", static () => new SceneObject("Piece")),
                new EndlessChunkMetaData { chunkStyle = style, chunkGroup = group });
        }

        Assert.Equal(
            [
                "Canyon GroupFight Random 0  1", "Forest GroupChest Treaure 0  2", "Forest Forest2Canyon Change 0 Canyon 1",
                "Forest Forest2IceWorld Change 0 IceWorld 1", "Forest GroupFever Priority 1  1",
            ],
            from style in config.SceneStyleList
            from kind in style.LevelGroupList
            select $"{style.sceneStyle} {kind.groupName} {kind.groupType} {kind.priority} {kind.targetSceneStyle} {kind.LevelTemplateList.Count}");
        Assert.Equal("GroupFight", LevelConfig.GetFileNameByType("Track/Canyon/GroupFight/fight", LevelConfig.TargetPathType.LevelGroup));
    }
}
