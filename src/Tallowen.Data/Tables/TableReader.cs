using Newtonsoft.Json;
using Newtonsoft.Json.Bson;

namespace Tallowen.Data.Tables;

/// <summary>Turns the bytes of a table file into its rows.</summary>
public sealed class TableReader
{
    /// <summary>Hears each object as it is read, with its place.</summary>
    public event Action<object, RowPlace>? Began;

    /// <summary>Hears of each row that was left out, and why.</summary>
    public event Action<RowPlace, string>? LeftOut;

    /// <summary>Members that no row class knows are faults.</summary>
    public bool Strict { get; set; }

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

    internal void Tell(object row, RowPlace place) => Began?.Invoke(row, place);

    internal void Tell(RowPlace place, string fault) => LeftOut?.Invoke(place, fault);
}
