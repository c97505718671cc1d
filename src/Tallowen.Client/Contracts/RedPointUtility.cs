namespace Tallowen.Client.Contracts;

/// <summary>Reports to the badges when the scene has any.</summary>
public static class RedPointUtility
{
    public static void AddItem(BaseNodeType category, object item) => IRedPoints.Instance?.AddItem(category, item);

    public static void RemoveItem(BaseNodeType category, object item) => IRedPoints.Instance?.RemoveItem(category, item);

    /// <summary>Adds the thing or removes it.</summary>
    public static void SetItem(BaseNodeType category, object item, bool isLit)
    {
        if (isLit) AddItem(category, item);
        else RemoveItem(category, item);
    }
}
