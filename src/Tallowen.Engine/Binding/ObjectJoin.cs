using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>Texts into numbers, models into what they implement: whatever needs a look at the value itself.</summary>
internal sealed class ObjectJoin(PropertyAccess from, PropertyAccess to) : PropertyJoin
{
    public override void Copy(object source, object target) =>
        to.Set(target, ValueConverterProvider.Instance.DefaultConverter.Convert(from.Get(source), to.Type));
}
