using System.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Tallowen.Data.Tables;

/// <summary>Reads one table file; a row that can't be read is left out and told.</summary>
internal sealed class TableReading(TableReader owner, string table, Type container, JsonReader reader)
{
    private static readonly TableContracts Contracts = new();

    private readonly HashSet<Type> rowLists = [.. container.GetProperties().Select(p => p.PropertyType).Where(t => t.IsGenericType)];

    private int Line => (reader as IJsonLineInfo)?.LineNumber ?? 0;

    public object? Read()
    {
        var serializer = JsonSerializer.Create(new JsonSerializerSettings
        {
            ContractResolver = Contracts,
            MissingMemberHandling = owner.Strict ? MissingMemberHandling.Error : MissingMemberHandling.Ignore,
            Context = new(default, this),
            Error = (_, e) => Fault(e.CurrentObject, e.ErrorContext),
        });
        try
        {
            var rows = serializer.Deserialize(reader, container);
            if (rows is not null && HasHole(rows)) throw new JsonSerializationException("A row is missing");
            return rows;
        }
        catch (Exception fault) when (fault is JsonException or IOException)
        {
            throw new BrokenTableException(new(table, Line), fault);
        }
    }

    public void Began(object row)
    {
        if (owner.Strict) owner.Remember(row, new(table, Line));
    }

    /// <summary>Who reads rows relies on each of them.</summary>
    private bool HasHole(object rows) =>
        container.GetProperties().Where(p => p.PropertyType.IsAssignableTo(typeof(ICollection))).Select(p => p.GetValue(rows)).Any(list =>
            list is null || ((list as IDictionary)?.Values ?? (ICollection)list).Cast<object?>().Contains(null));

    /// <summary>An error climbs from the value to the row's list; there it costs that row and no more.</summary>
    private void Fault(object? place, ErrorContext fault)
    {
        if (place is null || !rowLists.Contains(place.GetType())) return;
        fault.Handled = true;
        owner.Refuse(new(table, Line), fault.Error.Message);
    }
}
