namespace Tallowen.Run.Track.Chunks;

/// <summary>What a piece of an endless track is about.</summary>
public enum ChunkGroup
{
    GroupElude,
    GroupFight,
    GroupMixture,
    GroupCollect,
    GroupChest,
    GroupFever,
    GroupSceneChange,
    GroupEnemy,
    GroupBoss,
    GroupBossChunk,
    GroupWater,
    GroupUpDown,
    GroupShow,
    GroupStone,
}
