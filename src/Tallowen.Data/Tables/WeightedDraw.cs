namespace Tallowen.Data.Tables;

/// <summary>Finds the entry of a weighted list that a roll belongs to.</summary>
internal static class WeightedDraw
{
    /// <summary>Makes a list ready for draws and returns the weight of all its entries.</summary>
    public static int AddUp<T>(IReadOnlyList<T> list)
        where T : IWeighted
    {
        var total = 0;
        foreach (var entry in list) entry.TotalWeight = total += entry.Weight;
        return total;
    }

    /// <summary>Null when no entry owns the roll.</summary>
    public static T? Draw<T>(List<T> list, int roll)
        where T : class, IWeighted
    {
        foreach (var entry in list)
        {
            if (roll >= 0 && entry.TotalWeight > roll) return entry;
        }

        return null;
    }
}
