namespace Tallowen.Engine.Binding.Controls;

/// <summary>Gives a graphic the colour of a property.</summary>
public sealed class ColorBinder : Binder
{
    public required SourcePath path;

    protected override void OnBind()
    {
        if (Require<Graphic>("Require UI.Graphic Component") is { } graphic) Bind(path, graphic, nameof(Graphic.Color));
    }
}
