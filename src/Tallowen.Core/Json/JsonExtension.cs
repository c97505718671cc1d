using Newtonsoft.Json;
using Newtonsoft.Json.Bson;

namespace Tallowen.Core.Json;

/// <summary>The one way in which the game turns objects into JSON or BSON and back: saves, tables and messages rely on its form.</summary>
public static class JsonExtension
{
    private static readonly JsonSerializerSettings Plain = new()
    {
        ContractResolver = MemberContract.Instance,
        MetadataPropertyHandling = MetadataPropertyHandling.Ignore,
    };

    private static readonly JsonSerializerSettings WithTypeNames = new()
    {
        ContractResolver = MemberContract.Instance,
        TypeNameHandling = TypeNameHandling.Auto,
        SerializationBinder = new StoredTypeNames(),
    };

    /// <summary>Enumerations are written as numbers unless a converter writes their names.</summary>
    public static string ToJson(object? obj, Formatting formatting = Formatting.None, params JsonConverter[] converters) =>
        JsonConvert.SerializeObject(obj, formatting, With(converters));

    /// <summary>Records the class of what is held by a more general member; such classes carry <see cref="StoredByNameAttribute"/>.</summary>
    public static string ToJsonWithTypeName(object? obj) => JsonConvert.SerializeObject(obj, WithTypeNames);

    /// <summary>A generic value: an object, an array or a scalar.</summary>
    public static object? FromJson(string json) => JsonConvert.DeserializeObject(json, Plain);

    public static object? FromJson(string json, Type type) => JsonConvert.DeserializeObject(json, type, Plain);

    public static T? FromJson<T>(string json, params JsonConverter[] converters) => JsonConvert.DeserializeObject<T>(json, With(converters));

    public static T? FromJsonWithTypeName<T>(string json) => JsonConvert.DeserializeObject<T>(json, WithTypeNames);

    /// <summary>A deep copy that shares nothing with its source.</summary>
    public static T? Clone<T>(T obj) => FromJson<T>(ToJson(obj));

    public static byte[] ToBson(object obj)
    {
        using var stream = new MemoryStream();
        using (var writer = new BsonDataWriter(stream)) JsonSerializer.Create(Plain).Serialize(writer, obj);
        return stream.ToArray();
    }

    public static object? FromBson(byte[] data, Type type) => ReadBson(data, type, isArray: false);

    public static T? FromBson<T>(byte[] data) => (T?)FromBson(data, typeof(T));

    /// <summary>Reads what was written from a list.</summary>
    public static object? FromBsonCollection(byte[] data, Type type) => ReadBson(data, type, isArray: true);

    public static T? FromBsonCollection<T>(byte[] data) => (T?)FromBsonCollection(data, typeof(T));

    /// <summary>Written as pairs, so that keys keep their type.</summary>
    public static byte[] ToBsonDictionary<TKey, TValue>(IDictionary<TKey, TValue> dictionary) => ToBson(dictionary.ToArray());

    public static Dictionary<TKey, TValue> FromBsonDictionary<TKey, TValue>(byte[] data)
        where TKey : notnull => new(FromBsonCollection<List<KeyValuePair<TKey, TValue>>>(data) ?? []);

    private static object? ReadBson(byte[] data, Type type, bool isArray)
    {
        BsonLengths.Check(data);
        using var reader = new BsonDataReader(new MemoryStream(data)) { ReadRootValueAsArray = isArray };
        return JsonSerializer.Create(Plain).Deserialize(reader, type);
    }

    private static JsonSerializerSettings With(JsonConverter[] converters) =>
        converters.Length == 0 ? Plain : new JsonSerializerSettings(Plain) { Converters = converters };
}
