namespace Tallowen.Data.Tables;

/// <summary>The id names an item of the kind that the ItemType beside it says.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class RefersToItemAttribute : Attribute;
