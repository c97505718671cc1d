namespace Tallowen.Client.Avatar;

/// <summary>One part of a hero's figure.</summary>
public sealed class CharacterElement
{
    public CharacterElementType elementType;

    /// <summary>Empty for a part that he goes without.</summary>
    public string modelName = "";
    public string materialName = "";

    public override string ToString() =>
        $"\"{elementType}\": {{\"modelName\": \"{modelName}\"{(materialName.Length > 0 ? $", \"materialName\": \"{materialName}\"" : "")}}}";
}
