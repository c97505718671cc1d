namespace Tallowen.Run.Track.Elements;

/// <summary>Another kind of thing at one place of a pattern.</summary>
public sealed class GPESpawnElement : Component
{
    public CollectableGPEType overrideType;
}
