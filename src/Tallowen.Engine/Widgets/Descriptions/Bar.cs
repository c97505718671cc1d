/*
 * Builds a dark plate and hangs a coloured panel inside it that stands for the value.
 */
using Tallowen.Engine.Binding;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>A bar in dark glass, filled as far as its value says.</summary>
public sealed class Bar(string name = "Bar") : Widget(name)
{
    public Bound<float> Value { get; init; }

    public Skin Skin { get; init; } = Skin.Green;

    protected override void Make(SceneObject owner)
    {
        owner.Add(new PlateGraphic { Skin = Skin.Dark });
        var filled = owner.Hang(new Panel("Filled") { Skin = Skin, Radius = 0, Place = Place.Fill(2, 2, 2, 2) }.Build());
        // Both the control and what Set binds go on the inner panel, not on the owner that holds
        // the plate.
        var control = filled.Add(new BarControl());
        Set(filled, Value, control, nameof(BarControl.Value), value => control.Value = value);
    }
}
