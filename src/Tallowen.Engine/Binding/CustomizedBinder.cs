namespace Tallowen.Engine.Binding;

/// <summary>Lets any properties of one component follow paths.</summary>
public sealed class CustomizedBinder : Binder
{
    public required object target;
    public Config[] configs = [];

    protected override void OnBind()
    {
        foreach (var config in configs) Bind(config.Path, target, config.TargetPath);
    }

    /// <summary>A path and the property that follows it.</summary>
    public sealed record Config(SourcePath Path, string TargetPath);
}
