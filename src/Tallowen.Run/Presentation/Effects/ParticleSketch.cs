using Tallowen.Engine.Art;

namespace Tallowen.Run.Presentation.Effects;

/// <summary>A handful of one picture, thrown at once: the short way to write down an effect.</summary>
public sealed record ParticleSketch(Painting Picture, int Count, float Life, string StartColor)
{
    public Vector2 Size { get; init; } = new(0.2f, 0.3f);

    public Vector2 Speed { get; init; }

    public float Spread { get; init; } = 180;

    public Vector3 Reach { get; init; }

    public Vector3 Pull { get; init; }

    public float Drag { get; init; }

    public float Spin { get; init; }

    public float EndSize { get; init; } = 1;

    public bool Adds { get; init; }

    /// <summary>By default the first colour, grown clear.</summary>
    public string? EndColor { get; init; }

    public ParticleEffect Build()
    {
        var color = Color.Hex(StartColor);
        return new ParticleEffect
        {
            sprite = Sprite.Named(Picture.Name), burst = Count, most = Count, duration = 0.05f, life = new Vector2(Life * 0.7f, Life),
            size = Size, speed = Speed, spread = Spread, reach = Reach, pull = Pull, drag = Drag, spin = Spin, endSize = EndSize, adds = Adds,

            // Twice full: what covers stays solid for half its life before it fades.
            startColor = color with { A = Adds ? color.A : color.A * 2 }, endColor = EndColor is null ? color with { A = 0 } : Color.Hex(EndColor),
        };
    }
}
