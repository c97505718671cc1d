namespace Tallowen.Run.Track.Elements;

/// <summary>A small set of made-up things to try readers and writers with.</summary>
public sealed class DataSet
{
    public List<Item> items = [];
    public List<Weapon> weapons = [];
    public Item[] itemArrays = [];
    public Weapon[] weaponArrays = [];
    public Dictionary<string, Item> itemDictionary = [];
    public Dictionary<int, Weapon> weaponDictionary = [];

    /// <summary>A thing with a number and a name.</summary>
    public record Item(int id, string name);

    /// <summary>A thing to fight with.</summary>
    public sealed record Weapon(int id, string name, float attack, float defence) : Item(id, name);
}
