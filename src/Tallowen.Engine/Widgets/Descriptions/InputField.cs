using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>A field to type into.</summary>
public sealed class InputField(string name = "InputField") : Widget(name)
{
    public Bound<string> Text { get; init; }

    /// <summary>A function of the view model that looks at each letter.</summary>
    public SourcePath? Validate { get; init; }

    /// <summary>When the view model gets the text.</summary>
    public InputFieldBinder.UpdateSourceTrigger UpdateSource { get; init; } = InputFieldBinder.UpdateSourceTrigger.ValueChanged;

    /// <summary>Shown while it is empty.</summary>
    public Bound<string> Placeholder { get; init; }

    public float Size { get; init; } = 36;

    /// <summary>Without its own plate it lies on whatever is behind it.</summary>
    public bool HasPlate { get; init; } = true;

    /// <summary>0 for no limit.</summary>
    public int CharacterLimit { get; init; }

    public bool IsMultiline { get; init; }

    /// <summary>A command that Enter runs.</summary>
    public SourcePath? Submit { get; init; }

    public Action<string>? Ended { get; init; }

    protected override void Make(SceneObject owner)
    {
        if (HasPlate) owner.Add(new PlateGraphic { Skin = Skin.Paper, Radius = 24 });
        else owner.Add(new ImageGraphic { Color = Color.Clear });
        var inside = Place.Fill(24, 8, 24, 8);
        var align = IsMultiline ? TextAlign.TopLeft : TextAlign.Left;
        var label = owner.Hang(
            new Label("Text") { Size = Size, Ink = Ink.Plain, Align = align, Wraps = IsMultiline, PlainText = true, Place = inside }.Build());
        var placeholder = owner.Hang(
            new Label("Placeholder") { Text = Placeholder, Size = Size, Ink = Ink.Plain, Align = align, Place = inside, Alpha = 0.45f }.Build());
        var caret = label.Hang(
            new Picture("Caret") { Color = Ink.Plain.Top, Place = Place.At(0, 0.5f, width: 4, height: Size * 1.1f), Components = [new Blink()] }.Build());
        var input = owner.Add(new InputControl
        {
            label = label.Get<TextGraphic>(), placeholder = placeholder, caret = caret, characterLimit = CharacterLimit, isMultiline = IsMultiline,
        });
        if (Text.IsPath)
            owner.Add(new InputFieldBinder { textPath = Text.Path, validateInputPath = Validate, updateSourceTrigger = UpdateSource, submitPath = Submit });
        else if (Text.IsSet) input.Text = Text.Value;
        if (Ended is not null) input.Ended += Ended;
    }
}
