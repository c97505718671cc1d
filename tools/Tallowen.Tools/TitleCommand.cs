/*
 * Layers a cast picture, a coloured box over the lowest 240 rows and the logo into one image, and
 * saves it as a JPEG.
 */
using SkiaSharp;
using Tallowen.Engine.Art;

namespace Tallowen.Tools;

/// <summary>Paints the picture that the game opens with. It is a file, for its models take seconds to make.</summary>
public sealed class TitleCommand : IToolCommand
{
    private const int Width = 1600, Height = 900;

    public string Name => "title";

    public string Usage => "FILE: paint the picture that the game opens with, content/title.jpg";

    public int Run(string[] arguments)
    {
        if (arguments is not [var file]) return 2;
        var cast = Postcards.Title(Width);
        var picture = PaintedTexture.Paint(Width, Height, b => b
            .Picture(cast, Width / 2, Height / 2, Width)
            .Box(0, Height - 240, Width, 240, 0, "#1A124000", "#1A1240B0")
            .Picture(Maps.Logo.Texture, Width / 2, 165, 800));
        // Size and colour type must match how the pixels lie in memory: 1600 × 900 at four bytes
        // each makes 5,760,000 bytes.
        using var image = SKImage.FromPixelCopy(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), picture.Pixels);
        using var data = image.Encode(SKEncodedImageFormat.Jpeg, 86);
        // An existing file of that name is overwritten.
        File.WriteAllBytes(file, data.ToArray());
        return 0;
    }
}
