namespace Tallowen.Run.Presentation.Shadows;

/// <summary>A painted shadow that pales as its owner rises.</summary>
public class SpriteShadow : BlobShadow
{
    public required SpriteRenderer shadow;
    public Color colorNear = new(0, 0, 0, 0.5f);
    public Color colorFar = new(0, 0, 0, 0);

    /// <summary>The picture keeps its colour and only becomes clearer.</summary>
    public bool alphaOnly;

    protected override SceneObject Spot => shadow.Owner;

    protected override void Look(float height)
    {
        var color = Color.Lerp(colorNear, colorFar, height);
        shadow.tint = alphaOnly ? shadow.tint with { A = color.A } : color;
    }

    protected override void OnLateUpdate(in FrameTime time) => Place();
}
