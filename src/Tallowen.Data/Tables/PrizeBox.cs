namespace Tallowen.Data.Tables;

/// <summary>Prizes of a normal and a special list; the caller rolls, from 0 to the list's total weight without it.</summary>
public abstract class PrizeBox<TEntry, TConfig>(List<TEntry> list, List<TEntry> specialList, TConfig config)
    where TEntry : class, IWeighted
{
    public List<TEntry> EntryList => list;

    public int TotalWeight { get; } = WeightedDraw.AddUp(list);

    public List<TEntry> SpecialEntryList => specialList;

    public int SpecialTotalWeight { get; } = WeightedDraw.AddUp(specialList);

    public TConfig Config => config;

    public TEntry? DrawItem(int frequency, bool isSpecial) => isSpecial ? DrawSpecialItem(frequency) : DrawNormalItem(frequency);

    public TEntry? DrawNormalItem(int frequency) => WeightedDraw.Draw(list, frequency);

    public TEntry? DrawSpecialItem(int frequency) => WeightedDraw.Draw(specialList, frequency);
}
