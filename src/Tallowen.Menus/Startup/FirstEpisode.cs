namespace Tallowen.Menus.Startup;

/// <summary>Who has never reached a goal begins with the story, not with menus.</summary>
public static class FirstEpisode
{
    /// <summary>Starts it with the game's rules and gives its scene; null for all who have been further, or whom the guide leads there.</summary>
    public static string? Begin()
    {
        var progress = GameStateManager.Instance;
        if (IMenuGuide.Instance is not null || progress.StateMsg.UnlockedLevels > 1 || progress.LevelNodeList is not [var first, ..]) return null;
        progress.SelectedLevelNode = first;
        ClientService.Instance.ServerService.StartStoryLevel(first.NodeId);
        return first.NestLevelData.SceneName;
    }
}
