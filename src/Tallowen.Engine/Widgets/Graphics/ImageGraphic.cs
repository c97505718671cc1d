using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets.Graphics;

/// <summary>Shows a sprite, stretched without its edges when it has a border; without a sprite a plain surface.</summary>
public class ImageGraphic : Graphic
{
    /// <summary>The side it grows from.</summary>
    public ImageFill fill;

    /// <summary>Keeps the sprite's proportions inside the rectangle.</summary>
    public bool keepsAspect;

    private Sprite? sprite;
    private float fillAmount = 1;

    public Sprite? Sprite
    {
        get => sprite;
        set => Change(ref sprite, value);
    }

    /// <summary>From 0 to 1; counts only with a <see cref="fill"/>.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => Change(ref fillAmount, Maths.Clamp01(value));
    }

    /// <summary>What is drawn over, once the sprite's proportions are kept.</summary>
    private Area Covered => keepsAspect && sprite is not null ? Inside(Rect.Local, sprite.Size) : Rect.Local;

    private protected override void BuildWithRim(GraphicMesh mesh)
    {
        if (sprite is null)
        {
            base.BuildWithRim(mesh);
            return;
        }

        mesh.AddRim(sprite, Covered);
        BuildMesh(mesh);
    }

    protected override void BuildMesh(GraphicMesh mesh)
    {
        var area = Covered;
        if (fill == ImageFill.None || fillAmount >= 1) mesh.AddSprite(sprite, area);
        else if (fill == ImageFill.Round) mesh.AddRound(sprite, area, fillAmount);
        else if (fillAmount > 0) mesh.AddFilled(sprite, area, fill, fillAmount);
    }

    private static Area Inside(Area area, Vector2 size)
    {
        if (size.X <= 0 || size.Y <= 0) return area;
        var fitting = size * MathF.Min(area.Width / size.X, area.Height / size.Y);
        return Area.Between(area.Center - (fitting / 2), area.Center + (fitting / 2));
    }
}
