namespace Tallowen.Run.Scenes;

/// <summary>Extras have to eat too: the first who fight back, and crates.</summary>
public sealed class Story02() : StoryScene(2, ChunkStyle.IceWorld);
