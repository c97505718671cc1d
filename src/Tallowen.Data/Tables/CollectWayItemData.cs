namespace Tallowen.Data.Tables;

/// <summary>A way to get an item, and the screen where it begins.</summary>
public sealed class CollectWayItemData
{
    public required string ItemID { get; init; }

    public string Title { get; init; } = "";

    public string Description { get; init; } = "";

    /// <summary>The screen to open.</summary>
    public string PanelName { get; init; } = "";

    public OpenPageType PageName { get; init; }

    [RefersTo<LevelChapterData>]
    public int LevelChapter { get; init; }

    [RefersTo<LevelData>]
    public int LevelID { get; init; }
}
