namespace Tallowen.Run.Player.Outfit;

/// <summary>Marks where a hero comes into a scene that is played before a run.</summary>
public sealed class SequenceCharacterSpawner : Component
{
}
