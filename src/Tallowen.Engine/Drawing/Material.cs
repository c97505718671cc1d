namespace Tallowen.Engine.Drawing;

/// <summary>What a thing is covered with. Shared by all who wear it until one asks for its own; further values go by their text.</summary>
public sealed class Material(string name) : INamedAsset
{
    /// <summary>Changes nothing.</summary>
    public static readonly Material Plain = new("Plain");

    private Dictionary<string, Vector4>? values;

    public string Name => name;

    /// <summary>Null keeps the surface of the thing itself.</summary>
    public Surface? Surface { get; set; }

    /// <summary>Null keeps the paint of the thing itself.</summary>
    public Texture? Texture { get; set; }

    /// <summary>Multiplies the paint; with little alpha the thing becomes transparent.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Covers everything; its alpha is the strength of the hit or freeze tint.</summary>
    public Color Flash { get; set; } = Color.Clear;

    /// <summary>Moves the texture, in shares of its size.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>Adds light instead of covering.</summary>
    public bool Adds { get; set; }

    /// <summary>The one thing that may change it, or null while it is shared.</summary>
    internal Renderer? Wearer { get; set; }

    public Vector4 this[string key]
    {
        get => values?.GetValueOrDefault(key) ?? default;
        set => (values ??= [])[key] = value;
    }

    public Material Copy() => new(name)
    {
        Surface = Surface, Texture = Texture, Color = Color, Flash = Flash, Offset = Offset, Adds = Adds,
        values = values is null ? null : new(values),
    };

    public override string ToString() => name;
}
