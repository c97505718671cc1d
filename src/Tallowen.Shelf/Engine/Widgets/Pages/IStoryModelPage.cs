namespace Tallowen.Engine.Widgets.Pages;

/// <summary>A widget that shows pages with nodes on them: the volumes of the story and their episodes.</summary>
public interface IStoryModelPage
{
    int CurrentPage { get; set; }

    /// <summary>Counted on the current page.</summary>
    int CurrentNode { get; set; }

    /// <summary>How many pages there are.</summary>
    int ContentChildCount { get; set; }

    /// <summary>The template behind the current page.</summary>
    string BgPrefabName { get; set; }

    /// <summary>The widget has arrived at a page.</summary>
    event Action? RollDoneEvent;

    /// <summary>Moves to the current page.</summary>
    void ScrollPage();
}
