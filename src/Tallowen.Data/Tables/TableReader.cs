using Newtonsoft.Json;
using Newtonsoft.Json.Bson;

namespace Tallowen.Data.Tables;

/// <summary>Turns the bytes of a table file into its rows.</summary>
public sealed class TableReader
{
    private readonly Dictionary<object, RowPlace> rows = new(ReferenceEqualityComparer.Instance);

    /// <summary>Hears of each row that is left out, and why.</summary>
    public event Action<RowPlace, string>? LeftOut;

    /// <summary>For checks: members that no row class knows are faults, and each row is remembered with its place.</summary>
    public bool Strict { get; set; }

    /// <summary>All that was read while strict, parts of rows too.</summary>
    public IReadOnlyDictionary<object, RowPlace> Rows => rows;

    public object? Read(string table, Type container, byte[] file, FileFormat format)
    {
        using JsonReader reader = format switch
        {
            FileFormat.Json => new JsonTextReader(new StreamReader(new MemoryStream(file))),
            FileFormat.Bson => new BsonDataReader(new MemoryStream(file)),
            _ => throw new NotSupportedException("Unsupported FileFormat"),
        };
        return new TableReading(this, table, container, reader).Read();
    }

    internal void Remember(object row, RowPlace place) => rows[row] = place;

    internal void Refuse(object row, string fault) => Refuse(rows.GetValueOrDefault(row), fault);

    internal void Refuse(RowPlace place, string fault) => LeftOut?.Invoke(place, fault);
}
