using Tallowen.Engine.Binding;

namespace Tallowen.Engine.Widgets.Motions;

/// <summary>A motion that plays once at a cue of the view model, and if wanted when the widget appears.</summary>
public abstract class CueMotion : Motion
{
    public float seconds = 0.3f;
    public bool onAppear;

    /// <summary>Seconds between the cue and the motion.</summary>
    public float wait;

    private double start = double.NegativeInfinity;
    private AnimatorTrigger? cue;

    public AnimatorTrigger? Cue
    {
        get => cue;
        set
        {
            if (cue is not null) cue.SetEvent -= PlayNow;
            cue = value;
            if (cue is not null) cue.SetEvent += PlayNow;
        }
    }

    /// <param name="delay">Seconds before it begins.</param>
    public void Play(float delay = 0)
    {
        start = Clock.RealTime + delay;
        Owner?.GetAbove<Canvas>()?.Touch();
    }

    internal sealed override bool Apply(ref Matrix3x2 step, ref Color tint)
    {
        var share = (float)((Clock.RealTime - start) / seconds);
        if (share >= 1) return false;
        if (share > 0) step = StepAt(share);
        return true;
    }

    /// <param name="share">Of the motion, from 0 to 1.</param>
    protected abstract Matrix3x2 StepAt(float share);

    protected override void OnActivate()
    {
        if (onAppear) Play();
    }

    protected override void OnDestroy() => Cue = null;

    private void PlayNow() => Play(wait);
}
