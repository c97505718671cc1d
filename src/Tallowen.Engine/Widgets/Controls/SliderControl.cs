/*
 * Keeps a number inside a range, shows it with a bar and a handle, and changes it on press or
 * drag. A pointer position becomes a share of the widget's width, NormalizedValue turns that into
 * a number, and the Value setter fits it, stores it, draws it and then tells Changed. New limits
 * send the stored value through the same setter.
 */
namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Sets a number by dragging a handle from left to right.</summary>
public sealed class SliderControl : Selectable, IDrag, IValueControl<float>
{
    /// <summary>Grows from the left edge to the value.</summary>
    public SceneObject? bar;

    /// <summary>Stands at the value.</summary>
    public SceneObject? handle;
    public bool wholeNumbers;

    private float value;
    private float minValue;
    private float maxValue = 1;

    /// <summary>Told for drags and code alike.</summary>
    public event Action<float>? Changed;

    public float Value
    {
        get => value;
        set
        {
            value = Fit(value);
            // Compared after fitting: with a range of 0 to 1, going from 1 to 3 ends here, without
            // an event.
            if (this.value == value) return;
            this.value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    public float MinValue
    {
        get => minValue;
        set
        {
            if (minValue == value) return;
            minValue = value;
            Value = this.value;
            // Needed even if the value stays: 5 in 0 to 10 stands at 0.5, in 4 to 10 at about
            // 0.17.
            Show();
        }
    }

    public float MaxValue
    {
        get => maxValue;
        set
        {
            if (maxValue == value) return;
            maxValue = value;
            Value = this.value;
            Show();
        }
    }

    /// <summary>The value as a share of its range.</summary>
    public float NormalizedValue
    {
        get => maxValue <= minValue ? 0 : (value - minValue) / (maxValue - minValue);
        set => Value = minValue + ((maxValue - minValue) * Maths.Clamp01(value));
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        OnDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!CanUse || Owner.Rect is not { } rect) return;
        var local = rect.Local;
        if (local.Width > 0) NormalizedValue = (Owner.ToLocal(new Vector3(pointer.Position, 0)).X - local.X) / local.Width;
    }

    protected override void OnCreate() => Show();

    private float Fit(float wanted)
    {
        // Math.Clamp throws when the minimum exceeds the maximum, as it may while limits are set
        // one by one; the minimum wins then.
        wanted = Math.Clamp(wanted, minValue, MathF.Max(minValue, maxValue));
        return wholeNumbers ? MathF.Round(wanted) : wanted;
    }

    private void Show()
    {
        var share = NormalizedValue;
        if (bar?.Rect is { } filled) filled.AnchorMax = filled.AnchorMax with { X = share };
        if (handle?.Rect is { } grip)
            grip.Place = grip.Place with { AnchorMin = grip.AnchorMin with { X = share }, AnchorMax = grip.AnchorMax with { X = share } };
    }
}
