using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Tallowen.Core.Json;

/// <summary>How content is read: notes for its writers are passed over, and everything is filled by reflection.</summary>
/// <param name="notes">Members that any object may have and that nobody reads.</param>
public class NotedContract(params string[] notes) : MemberContract
{
    private readonly JsonProperty[] passedOver =
    [
        .. notes.Select(static note => new JsonProperty { PropertyName = note, UnderlyingName = note, Ignored = true }),
    ];

    protected override IList<JsonProperty> CreateProperties(Type type, MemberSerialization memberSerialization) =>
        [.. base.CreateProperties(type, memberSerialization), .. passedOver];

    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) =>
        new ReflectionValueProvider(FieldBehind(member) ?? member);

    protected override JsonContract CreateContract(Type objectType)
    {
        var contract = base.CreateContract(objectType);
        if (contract.DefaultCreator is not null) contract.DefaultCreator = () => Activator.CreateInstance(contract.CreatedType)!;
        return contract;
    }

    // Written straight, since compiling a setter for each of a thousand columns would double the time until the menu.
    private static FieldInfo? FieldBehind(MemberInfo member) =>
        member is PropertyInfo { SetMethod: { } setter } && setter.IsDefined(typeof(CompilerGeneratedAttribute))
            ? member.DeclaringType?.GetField($"<{member.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic)
            : null;
}
