namespace Tallowen.Run.Presentation.Shadows;

/// <summary>The spot below a figure: it shows where somebody in the air will come down, wherever the light stands.</summary>
public static class FootShadow
{
    /// <summary>Hang it below the figure's feet.</summary>
    public static SceneObject Build(float width = 1)
    {
        var picture = new SpriteRenderer { sprite = Sprite.Named(EffectPictures.Glow.Name), size = new(width), tint = Color.Clear };
        return new SceneObject("Shadow")
        {
            // The ray needs some way down to the ground.
            Position = new(0, 0.4f, 0),
            Components = [new SpriteShadow
            {
                shadow = picture, maxDistance = 7, offset = new(0, 0.05f, 0), colorNear = Color.Hex("#1E143C80"), colorFar = Color.Hex("#1E143C30"),
            }],
            Children = [new SceneObject("Spot") { Angles = new(90, 0, 0), Components = [picture] }],
        };
    }
}
