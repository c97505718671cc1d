using System.Runtime.InteropServices;
using Tallowen.Engine.Objects;

namespace Tallowen.Engine;

/// <summary>The scene that is played now, and the objects kept from scene to scene.</summary>
public static class Scene
{
    /// <summary>The name of the scene, empty before the first one.</summary>
    public static string Name => SceneChanges.Instance.Current;

    public static IReadOnlyList<SceneObject> Roots => World.Instance.Roots;

    /// <summary>Brings a tree that was made with <c>new</c> into the game.</summary>
    public static SceneObject Add(SceneObject root)
    {
        if (root.World is null) World.Instance.Enter(root);
        return root;
    }

    /// <summary>The oldest active component of a class or interface, or null; costs a dictionary look-up.</summary>
    public static T? Find<T>()
        where T : class
    {
        var found = World.Instance.Found(typeof(T));
        return found.Count > 0 ? (T)(object)found[0] : null;
    }

    /// <summary>The same, but its absence is noted in the log.</summary>
    public static T? Find<T>(Log log, string missing)
        where T : class
    {
        var found = Find<T>();
        if (found is null) log.Info(missing);
        return found;
    }

    /// <summary>All active components of a class or interface, oldest first.</summary>
    public static void FindAll<T>(List<T> found)
        where T : class
    {
        foreach (var component in World.Instance.Found(typeof(T))) found.Add((T)(object)component);
    }

    /// <summary>The oldest active object with a tag, or null.</summary>
    public static SceneObject? WithTag(string tag) => World.Instance.Tags.OldestActive(tag);

    /// <summary>The first active object with a name, or null; walks the whole tree.</summary>
    public static SceneObject? Named(string name)
    {
        foreach (var root in World.Instance.Roots)
            if (Named(root, name) is { } found) return found;
        return null;
    }

    /// <summary>Changes the scene in the next frame.</summary>
    public static void Load(string name) => SceneChanges.Instance.Load(name);

    /// <summary>Prepares a scene over several frames and changes to it once that is allowed.</summary>
    public static SceneLoad LoadAsync(string name) => SceneChanges.Instance.LoadAsync(name);

    /// <summary>Carries an object over to the next scenes, with all that entered the game below it.</summary>
    public static void Keep(SceneObject root)
    {
        root.IsKept = true;
        foreach (var child in CollectionsMarshal.AsSpan(root.ChildList)) Keep(child);
    }

    private static SceneObject? Named(SceneObject at, string name)
    {
        if (!at.ActiveInScene) return null;
        if (at.Name == name) return at;
        foreach (var child in at.ChildList)
            if (Named(child, name) is { } found) return found;
        return null;
    }
}
