using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Shows a sprite by its name, a texture, or a plain colour.</summary>
public sealed class Picture(string name = "Picture") : Widget(name)
{
    /// <summary>The name of a sprite, or the path to one.</summary>
    public Bound<string> Sprite { get; init; }

    /// <summary>Shown instead of a sprite: what a camera sees, a backdrop.</summary>
    public Texture? Texture { get; init; }

    public Bound<Color> Color { get; init; }

    public Bound<float> FillAmount { get; init; }

    /// <summary>The side from which the fill amount counts.</summary>
    public ImageFill Fill { get; init; } = ImageFill.Left;

    /// <summary>A sprite is never squeezed: it leaves room free. A texture fills all its room and is cut.</summary>
    public bool KeepsAspect { get; init; } = true;

    protected override void Make(SceneObject owner)
    {
        if (Texture is not null)
        {
            var picture = owner.Add(new TextureGraphic { Texture = Texture, covers = KeepsAspect });
            Set(owner, Color, picture, nameof(Graphic.Color), value => picture.Color = value);
            return;
        }

        var image = owner.Add(new ImageGraphic { keepsAspect = KeepsAspect });
        if (Sprite.IsPath) owner.Add(new ImageBinder { path = Sprite.Path });
        else if (Sprite.IsSet) image.Sprite = Drawing.Sprite.Find(Sprite.Value);
        Set(owner, Color, image, nameof(Graphic.Color), value => image.Color = value);
        if (!FillAmount.IsSet) return;
        image.fill = Fill;
        Set(owner, FillAmount, image, nameof(ImageGraphic.FillAmount), value => image.FillAmount = value);
    }
}
