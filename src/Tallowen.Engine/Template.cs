namespace Tallowen.Engine;

/// <summary>A way to make an object again and again; each one shares nothing with the others.</summary>
public sealed class Template(string path, Func<SceneObject> build) : IEquatable<Template>
{
    private static readonly Lazy<Dictionary<string, Template>> All = new(() => Catalogue.ByName<Template, string>(static template => template.Path));

    public string Path => path;

    /// <summary>The last part of the path.</summary>
    public string Name { get; } = path[(path.LastIndexOf('/') + 1)..];

    /// <summary>The template that the game's code offers under this path, or null.</summary>
    public static Template? Named(string path) => All.Value.GetValueOrDefault(path);

    /// <summary>A fresh tree alone, as a part of another.</summary>
    public SceneObject Build()
    {
        var made = build();
        if (made.Name.Length == 0) made.Name = Name;
        return made;
    }

    /// <summary>A fresh tree in the game, created and, unless told otherwise, active.</summary>
    public SceneObject Make(bool active = true, SceneObject? parent = null)
    {
        var made = Build();
        made.Active = active;
        if (parent is null) return Scene.Add(made);
        made.SetParent(parent, keepWorldPose: false);
        return made;
    }

    public bool Equals(Template? other) => other is not null && other.Path == path;

    public override bool Equals(object? obj) => Equals(obj as Template);

    public override int GetHashCode() => Hash.Of(path);

    public override string ToString() => path;
}
