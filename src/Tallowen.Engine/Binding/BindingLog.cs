namespace Tallowen.Engine.Binding;

/// <summary>The log lines of the binding layer, each with the object it is about.</summary>
internal static class BindingLog
{
    private static readonly Log Log = new("Binding");

    public static void Info(string text) => Log.Info(text);

    public static void Warning(string text, object? context = null) => Log.Write(LogLevel.Warn, text, ObjectOf(context));

    public static void Error(string text, object? context = null) => Log.Write(LogLevel.Error, text, ObjectOf(context));

    private static SceneObject? ObjectOf(object? context) => context is Component component ? component.Owner : context as SceneObject;
}
