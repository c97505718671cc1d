namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Shows which part of something long is in view, and moves it.</summary>
public sealed class ScrollbarControl : Selectable, IDrag, IValueControl<float>
{
    // A shorter handle couldn't be caught.
    private const float ShortestHandle = 70;

    public SceneObject? handle;

    /// <summary>Value 0 is the lower end, else the left one.</summary>
    public bool vertical = true;

    private float value;
    private float size = 0.2f;

    /// <summary>Told for drags and code alike.</summary>
    public event Action<float>? Changed;

    public float Value
    {
        get => value;
        set
        {
            value = Maths.Clamp01(value);
            if (this.value == value) return;
            this.value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    /// <summary>The length of the handle as a share of the bar.</summary>
    public float Size
    {
        get => size;
        set
        {
            var length = Owner?.Rect is { } rect ? MathF.Max(rect.Size.X, rect.Size.Y) : 0;
            value = Math.Clamp(value, length > ShortestHandle ? ShortestHandle / length : 0.05f, 1);
            if (size == value) return;
            size = value;
            Show();
        }
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        OnDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!CanUse || size >= 1 || Owner.Rect is not { } rect) return;
        var local = rect.Local;
        var at = Owner.ToLocal(new Vector3(pointer.Position, 0));
        var share = vertical ? (at.Y - local.Y) / local.Height : (at.X - local.X) / local.Width;
        if (float.IsFinite(share)) Value = (share - (size / 2)) / (1 - size);
    }

    protected override void OnCreate() => Show();

    private void Show()
    {
        if (handle?.Rect is not { } grip) return;
        var from = value * (1 - size);
        grip.Place = vertical
            ? grip.Place with { AnchorMin = grip.AnchorMin with { Y = from }, AnchorMax = grip.AnchorMax with { Y = from + size } }
            : grip.Place with { AnchorMin = grip.AnchorMin with { X = from }, AnchorMax = grip.AnchorMax with { X = from + size } };
    }
}
