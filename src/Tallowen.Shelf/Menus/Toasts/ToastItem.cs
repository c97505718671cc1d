/*
 * Animates one toast by its share of fadeDuration, setting opacity and height from two curves.
 * ToastController activates it for each text, and it returns itself to the controller's pool at
 * the end.
 */
namespace Tallowen.Menus.Toasts;

/// <summary>One text that rises and fades.</summary>
public sealed class ToastItem : Component
{
    /// <summary>Seconds.</summary>
    public float fadeDuration = 1;

    /// <summary>Opacity and height over the whole time.</summary>
    public Curve alpha = new(new(0, 0, 8, 8), new(0.15f, 1, 0, 0), new(0.7f, 1, 0, 0), new(1, 0, -3, -3));
    public Curve yCurve = Curve.EaseInOut(0, 0, 1, 1);
    public float yMax = 120;

    private ToastController? owner;
    private Timer timer;

    public string Text
    {
        set => Owner.GetBelow<TextGraphic>()!.Text = value;
    }

    public void SetUp(ToastController owner) => this.owner = owner;

    protected override void OnActivate()
    {
        // A new timer for each activation lets a pooled item run again from the start.
        timer = new(fadeDuration);
        // Drawn at once, so a reused item doesn't appear with the values its last run ended on.
        Show(0);
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        // Checked before the timer moves on, so the final state is set before the item is released
        // in a later update.
        if (timer.IsEnd)
        {
            owner?.ReleaseToastItem(this);
            return;
        }

        timer.Update();
        Show(timer.NormalizedTime);
    }

    private void Show(float share)
    {
        if (Owner.Get<Group>() is { } group) group.Alpha = alpha.At(share);
        // A curve value of 0.5 with yMax 120 puts the item at height 60.
        if (Owner.Rect is { } rect) rect.AnchoredPosition = new(0, yCurve.At(share) * yMax);
    }
}
