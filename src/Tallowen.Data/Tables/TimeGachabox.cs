namespace Tallowen.Data.Tables;

/// <summary>A treasure box: a normal list of prizes and a special one.</summary>
public sealed class TimeGachabox(List<TimeGachaboxEntry> list, List<TimeGachaboxEntry> specialList, TimeGachaboxConfig config)
    : PrizeBox<TimeGachaboxEntry, TimeGachaboxConfig>(list, specialList, config);
