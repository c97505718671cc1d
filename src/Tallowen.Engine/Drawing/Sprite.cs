using System.Collections.Concurrent;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Drawing;

/// <summary>A picture, or a part of one, with the edges that keep their size when it is stretched.</summary>
public sealed class Sprite(string name, Texture texture) : INamedAsset
{
    private static readonly ConcurrentDictionary<string, Sprite?> Known = new();

    public string Name => name;

    public Texture Texture => texture;

    /// <summary>The part of the texture, in shares from the upper left: left, top, width, height.</summary>
    public Vector4 Part { get; init; } = new(0, 0, 1, 1);

    /// <summary>Left, bottom, right and top edge in canvas units.</summary>
    public Vector4 Border { get; init; }

    public Vector2 Size => new(texture.Width * Part.Z, texture.Height * Part.W);

    /// <summary>The painting of this name as a sprite, or null.</summary>
    public static Sprite? Named(string name) => Known.GetOrAdd(name, static n =>
        Painting.Named(n) is { } painting ? new Sprite(n, new Texture(painting)) { Border = painting.Border } : null);
}
