/*
 * Builds a plate with a caption and an arrow, then a DropdownControl that is handed the caption's
 * text graphic. A path for Value is left to a DropdownBinder, while a fixed one is set straight on
 * the control.
 */
using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Chooses one of several texts.</summary>
public sealed class Dropdown(string name = "Dropdown") : Widget(name)
{
    public Bound<int> Value { get; init; }

    public IReadOnlyList<string> Options { get; init; } = [];

    /// <summary>Takes the place of <see cref="Options"/>.</summary>
    public SourcePath? OptionsPath { get; init; }

    public Action<int>? Changed { get; init; }

    protected override void Make(SceneObject owner)
    {
        owner.Add(new PlateGraphic { Skin = Skin.Violet, Radius = 27 });
        var caption = owner.Hang(new Label("Caption") { Align = TextAlign.Left, Place = Place.Fill(left: 28, bottom: 8, right: 70) }.Build());
        owner.Hang(new Picture("Arrow") { Sprite = "Ui_Arrow", Place = Place.At(1, 0.5f, x: -18, y: 2, width: 42, height: 42) }.Build());
        var dropdown = owner.Add(new DropdownControl { caption = caption.Get<TextGraphic>() });
        foreach (var option in Options) dropdown.Add(option);
        if (Value.IsPath) owner.Add(new DropdownBinder { valuePath = Value.Path, stringOptionsPath = OptionsPath });
        else dropdown.Value = Value.Value;
        // Added after the fixed value is set, so Changed isn't called for that first choice.
        if (Changed is not null) dropdown.Changed += Changed;
    }
}
