namespace Tallowen.Data.Tables;

/// <summary>A prize of a treasure box.</summary>
public sealed class TimeGachaboxEntry : PrizeEntry;
