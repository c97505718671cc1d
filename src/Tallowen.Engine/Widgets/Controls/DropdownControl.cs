/*
 * Keeps texts and the index of the chosen one, whose text the caption shows. A click has
 * DropdownList build the open list, and its rows call back into Close and Value here. Add options
 * before setting Value, which is clamped to them.
 */
namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Chooses one of several texts from a list that opens below it.</summary>
public sealed class DropdownControl : Selectable, IPointerClick, IValueControl<int>
{
    private readonly List<string> options = [];

    /// <summary>Shows the chosen text.</summary>
    public TextGraphic? caption;

    private SceneObject? list;
    private int value;

    /// <summary>Told for clicks and code alike.</summary>
    public event Action<int>? Changed;

    public IReadOnlyList<string> Options => options;

    public bool IsOpen => list is { IsDestroyed: false };

    public int Value
    {
        get => value;
        set
        {
            // With three options 7 becomes 2; with none, any number becomes 0.
            value = Math.Clamp(value, 0, Math.Max(0, options.Count - 1));
            if (this.value == value) return;
            this.value = value;
            Refresh();
            Changed?.Invoke(value);
        }
    }

    /// <summary>
    /// Changed isn't told, and the caption keeps its old text until Refresh; setting Value to 0
    /// afterwards counts as no change.
    /// </summary>
    public void Clear()
    {
        options.Clear();
        value = 0;
    }

    public void Add(string option) => options.Add(option);

    /// <summary>Shows the chosen text again, after options were changed.</summary>
    public void Refresh()
    {
        if (caption is not null) caption.Text = value < options.Count ? options[value] : "";
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!CanUse) return;
        if (IsOpen) Close();
        else Open();
    }

    public void Open()
    {
        if (IsOpen || options.Count == 0) return;
        list = DropdownList.Make(this);
    }

    public void Close()
    {
        list?.Destroy();
        list = null;
    }

    protected override void OnCreate() => Refresh();

    protected override void OnDeactivate()
    {
        base.OnDeactivate();
        // The list hangs on the canvas, not below this widget, so it must be removed separately.
        Close();
    }
}
