using System.Reflection;

namespace Tallowen.Server.Tests;

/// <summary>Arguments for a request: mostly such that mean something, now and then nonsense.</summary>
internal sealed class AnyArguments(int seed)
{
    private readonly RandomStream random = new(seed, 9);
    private readonly Dictionary<ItemType, string[]> ids = new()
    {
        [ItemType.Character] = [.. GameDataSet.Instance.characterItemDataDictionary.Keys],
        [ItemType.Weapon] = [.. GameDataSet.Instance.WeaponItemDataDictionary.Keys],
        [ItemType.Pet] = [.. GameDataSet.Instance.petItemDataDictionary.Keys],
        [ItemType.Fragment] = [.. GameDataSet.Instance.fragmentItemDataDictionary.Keys],
        [ItemType.PowerUpItem] = [.. GameDataSet.Instance.powerUpItemDataDictionary.Keys],
        [ItemType.PickUpItem] = [.. GameDataSet.Instance.pickUpItemDataDictionary.Keys],
        [ItemType.Accessory] = [.. GameDataSet.Instance.accessoryDictionary.Keys],
    };

    private readonly int[] shopIDs = [.. GameDataSet.Instance.shopItemDataDictionary.Keys];

    public bool Chance(float share) => random.Chance(share);

    public int Number(int from, int to) => random.Next(from, to + 1);

    public T Pick<T>(IReadOnlyList<T> items) => random.Pick(items);

    public object?[] For(MethodInfo operation)
    {
        // The kind of item that the request speaks of, by its name or its first argument.
        var kind = ids.Keys.FirstOrDefault(type => operation.Name.Contains($"{type}", StringComparison.Ordinal), Pick([.. ids.Keys]));
        return Array.ConvertAll(operation.GetParameters(), parameter => For(parameter, kind));
    }

    private object? For(ParameterInfo parameter, ItemType kind)
    {
        var type = parameter.ParameterType;
        if (type == typeof(string)) return AnyID(kind);
        if (type == typeof(bool)) return Chance(0.5f);
        if (type == typeof(uint)) return (uint)Number(0, 9);
        if (type == typeof(int)) return AnyInt(parameter.Name!);
        if (type == typeof(ItemType) && Chance(0.95f)) return kind;
        if (type.IsEnum) return Enum.ToObject(type, Number(0, Enum.GetValues(type).Length));
        if (type == typeof(StoryLevelEndMessage)) return new StoryLevelEndMessage { isClearLevel = Chance(0.9f), valueDictionary = Report() };
        if (type == typeof(EndlessLevelEndMessage)) return new EndlessLevelEndMessage { treasureboxCount = Number(-1, 3), valueDictionary = Report() };
        if (type == typeof(PetFoodMessage)) return new PetFoodMessage { FoodDataList = Foods() };
        return "card";
    }

    private string AnyID(ItemType kind) => Chance(0.03f) ? Pick(["", "nothing"]) : Pick(ids[kind]);

    private List<PetFoodData> Foods()
    {
        var foods = Enumerable.Range(0, Number(0, 3)).Select(_ => Chance(0.1f) ? AnyID(ItemType.Fragment) : "PetFood_Small");
        return [.. foods.Select(food => new PetFoodData { ItemID = food, Amount = Number(-1, 20) })];
    }

    private int AnyInt(string name)
    {
        if (name == "state") return Number(0, 9);
        if (Chance(0.03f)) return Pick([int.MinValue, int.MaxValue, -1]);
        return name switch
        {
            "id" => Pick(shopIDs),
            "payment" => Number(0, 1),
            "levelID" => Number(1, 3),
            _ => Number(0, 12),
        };
    }

    private Dictionary<KPIType, int> Report() =>
        Enum.GetValues<KPIType>().Where(_ => Chance(0.7f)).ToDictionary(type => type, _ => Chance(0.01f) ? int.MaxValue : Number(-1, 200));
}
