using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>A knob that lies at the right on green while something is on, and at the left on grey while it is off.</summary>
public sealed class Switch(string name = "Switch") : Widget(name)
{
    public Bound<bool> IsOn { get; init; }

    public Action<bool>? Changed { get; init; }

    protected override void Make(SceneObject owner)
    {
        owner.Add(new PlateGraphic { Skin = Skin.Grey });
        owner.Hang(Knob(0).Build());
        var on = owner.Hang(new Panel("On") { Skin = Skin.Green, Radius = 0, Children = [Knob(1)] }.Build());
        var toggle = owner.Add(new ToggleControl { mark = on });
        if (IsOn.IsPath) owner.Add(new ToggleBinder { path = IsOn.Path });
        else if (IsOn.IsSet) toggle.IsOn = IsOn.Value;
        if (Changed is not null) toggle.Changed += Changed;
    }

    private Panel Knob(float side)
    {
        var size = Place.Size.Y;
        return new("Knob") { Skin = Skin.Paper, Radius = 0, Place = Place.At(side, 0.5f, side > 0 ? -5 : 5, 2, size * 0.86f, size * 0.86f) };
    }
}
