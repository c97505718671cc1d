namespace Tallowen.Core;

/// <summary>Counts seconds towards a duration; its owner advances it, usually once a frame.</summary>
/// <remarks>A value: keep it in a field that isn't read-only, for a copy runs on its own.</remarks>
public struct Timer(float duration, bool ignoreScale = false)
{
    private readonly bool ignoreTimeScale = ignoreScale;

    public float Elapsed { get; private set; }

    public float Duration { get; set; } = duration;

    /// <summary>Negative once the timer has run over.</summary>
    public readonly float RemainTime => Duration - Elapsed;

    /// <summary>From 0 to 1; a timer without duration has ended.</summary>
    public readonly float NormalizedTime => Duration == 0 ? 1 : Maths.Clamp01(Elapsed / Duration);

    public readonly bool IsEnd => Elapsed >= Duration;

    /// <summary>Adds this frame.</summary>
    public void Update() => Elapsed += ignoreTimeScale ? Clock.RealDelta : Clock.Delta;

    public void Update(float deltaTime) => Elapsed += deltaTime;

    public void IncreaseTimer(float time) => Elapsed += time;

    public void Reset() => Elapsed = 0;

    public readonly bool Exceed(float time) => Elapsed >= time;

    public readonly bool NormalizedExceed(float fraction) => NormalizedTime > fraction;
}
