namespace Tallowen.Engine.Widgets.Looks;

/// <summary>Lets go of a large picture together with the widget that showed it.</summary>
public sealed class UIClear : Component
{
    protected override void OnDestroy()
    {
        if (Owner.Get<ImageGraphic>() is { } image) image.Sprite = null;
    }
}
