namespace Tallowen.Game.Scenes;

/// <summary>Says where the game begins.</summary>
public static class Opening
{
    /// <summary>The scene that opens when nobody asks for another.</summary>
    public static string Scene => nameof(ForestScene);
}
