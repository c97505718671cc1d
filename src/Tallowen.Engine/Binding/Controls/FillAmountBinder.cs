namespace Tallowen.Engine.Binding.Controls;

/// <summary>Fills a picture as far as a property says.</summary>
public sealed class FillAmountBinder : Binder
{
    public required SourcePath path;

    protected override void OnBind()
    {
        if (Require<ImageGraphic>("Require Image Component") is { } image) Bind(path, image, nameof(ImageGraphic.FillAmount));
    }
}
