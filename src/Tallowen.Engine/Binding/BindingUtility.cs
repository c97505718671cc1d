using System.Reflection;

using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>Paths of properties, and the way from a widget to its data context.</summary>
public static class BindingUtility
{
    public const char PathSeperatorChar = '.';

    /// <summary>The nearest data context, on the object itself or above it.</summary>
    public static IDataContext? FindDataContext(SceneObject node) => node.GetAbove<IDataContext>();

    public static void AddBinding(IBinding binding, SceneObject node, out IDataContext? dataContext)
    {
        dataContext = FindOrReport(node);
        dataContext?.AddBinding(binding);
    }

    public static void AddBinding(IEnumerable<IBinding> bindings, SceneObject node, out IDataContext? dataContext)
    {
        dataContext = FindOrReport(node);
        dataContext?.AddBinding(bindings);
    }

    public static void RemoveBinding(IBinding? binding, IDataContext? dataContext) => dataContext?.RemoveBinding(binding);

    public static void RemoveBinding(IEnumerable<IBinding>? bindings, IDataContext? dataContext) => dataContext?.RemoveBinding(bindings);

    /// <summary>The last step of a path.</summary>
    public static string GetPropertyName(string path) => PropertyPath.Of(path).Last;

    /// <summary>The object that has the last property of a path.</summary>
    public static object? GetBindingObject(object obj, string path)
    {
        if (obj is null) throw new ArgumentNullException(nameof(obj), "obj is null");
        if (string.IsNullOrEmpty(path)) throw new ArgumentNullException(nameof(path), "path is null");
        return PropertyPath.Of(path).OwnerFrom(obj);
    }

    public static object? GetPropertyValue(object obj, string propertyName)
    {
        if (obj is null) throw new ArgumentNullException(nameof(obj), "obj is null");
        if (string.IsNullOrEmpty(propertyName)) throw new ArgumentNullException(nameof(propertyName), "propertyName is null");
        if (PropertyAccess.Find(obj.GetType(), propertyName) is { } property) return property.Get(obj);
        BindingLog.Error($"Failed to find property {propertyName} in {obj.GetType()}", obj);
        return null;
    }

    /// <summary>The value at the end of a path; null once something on the way is null.</summary>
    public static object? GetNestedPropertyValue(object obj, string path) => Utility.GetPropertyValue(obj, path);

    /// <summary>False when the object that has the last property is null.</summary>
    public static bool SetNestedPropertyValue(object obj, string path, object? value) => Utility.SetPropertyValue(obj, path, value);

    public static void SetSceneObjectActive(SceneObject target, bool value) => target.Active = value;

    public static T? GetAttribute<T>(Type type, bool inherit)
        where T : Attribute => type.GetCustomAttributes<T>(inherit).FirstOrDefault();

    private static IDataContext? FindOrReport(SceneObject node)
    {
        var found = FindDataContext(node);
        if (found is null) BindingLog.Error("Failed to find DataContext", node);
        return found;
    }
}
