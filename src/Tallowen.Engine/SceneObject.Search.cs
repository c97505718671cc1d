using Tallowen.Engine.Objects;

namespace Tallowen.Engine;

/// <content>Looking up components and children, inactive ones included, without allocating.</content>
public sealed partial class SceneObject
{
    /// <summary>The object's own component of a class or interface.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>The first component here or below, depth first.</summary>
    public T? GetBelow<T>()
        where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if (child.GetBelow<T>() is { } found) return found;
        return null;
    }

    /// <summary>The nearest component here or above.</summary>
    public T? GetAbove<T>()
        where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    public void GetAll<T>(List<T> found)
        where T : class
    {
        foreach (var component in components)
            if (component is T match) found.Add(match);
    }

    public void GetAllBelow<T>(List<T> found, bool activeOnly = false)
        where T : class
    {
        if (activeOnly && !active) return;
        GetAll(found);
        foreach (var child in children) child.GetAllBelow(found, activeOnly);
    }

    /// <summary>A child by its name, or one further below by names joined with "/".</summary>
    public SceneObject? Find(ReadOnlySpan<char> path)
    {
        var cut = path.IndexOf('/');
        var name = cut < 0 ? path : path[..cut];
        foreach (var child in children)
        {
            if (!name.SequenceEqual(child.Name)) continue;
            if (cut < 0) return child;
            if (child.Find(path[(cut + 1)..]) is { } found) return found;
        }

        return null;
    }

    /// <summary>Calls each method marked <see cref="MessageAttribute"/> with this name on the object's own components; tells whether one was there.</summary>
    public bool Send(string message, object? argument = null)
    {
        var heard = false;
        for (var i = 0; i < components.Count && !IsDestroyed; i++)
        {
            var component = components[i];
            if (component.IsBroken || component.Info.MessageNamed(message) is not { } call) continue;
            heard = true;
            try
            {
                call(component, argument);
            }
            catch (Exception exception) when (Faults.Report(exception, component, message))
            {
            }
        }

        return heard;
    }
}
