using System.Collections.Concurrent;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Drawing;

/// <summary>A picture, or a part of one, with the edges that keep their size when it is stretched.</summary>
public sealed class Sprite(string name, Texture texture) : INamedAsset
{
    private static readonly Log Log = new(typeof(Sprite));
    private static readonly ConcurrentDictionary<string, Sprite?> Known = new();
    private static readonly ConcurrentDictionary<string, Sprite?>.AlternateLookup<ReadOnlySpan<char>> KnownBySpan =
        Known.GetAlternateLookup<ReadOnlySpan<char>>();
    private static readonly Sprite Missing = new("Missing", new Texture(new Painting(
        "Missing", 64, 64, static brush => brush.Box(4, 4, 56, 56, 14, "#B9AEDC80").Text("?", 32, 46, 40, "#FFFFFF"))));

    public string Name => name;

    public Texture Texture => texture;

    /// <summary>The part of the texture, in shares from the upper left: left, top, width, height.</summary>
    public Vector4 Part { get; init; } = new(0, 0, 1, 1);

    /// <summary>Left, bottom, right and top edge in canvas units.</summary>
    public Vector4 Border { get; init; }

    public Vector2 Size => new(texture.Width * Part.Z, texture.Height * Part.W);

    /// <summary>The sprite of this name; a missing one is an error in the log and a placeholder on the screen.</summary>
    public static Sprite Find(ReadOnlySpan<char> name)
    {
        if (!KnownBySpan.TryGetValue(name, out var known)) known = Named(name.ToString());
        if (known is not null) return known;
        RunningGame.Get<MissingSprites>().Report(name);
        return Missing;
    }

    /// <summary>The painting of this name as a sprite, or null.</summary>
    public static Sprite? Named(string name) => Known.GetOrAdd(name, static n =>
        Painting.Named(n) is { } painting ? new Sprite(n, new Texture(painting)) { Border = painting.Border } : null);

    private sealed class MissingSprites
    {
        private readonly HashSet<string> names = [];

        public void Report(ReadOnlySpan<char> name)
        {
            // Who is asked while nobody listens tells it again.
            if (Log.IsOn(LogLevel.Error) && names.GetAlternateLookup<ReadOnlySpan<char>>().Add(name)) Log.Error($"Invalid sprite name {name.ToString()}");
        }
    }
}
