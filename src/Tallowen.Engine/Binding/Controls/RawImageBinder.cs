namespace Tallowen.Engine.Binding.Controls;

/// <summary>Lets a raw picture, its colour and the part shown follow a view model.</summary>
public sealed class RawImageBinder : Binder
{
    /// <summary>A sprite or the name of one.</summary>
    public SourcePath? spriteSourcePath;

    /// <summary>What a camera sees, or any other texture.</summary>
    public SourcePath? texturePath;
    public SourcePath? colorSourcePath;
    public SourcePath? uvRectSourcePath;

    private TextureGraphic? target;

    public Sprite? CurrentSprite
    {
        set => target!.Texture = value?.Texture;
    }

    protected override void OnBind()
    {
        target = Require<TextureGraphic>("Require RawImage Component");
        if (target is null) return;
        Bind(SpriteNameConverter.On(spriteSourcePath), this, nameof(CurrentSprite));
        Bind(texturePath, target, nameof(TextureGraphic.Texture));
        Bind(colorSourcePath, target, nameof(TextureGraphic.Color));
        Bind(uvRectSourcePath, target, nameof(TextureGraphic.UvRect));
    }
}
