namespace Tallowen.Client.Avatar;

/// <summary>How a hero is dressed and armed: the recipe of his figure.</summary>
public sealed class CharacterConfig
{
    public Dictionary<CharacterElementType, CharacterElement> dictionary = [];

    public void Add(CharacterElementType type, string? modelName) =>
        dictionary.Add(type, new CharacterElement { elementType = type, modelName = modelName ?? "" });
}
