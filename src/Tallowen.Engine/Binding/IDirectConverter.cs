using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>A converter that knows both types: numbers go through it without an object around them.</summary>
internal interface IDirectConverter
{
    /// <summary>False when the properties have other types.</summary>
    bool TryCopy(PropertyAccess from, object source, PropertyAccess to, object target);
}
