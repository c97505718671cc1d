namespace Tallowen.Client.Avatar;

/// <summary>How a hero is dressed and armed: the recipe of his figure.</summary>
public sealed class CharacterConfig
{
    public Dictionary<CharacterElementType, CharacterElement> dictionary = [];

    public void Add(CharacterElementType type, string? modelName) =>
        dictionary.Add(type, new CharacterElement { elementType = type, modelName = modelName ?? "" });

    public CharacterElement? Get(CharacterElementType elementType) => dictionary.GetValueOrDefault(elementType);

    /// <summary>Sets the part, also when the recipe had none of its kind.</summary>
    public CharacterElement Set(CharacterElementType elementType, string? modelName)
    {
        if (!dictionary.TryGetValue(elementType, out var element)) dictionary[elementType] = element = new() { elementType = elementType };
        element.modelName = modelName ?? "";
        return element;
    }

    public override string ToString() => $"{{{string.Join(", ", dictionary.Values)}}}";
}
