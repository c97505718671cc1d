namespace Tallowen.Engine.Binding.Controls;

/// <summary>Shows a value as text; numbers take no memory.</summary>
public sealed class TextBinder : Binder, ITakesAny
{
    public required SourcePath path;

    /// <summary>Such as "{0:#,0}"; by default the path's own.</summary>
    public string? formatString;

    private TextGraphic? target;

    public object? Text
    {
        set => Take(value);
    }

    public void Take<T>(T value)
    {
        if (value is string text && string.IsNullOrEmpty(formatString)) target!.Text = text;
        else target!.Write(value, formatString);
    }

    protected override void OnBind()
    {
        target = Require<TextGraphic>("Require Text Component");
        formatString ??= path.Format;
        if (target is not null) Bind(path, this, nameof(Text));
    }
}
