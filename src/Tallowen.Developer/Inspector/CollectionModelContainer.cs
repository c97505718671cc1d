/*
 * Keeps the list properties of one model by name and reads a list from Owner only when asked, so a
 * caller gets the one that the model holds at that moment.
 */
using System.Collections;
using System.Reflection;

namespace Tallowen.Developer.Inspector;

/// <summary>The lists of the model that is looked at.</summary>
public sealed class CollectionModelContainer
{
    private readonly Dictionary<string, PropertyInfo> lists = [];

    public object? Owner { get; set; }

    public IReadOnlyCollection<string> Names => lists.Keys;

    public void Add(PropertyInfo property) => lists[property.Name] = property;

    /// <summary>
    /// Null for an unknown name, and also when the property holds null.
    /// </summary>
    public IList? GetList(string name) => lists.GetValueOrDefault(name)?.GetValue(Owner) as IList;

    public void Reset()
    {
        Owner = null;
        lists.Clear();
    }
}
