namespace Tallowen.Engine.Binding.Controls;

/// <summary>Gives a graphic the colour that a text stands for.</summary>
public sealed class ColorSetter : Binder
{
    public required SourcePath path;

    /// <summary>For every other text; by default the graphic's own.</summary>
    public Color? defaultColor;
    public Config[] configs = [];

    private Graphic? target;

    public string? StringValue
    {
        set => target!.Color = Array.Find(configs, config => config.Value == value)?.Color ?? defaultColor!.Value;
    }

    protected override void OnBind()
    {
        target = Require<Graphic>("Require UI.Graphic Component");
        if (target is null) return;
        defaultColor ??= target.Color;
        Bind(path, this, nameof(StringValue));
    }

    /// <summary>A text and its colour.</summary>
    public sealed record Config(string? Value, Color Color);
}
