/*
 * Wraps the story's four row lists together, because chapters, levels and star treasures refer to
 * one another by id.
 */
namespace Tallowen.Data.Tables;

/// <summary>The story.</summary>
public sealed class LevelContainer
{
    public List<LevelConfig> LevelConfigData { get; init; } = [];

    public List<LevelChapterData> LevelChapters { get; init; } = [];

    public List<LevelData> Levels { get; init; } = [];

    public List<LevelChapterStarItemData> LevelChapterStarItems { get; init; } = [];
}
