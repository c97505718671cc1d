namespace Tallowen.Engine.Binding.Controls;

/// <summary>Shows the sprite that a property names or holds, and nothing while there is none.</summary>
public sealed class ImageBinder : Binder
{
    public required SourcePath path;

    private ImageGraphic? image;

    public Sprite? Sprite
    {
        get => image?.Sprite;
        set
        {
            image!.Sprite = value;
            image.Enabled = value is not null;
        }
    }

    protected override void OnBind()
    {
        image = Require<ImageGraphic>("Require Image Component");
        if (image is not null) Bind(SpriteNameConverter.On(path), this, nameof(Sprite));
    }
}
