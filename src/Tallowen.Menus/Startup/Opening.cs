namespace Tallowen.Menus.Startup;

/// <summary>Says where the game begins.</summary>
public static class Opening
{
    /// <summary>The scene that opens when nobody asks for another.</summary>
    /// <remarks>Not a constant: the program calls nothing else of the game by name, and what it doesn't call isn't loaded.</remarks>
    public static string Scene => StartupScene.SceneName;

    /// <summary>Who plays by himself from there on.</summary>
    public static IBot Guest => new Testing.GuestBot(new LaneBot(), Regular);

    /// <summary>Who plays by himself in any other scene.</summary>
    public static IBot Regular => new LaneBot { KnowsRoads = true };
}
