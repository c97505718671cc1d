namespace Tallowen.Data.Tables;

/// <summary>Says which rows the value names (a key, or each key of a list); the content check looks whether they exist.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class RefersToAttribute<TRow> : Attribute
    where TRow : class;
