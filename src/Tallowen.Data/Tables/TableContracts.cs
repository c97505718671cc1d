using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;
using Tallowen.Core.Json;

namespace Tallowen.Data.Tables;

/// <summary>How table rows are read: what C# requires must be there, and the English gloss is passed over.</summary>
internal sealed class TableContracts : MemberContract
{
    private static readonly JsonProperty Gloss = new() { PropertyName = "en", UnderlyingName = "en", Ignored = true };

    protected override IList<JsonProperty> CreateProperties(Type type, MemberSerialization memberSerialization) =>
        [.. base.CreateProperties(type, memberSerialization), Gloss];

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        if (member.IsDefined(typeof(RequiredMemberAttribute))) property.Required = Required.Always;
        return property;
    }

    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) =>
        new ReflectionValueProvider(FieldBehind(member) ?? member);

    protected override JsonContract CreateContract(Type objectType)
    {
        var contract = base.CreateContract(objectType);
        if (contract.DefaultCreator is not null) contract.DefaultCreator = () => Activator.CreateInstance(contract.CreatedType)!;
        return contract;
    }

    protected override JsonObjectContract CreateObjectContract(Type objectType)
    {
        var contract = base.CreateObjectContract(objectType);
        contract.OnDeserializingCallbacks.Add((row, context) => (context.Context as TableReading)?.Began(row));
        return contract;
    }

    // Written straight, since compiling a setter for each of a thousand columns would double the time until the menu.
    private static FieldInfo? FieldBehind(MemberInfo member) =>
        member is PropertyInfo { SetMethod: { } setter } && setter.IsDefined(typeof(CompilerGeneratedAttribute))
            ? member.DeclaringType?.GetField($"<{member.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic)
            : null;
}
