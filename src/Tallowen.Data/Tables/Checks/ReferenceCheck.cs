using System.Collections;
using System.Reflection;

namespace Tallowen.Data.Tables.Checks;

/// <summary>Looks whether all rows exist that other rows name.</summary>
internal sealed class ReferenceCheck
{
    private readonly Dictionary<Type, (MemberInfo Member, Type? Row)[]> references = [];
    private readonly Dictionary<Type, HashSet<object>> keys = [];
    private readonly HashSet<(ItemType, string)> items;
    private readonly IEnumerable<object> rows;

    public ReferenceCheck(GameDataSet data, IEnumerable<object> rows)
    {
        this.rows = rows;
        items = [.. rows.OfType<IItemData>().Where(row => row is not ItemReferenceData).Select(row => (row.ItemType, row.ItemID))];
        foreach (var index in typeof(GameDataSet).GetFields().Select(field => field.GetValue(data)).OfType<IDictionary>())
        {
            var row = index.GetType().GetGenericArguments()[1];
            if (!keys.TryGetValue(row, out var known)) keys[row] = known = [];
            known.UnionWith(index.Keys.Cast<object>());
        }
    }

    public IEnumerable<ContentProblem> Problems() =>
        from row in rows
        from reference in ReferencesOf(row.GetType())
        from key in Keys(Read(reference.Member, row))
        where !Exists(row, reference.Row, key)
        select new ContentProblem(row, $"{row.GetType().Name}.{reference.Member.Name} names {key}, which doesn't exist");

    private (MemberInfo Member, Type? Row)[] ReferencesOf(Type type)
    {
        if (references.TryGetValue(type, out var found)) return found;
        return references[type] =
        [
            .. from member in type.GetMembers(BindingFlags.Public | BindingFlags.Instance)
               from attribute in member.GetCustomAttributes()
               let kind = attribute.GetType()
               where attribute is RefersToItemAttribute || (kind.IsGenericType && kind.GetGenericTypeDefinition() == typeof(RefersToAttribute<>))
               select (member, kind.IsGenericType ? kind.GetGenericArguments()[0] : null),
        ];
    }

    private bool Exists(object row, Type? target, object key)
    {
        if (target is not null) return keys[target].Contains(key);
        var kind = (ItemType)row.GetType().GetProperty(nameof(IItemData.ItemType))!.GetValue(row)!;
        return items.Contains((kind, (string)key));
    }

    private static object? Read(MemberInfo member, object row) => member is FieldInfo field ? field.GetValue(row) : ((PropertyInfo)member).GetValue(row);

    /// <summary>Each key that a value holds; an empty text, 0 and None refer to nothing.</summary>
    private static IEnumerable<object> Keys(object? value) => value switch
    {
        null or "" or 0 => [],
        string => [value],
        Enum => value.ToString() == "None" ? [] : [value],
        ObjectDataColumn<string> column => (column.entryList ?? []).Select(entry => entry.value).Append(column.defaultValue).SelectMany(Keys),
        IEnumerable list => list.Cast<object>().SelectMany(Keys),
        _ => [value],
    };
}
