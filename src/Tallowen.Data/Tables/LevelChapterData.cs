/*
 * Describes a chapter, its levels and its unlock conditions, naming levels and the required
 * chapter by id.
 */
namespace Tallowen.Data.Tables;

/// <summary>A chapter of the story and what opens it.</summary>
public sealed class LevelChapterData
{
    public int ChapterID { get; init; }

    public string ChapterName { get; init; } = "";

    public string TitleIconName { get; init; } = "";

    [RefersTo<LevelChapterData>]
    public int ConditionChapterID { get; init; }

    public int UnlockStarNumber { get; init; }

    /// <summary>
    /// Each level listed here also names its chapter in ChapterID.
    /// </summary>
    [RefersTo<LevelData>]
    public List<int> levelIDs = [];

    public Payment UnlockPayment { get; init; } = new();
}
