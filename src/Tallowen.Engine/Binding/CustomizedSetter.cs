using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>Gives a component one of several looks, chosen by a text.</summary>
public sealed class CustomizedSetter : Binder
{
    public required SourcePath path;
    public required object target;
    public StyleSetter[] defaultStyle = [];
    public Config[] configs = [];

    public string? StringValue
    {
        set
        {
            foreach (var setter in Array.Find(configs, config => config.Value == value)?.Style ?? defaultStyle) Apply(setter);
        }
    }

    protected override void OnBind() => Bind(path, this, nameof(StringValue));

    private void Apply(StyleSetter setter)
    {
        if (PropertyAccess.Find(target.GetType(), setter.TargetPath) is { } property) property.Set(target, setter.Value);
        else BindingLog.Error($"Invalid propery {setter.TargetPath}, targetType={target.GetType().Name}", this);
    }

    /// <summary>A text and the look chosen by it.</summary>
    public sealed record Config(string? Value, params StyleSetter[] Style);

    /// <summary>A property and the value it gets.</summary>
    public sealed record StyleSetter(string TargetPath, object Value);
}
