using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;
using Tallowen.Core.Json;

namespace Tallowen.Data.Tables;

/// <summary>How table rows are read: what C# requires must be there, and the English gloss is passed over.</summary>
internal sealed class TableContracts() : NotedContract("en")
{
    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        if (member.IsDefined(typeof(RequiredMemberAttribute))) property.Required = Required.Always;
        return property;
    }

    protected override JsonObjectContract CreateObjectContract(Type objectType)
    {
        var contract = base.CreateObjectContract(objectType);
        contract.OnDeserializingCallbacks.Add((row, context) => (context.Context as TableReading)?.Began(row));
        return contract;
    }
}
