namespace Tallowen.Data.Tables;

/// <summary>A prize of a pet draw.</summary>
public sealed class GachaboxEntry : PrizeEntry;
