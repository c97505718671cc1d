using Tallowen.Engine.Binding;

namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Lets a widget jump up once and settle: at a cue of the view model, and if wanted when it appears.</summary>
public sealed class Pop : Motion
{
    /// <summary>How much larger it gets.</summary>
    public float amount = 0.22f;
    public float seconds = 0.3f;
    public bool onAppear;

    private double start = double.NegativeInfinity;
    private AnimatorTrigger? cue;

    public AnimatorTrigger? Cue
    {
        get => cue;
        set
        {
            if (cue is not null) cue.SetEvent -= Play;
            cue = value;
            if (cue is not null) cue.SetEvent += Play;
        }
    }

    public void Play()
    {
        start = Clock.RealTime;
        Owner?.GetAbove<Canvas>()?.Touch();
    }

    internal override bool Apply(ref Matrix3x2 step, ref Color tint)
    {
        var share = (float)((Clock.RealTime - start) / seconds);
        if (share >= 1) return false;
        step = Matrix3x2.CreateScale(1 + (amount * MathF.Sin(share * MathF.PI) * (1 - share) * 1.7f), Owner.Rect?.Area.Center ?? default);
        return true;
    }

    protected override void OnActivate()
    {
        if (onAppear) Play();
    }

    protected override void OnDestroy() => Cue = null;
}
