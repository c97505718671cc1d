/*
 * Builds a dark plate, a handle and the ScrollbarControl that moves it; ScrollView sets no Value
 * and hands the control to its scroll control instead.
 */
using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Shows and moves what part of something long is in view.</summary>
public sealed class Scrollbar(string name = "Scrollbar") : Widget(name)
{
    public Bound<float> Value { get; init; }

    public bool Horizontal { get; init; }

    protected override void Make(SceneObject owner)
    {
        owner.Add(new PlateGraphic { Skin = Skin.Dark });
        // The margin of 3 stays, since the control later changes only the anchors along the bar.
        var handle = owner.Hang(new Panel("Handle") { Skin = Skin.Handle, Radius = 0, Place = Place.Fill(3, 3, 3, 3) }.Build());
        var bar = owner.Add(new ScrollbarControl { handle = handle, vertical = !Horizontal });
        if (Value.IsPath) owner.Add(new ScrollbarBinder { path = Value.Path });
        else if (Value.IsSet) bar.Value = Value.Value;
    }
}
