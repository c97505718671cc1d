namespace Tallowen.Engine.Binding;

/// <summary>Marks a converter class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ValueConversionAttribute : Attribute
{
    /// <summary>Whether every game has one of them from the start.</summary>
    public bool autoRegistration;
}
