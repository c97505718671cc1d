/*
 * Builds a clear area with a track, a bar inside the track and a handle, then the SliderControl
 * that moves both. Limits go in first, the value next and the listener last, and this order
 * matters.
 */
using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Sets a number by dragging.</summary>
public sealed class Slider(string name = "Slider") : Widget(name)
{
    private const float Grip = 52;

    public Bound<float> Value { get; init; }

    public Bound<float> MinValue { get; init; } = 0f;

    public Bound<float> MaxValue { get; init; } = 1f;

    public bool WholeNumbers { get; init; }

    public Action<float>? Changed { get; init; }

    protected override void Make(SceneObject owner)
    {
        owner.Add(new ImageGraphic { Color = Color.Clear });
        var track = owner.Hang(
            new Panel("Track") { Skin = Skin.Dark, Radius = 0, Place = new Place(new(0, 0.5f), new(1, 0.5f), new(0.5f), default, new(0, 26)) }.Build());
        var bar = track.Hang(new Panel("Bar") { Skin = Skin.Green, Radius = 0, Place = Place.Fill(2, 2, 2, 2) }.Build());
        var handle = owner.Hang(new Panel("Handle")
        {
            Skin = Skin.Gold, Radius = 0, Place = Place.At(0, 0.5f, width: Grip, height: Grip).Around(0.5f, 0.5f) with { Position = default },
        }.Build());
        var slider = owner.Add(new SliderControl { bar = bar, handle = handle, wholeNumbers = WholeNumbers });
        Set(owner, MinValue, slider, nameof(SliderControl.MinValue), value => slider.MinValue = value);
        Set(owner, MaxValue, slider, nameof(SliderControl.MaxValue), value => slider.MaxValue = value);
        // Comes after the limits because the control fits a value to the range it has: 50 set
        // before a maximum of 100 would be cut to the default 1.
        if (Value.IsPath) owner.Add(new SliderBinder { valuePath = Value.Path });
        else if (Value.IsSet) slider.Value = Value.Value;
        // The fixed value set above doesn't reach this listener; later drags and changes by code
        // do.
        if (Changed is not null) slider.Changed += Changed;
    }
}
