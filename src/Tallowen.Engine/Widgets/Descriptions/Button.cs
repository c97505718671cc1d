using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>A plate to click on, with caption and icon. With neither caption nor skin it is what its children show.</summary>
public sealed class Button(string name = "Button") : Widget(name)
{
    /// <summary>The command it runs; the button is grey while that can't run.</summary>
    public SourcePath? Click { get; init; }

    /// <summary>Code of the screen's own.</summary>
    public Action? Clicked { get; init; }

    public Bound<string> Caption { get; init; }

    public float CaptionSize { get; init; } = 40;

    public Ink Ink { get; init; } = Ink.White;

    /// <summary>The name of a sprite.</summary>
    public Bound<string> Icon { get; init; }

    /// <summary>By default green for buttons with a caption.</summary>
    public Bound<Skin> Skin { get; init; }

    public float Radius { get; init; } = 30;

    protected override void Make(SceneObject owner)
    {
        if (Skin.IsPath || Skin.Value is not null) AddPlate(owner, Skin, Radius);
        else if (Caption.IsSet) AddPlate(owner, Skins.Skin.Green, Radius);
        else owner.Add(new ImageGraphic { Color = Color.Clear });

        var button = owner.Add(new ButtonControl());
        if (Clicked is not null) button.Clicked += Clicked;
        if (Click is not null) owner.Add(new ButtonBinder { path = Click });
        if (Icon.IsSet) owner.Hang(new Picture("Icon") { Sprite = Icon, Place = Place.Fill(6, 10, 6, 6) }.Build());
        if (Caption.IsSet) owner.Hang(new Label("Caption") { Text = Caption, Size = CaptionSize, Ink = Ink, Place = Place.Fill(14, 8, 14, 2) }.Build());
    }
}
