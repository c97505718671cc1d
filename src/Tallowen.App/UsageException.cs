namespace Tallowen.App;

/// <summary>The game was called with something it can't do; the text is for the player.</summary>
public sealed class UsageException(string text) : Exception(text);
