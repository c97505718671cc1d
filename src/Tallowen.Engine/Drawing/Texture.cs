using Tallowen.Engine.Art;

namespace Tallowen.Engine.Drawing;

/// <summary>A picture to draw with: painted, or filled while the game runs. Its size is known before its pixels are.</summary>
public class Texture(string name, int width, int height) : INamedAsset
{
    public Texture(Painting painting)
        : this(painting.Name, painting.Width, painting.Height) => Painting = painting;

    public string Name => name;

    public int Width { get; protected set; } = width;

    public int Height { get; protected set; } = height;

    /// <summary>Where the pixels come from; null when somebody draws into it.</summary>
    public Painting? Painting { get; }

    public override string ToString() => name;
}
