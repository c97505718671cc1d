/*
 * Builds one of two looks around a ToggleControl: a tab if there is a group name, else a box with
 * a tick. The control shows its mark only while it is on, so each look hands over the part that
 * should vanish. In a group, a click on the tab that is on does nothing, and switching one on
 * turns off those with the same group name under the same parent.
 */
using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>A switch: a box with a tick, or with a group's name one of several tabs.</summary>
public sealed class Toggle(string name = "Toggle") : Widget(name)
{
    public Bound<bool> IsOn { get; init; }

    public Action<bool>? Changed { get; init; }

    public Bound<string> Caption { get; init; }

    public float CaptionSize { get; init; } = 40;

    public Ink Ink { get; init; } = Ink.White;

    /// <summary>Of the toggles of one group beside each other exactly one is on.</summary>
    public string Group { get; init; } = "";

    protected override void Make(SceneObject owner)
    {
        var toggle = Group.Length > 0 ? MakeTab(owner) : MakeBox(owner);
        if (IsOn.IsPath) owner.Add(new ToggleBinder { path = IsOn.Path });
        else if (IsOn.IsSet) toggle.IsOn = IsOn.Value;
        // Added last, so a fixed starting state isn't reported.
        if (Changed is not null) toggle.Changed += Changed;
    }

    private ToggleControl MakeTab(SceneObject owner)
    {
        owner.Add(new PlateGraphic { Skin = Skin.Grey, Radius = 30 });
        var lit = owner.Hang(new Panel("On") { Skin = Skin.Violet, Radius = 30 }.Build());
        lit.Get<PlateGraphic>()!.isSunk = true;
        // Hangs on the owner and not on the lit panel, which is inactive while the tab is off.
        owner.Hang(new Label("Caption") { Text = Caption, Size = CaptionSize, Ink = Ink, Place = Place.Fill(14, 8, 14, 2) }.Build());
        return owner.Add(new ToggleControl { mark = lit, group = Group });
    }

    private ToggleControl MakeBox(SceneObject owner)
    {
        owner.Add(new ImageGraphic { Color = Color.Clear });
        var box = owner.Hang(new Panel("Box") { Skin = Skin.Dark, Radius = 18, Place = Place.At(0, 0.5f, width: 60, height: 60) }.Build());
        var tick = box.Hang(new Panel("Tick") { Skin = Skin.Green, Radius = 13, Place = Place.Fill(7, 7, 7, 7) }.Build());
        tick.Hang(new Picture("Sign") { Sprite = "Ui_Tick" }.Build());
        // The left margin of 78 keeps the text 18 clear of the 60 wide box.
        if (Caption.IsSet)
            owner.Hang(new Label("Caption") { Text = Caption, Size = CaptionSize, Ink = Ink, Align = TextAlign.Left, Place = Place.Fill(left: 78) }.Build());
        return owner.Add(new ToggleControl { mark = tick });
    }
}
