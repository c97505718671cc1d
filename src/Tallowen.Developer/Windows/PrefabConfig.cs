/*
 * Lists which models and materials are on offer for each type of element. Everything makes one
 * item per type from the engine's model names: for Hat it takes those that begin with Hat_, in
 * sorted order.
 */
namespace Tallowen.Developer.Windows;

/// <summary>The parts that the builder's window offers.</summary>
public sealed class PrefabConfig
{
    public List<Item> list = [];

    /// <summary>All clothes of the game.</summary>
    public static PrefabConfig Everything() => new()
    {
        list =
        [
            .. new[] { CharacterElementType.Body, CharacterElementType.Feet, CharacterElementType.Head, CharacterElementType.Bag, CharacterElementType.Hat }
                .Select(static type => new Item
                {
                    elementType = type,
                    models = [.. Engine.Art.Model.Names.Where(name => name.StartsWith($"{type}_", StringComparison.Ordinal)).Order()],
                }),
        ],
    };

    /// <summary>Several items may share a type.</summary>
    public IEnumerable<Item> GetConfigs(CharacterElementType elementType) => list.Where(item => item.elementType == elementType);

    public sealed class Item
    {
        public CharacterElementType elementType;
        public string[] models = [];
        /// <summary>
        /// Everything leaves this empty; the window then shows no material buttons for the item,
        /// and a random recipe gets an empty material name.
        /// </summary>
        public string[] materials = [];
    }
}
