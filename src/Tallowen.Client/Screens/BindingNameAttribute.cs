namespace Tallowen.Client.Screens;

/// <summary>The name under which a model is found by the widgets that show it; by default that of its class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class BindingNameAttribute(string name) : Attribute
{
    public string Name => name;
}
