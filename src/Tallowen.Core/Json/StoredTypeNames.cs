using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Tallowen.Core.Json;

/// <summary>Names only the marked classes of the game, since texts may come from outside.</summary>
internal sealed class StoredTypeNames : ISerializationBinder
{
    public Type BindToType(string? assemblyName, string typeName) =>
        AppDomain.CurrentDomain.GetAssemblies()
            .Where(a => a.GetName().Name == assemblyName)
            .Select(a => a.GetType(typeName))
            .FirstOrDefault(IsAllowed) ?? throw new JsonSerializationException($"{typeName} can't be created from a text");

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        if (!IsAllowed(serializedType)) throw new JsonSerializationException($"{serializedType} lacks {nameof(StoredByNameAttribute)}");
        assemblyName = serializedType.Assembly.GetName().Name;
        typeName = serializedType.FullName;
    }

    private static bool IsAllowed(Type? type) => type?.GetCustomAttribute<StoredByNameAttribute>() is not null;
}
