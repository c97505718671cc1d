using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Shows a text, or a value of any type: <c>Text = Run.At(m => m.Gold, "{0:#,0}")</c>.</summary>
public sealed class Label(string name = "Label") : Widget(name)
{
    public Bound<string> Text { get; init; }

    public float Size { get; init; } = 36;

    public Ink Ink { get; init; } = Ink.White;

    public Bound<Color> Color { get; init; }

    public TextAlign Align { get; init; }

    /// <summary>Begins new lines where the rectangle ends.</summary>
    public bool Wraps { get; init; }

    /// <summary>Becomes as high as its lines need.</summary>
    public bool Hugs { get; init; }

    /// <summary>Shows tags as typed: for all that players wrote.</summary>
    public bool PlainText { get; init; }

    protected override void Make(SceneObject owner)
    {
        var label = owner.Add(new TextGraphic { Size = Size, Ink = Ink, Align = Align, Wraps = Wraps, PlainText = PlainText });
        if (Text.IsPath) owner.Add(new TextBinder { path = Text.Path });
        else label.Text = Text.Value;
        if (Hugs) owner.Add(new TextFit());
        Set(owner, Color, label, nameof(Graphic.Color), value => label.Color = value);
    }
}
