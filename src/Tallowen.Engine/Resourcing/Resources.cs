namespace Tallowen.Engine.Resourcing;

/// <summary>Finds assets by path, exact in every letter: what the code offers by name, and files of the content folder.</summary>
public static class Resources
{
    /// <summary>Null when it is missing or of another type, never an exception.</summary>
    public static T? Load<T>(string path)
        where T : class
    {
        if (typeof(T) == typeof(Template)) return Template.Named(path) as T;
        if (typeof(T) == typeof(TextAsset)) return ContentFiles.Read(path) as T;
        if (Catalogue.StaticValues<T>().FirstOrDefault(asset => asset is INamedAsset named && named.Name == path) is { } found) return found;
        return Sprite.Named(path) is { } sprite ? sprite as T ?? sprite.Texture as T : null;
    }

    /// <summary>Ends in the next frame, in the order asked for.</summary>
    public static Load<T> LoadAsync<T>(string path)
        where T : class
    {
        var load = new Load<T>();
        Arrivals.Instance.Post(() => load.End(Load<T>(path)));
        return load;
    }
}
