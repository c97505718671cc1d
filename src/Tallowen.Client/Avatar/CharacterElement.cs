namespace Tallowen.Client.Avatar;

/// <summary>One part of a hero's figure.</summary>
public sealed class CharacterElement
{
    public CharacterElementType elementType;

    /// <summary>Empty for a part that he goes without.</summary>
    public string modelName = "";
    public string materialName = "";
}
