namespace Tallowen.Run.Totals;

/// <summary>How long a timed effect lasts, and how strong it is.</summary>
public sealed record EffectFigures
{
    /// <summary>Seconds; 0 has no end.</summary>
    public float Duration { get; init; }

    public ScoreModifyEffect.OprationType Operation { get; init; }

    public float Value { get; init; }

    /// <summary>Seconds in which a giant grows.</summary>
    public float Fade { get; init; } = 1;

    public float DecreaseScale { get; init; }

    public float DelayBrokenTime { get; init; }

    public float InvicinbleTime { get; init; }
}
