namespace Tallowen.Engine.Widgets.Controls;

/// <summary>A switch with two states, on its own or as one of several of which one is on.</summary>
public sealed class ToggleControl : Selectable, IPointerClick, IValueControl<bool>
{
    /// <summary>Shown only while it is on.</summary>
    public SceneObject? mark;

    /// <summary>Toggles of one group below the same parent: the one that goes on switches the others off.</summary>
    public string group = "";

    private bool isOn;

    /// <summary>Told for clicks and code alike.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            isOn = value;
            if (mark is not null) mark.Active = value;
            if (value && group.Length > 0) SwitchOthersOff();
            Redraw();
            Changed?.Invoke(value);
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CanUse && (group.Length == 0 || !isOn)) IsOn = !isOn;
    }

    protected override void OnCreate()
    {
        if (mark is not null) mark.Active = isOn;
    }

    private void SwitchOthersOff()
    {
        if (Owner?.Parent is not { } parent) return;
        for (var i = 0; i < parent.Children.Count; i++)
            if (parent.Children[i].Get<ToggleControl>() is { } other && other != this && other.group == group) other.IsOn = false;
    }
}
