namespace Tallowen.Client.Testing;

/// <summary>What a <see cref="HeadlessGame"/> finds in its data folder when it starts.</summary>
public static class Saves
{
    /// <summary>Somebody who starts the game for the first time has no file yet.</summary>
    public static void NewPlayer(string folder) => Directory.CreateDirectory(folder);
}
