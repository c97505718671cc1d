namespace Tallowen.Run.Scenes;

/// <summary>If the tea gets cold, it's on me: lanes, coins, jumps and slides.</summary>
public sealed class Story01() : StoryScene(1, ChunkStyle.IceWorld);
