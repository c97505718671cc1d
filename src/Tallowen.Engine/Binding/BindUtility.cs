namespace Tallowen.Engine.Binding;

/// <summary>How view models register when they start and leave when they are destroyed.</summary>
public static class BindUtility
{
    /// <summary>Does nothing when the name has a source already.</summary>
    public static void AddSource(object? source, string name)
    {
        if (source is not null && BindingManager.Instance.GetSource(name) is null) BindingManager.Instance.AddSource(source, name);
    }

    public static void RemoveSource(object? source)
    {
        if (source is not null) BindingManager.Instance.RemoveSource(source);
    }
}
