using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Tallowen.Core.Json;

/// <summary>Lists read from JSON take the place of those that an object was built with.</summary>
public class MemberContract : DefaultContractResolver
{
    public static MemberContract Instance { get; } = new();

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        // What has no setter can only be filled.
        if (property.Writable) property.ObjectCreationHandling ??= ObjectCreationHandling.Replace;
        return property;
    }
}
