namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Makes its widget as long as a share of its parent: progress, health.</summary>
public sealed class BarControl : Component
{
    // Models say so when nothing is done yet.
    private const float Nothing = 0.001f;

    private float value;

    /// <summary>From 0 to 1. Even a little is shown as a round end.</summary>
    public float Value
    {
        get => value;
        set
        {
            value = Maths.Clamp01(value);
            if (this.value == value) return;
            this.value = value;
            Show();
        }
    }

    protected override void OnCreate() => Show();

    private void Show()
    {
        if (Owner?.Rect is not { } rect || Owner.Get<Graphic>() is not { } graphic) return;
        graphic.Enabled = value > Nothing;
        rect.AnchorMax = rect.AnchorMax with { X = value };
        var margin = rect.OffsetMin.X;
        rect.OffsetMax = rect.OffsetMax with { X = -margin + ((rect.Size.Y + (2 * margin)) * (1 - value)) };
    }
}
