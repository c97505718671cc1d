using System.Reflection;

namespace Tallowen.Engine.Art;

/// <summary>
/// A picture by name: icon, button plate, panel. Size and border are known at once, the pixels are painted when it is first shown.
/// Keep it in a public static field (or an array of them) and <see cref="Named"/> finds it.
/// </summary>
public sealed class Painting(string name, int width, int height, Func<PaintedTexture> make)
{
    private static readonly Lazy<Dictionary<string, Painting>> All = new(() => Catalogue.ByName<Painting, string>(static painting => painting.Name));

    private static readonly Log Log = new(typeof(Painting));

    private readonly Module module = make.Method.Module;
    private readonly Lock making = new();
    private PaintedTexture? made;

    public Painting(string name, int width, int height, Action<Brush> draw)
        : this(name, width, height, () => PaintedTexture.Paint(width, height, draw)) => module = draw.Method.Module;

    public string Name => name;

    public int Width => width;

    public int Height => height;

    /// <summary>Left, bottom, right and top edge in pixels that keep their size when the picture is stretched.</summary>
    public Vector4 Border { get; init; }

    /// <summary>What is never cut off at the sides where it covers a place; null when anything may be.</summary>
    public Focus? Focus { get; init; }

    /// <summary>Takes seconds to paint: it lies as a file in the content folder, and is painted only where that is missing.</summary>
    public bool IsKept { get; init; }

    /// <summary>Where a kept picture lies, below the content folder.</summary>
    public string File => $"pictures/{name}.jpg";

    /// <summary>Painted at the first call; call it on a worker. What can't be painted is an error in the log and stays empty.</summary>
    public PaintedTexture Texture
    {
        get
        {
            if (made is { } ready) return ready;
            lock (making) return made ??= (IsKept ? PaintedTexture.Load(File, width, height) : null) ?? Paint();
        }
    }

    /// <summary>Whose code paints it, and in which build.</summary>
    public (string Owner, string Build) Origin => (module.Name, BuildCache.BuildOf(module));

    public static Painting? Named(string name) => All.Value.GetValueOrDefault(name);

    public static IEnumerable<string> Names => All.Value.Keys;

    public static IEnumerable<Painting> Kept => All.Value.Values.Where(painting => painting.IsKept);

    public override string ToString() => name;

    /// <summary>For who can have it again soon, from a file or because it is painted fast.</summary>
    public void Forget() => made = null;

    /// <summary>Paints it anew, whatever is kept.</summary>
    public PaintedTexture Paint()
    {
        try
        {
            return make();
        }
        catch (Exception exception)
        {
            Log.Error($"The picture {name} can't be painted", exception);
            return new(width, height, new byte[width * height * 4]);
        }
    }
}
