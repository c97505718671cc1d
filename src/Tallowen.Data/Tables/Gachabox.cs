namespace Tallowen.Data.Tables;

/// <summary>A pet draw: a normal list and a special one.</summary>
public sealed class Gachabox(List<GachaboxEntry> list, List<GachaboxEntry> specialList, GachaboxConfig config)
    : PrizeBox<GachaboxEntry, GachaboxConfig>(list, specialList, config);
