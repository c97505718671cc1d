namespace Tallowen.Client.Avatar;

/// <summary>Where each kind of part hangs, and whether it becomes one with the body.</summary>
public sealed class CharacterElementMeta
{
    private static readonly Dictionary<CharacterElementType, CharacterElementMeta> Known = new()
    {
        [CharacterElementType.Head] = new(),
        [CharacterElementType.Body] = new(),
        [CharacterElementType.Feet] = new(),
        [CharacterElementType.Hat] = new() { modelParentNode = FigureRig.HatNode, skipCombine = true },
        [CharacterElementType.Bag] = new() { modelParentNode = FigureRig.BagNode, skipCombine = true },
        [CharacterElementType.WeaponSR] = new() { modelParentNode = FigureRig.WeaponSR, skipCombine = true },
        [CharacterElementType.WeaponSL] = new() { modelParentNode = FigureRig.WeaponSL, skipCombine = true },
        [CharacterElementType.WeaponDR] = new() { modelParentNode = FigureRig.WeaponDR, skipCombine = true },
    };

    private static readonly CharacterElementMeta FemaleHead = new();

    /// <summary>Empty for the node of the body.</summary>
    public string modelParentNode = "";

    /// <summary>Stays a thing of its own.</summary>
    public bool skipCombine;

    public static CharacterElementMeta? Get(CharacterElementType elementType, bool isFemale) =>
        elementType == CharacterElementType.Head && isFemale ? FemaleHead : Known.GetValueOrDefault(elementType);
}
