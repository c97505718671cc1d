namespace Tallowen.Engine.Binding.Controls;

/// <summary>Lets a texture, its colour and the part shown follow a view model.</summary>
public sealed class RawImageBinder : Binder
{
    public SourcePath? texturePath;
    public SourcePath? colorSourcePath;
    public SourcePath? uvRectSourcePath;

    protected override void OnBind()
    {
        if (Require<TextureGraphic>("Require RawImage Component") is not { } image) return;
        Bind(texturePath, image, nameof(TextureGraphic.Texture));
        Bind(colorSourcePath, image, nameof(TextureGraphic.Color));
        Bind(uvRectSourcePath, image, nameof(TextureGraphic.UvRect));
    }
}
