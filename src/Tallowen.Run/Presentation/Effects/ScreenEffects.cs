using Tallowen.Engine.Art;

namespace Tallowen.Run.Presentation.Effects;

/// <summary>What hangs before the camera: speed lines, and the weather of the places.</summary>
public static class ScreenEffects
{
    public static readonly Template SpeedLines = new(CameraEffectManager.SpeedLine, () => Before(1.2f, new ParticleEffect
    {
        sprite = Picture(EffectPictures.SpeedLines), loop = true, rate = 20, most = 4, life = new(0.1f, 0.16f), size = new(2.3f, 2.7f), speed = default,
        spin = 1,
        startColor = Color.White with { A = 0.9f }, endColor = Color.Clear, endSize = 1.12f, inWorld = false, useRealTime = true,
    }));

    public static readonly Template Snowfall = new("Snowfall", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Dot), rate = 180, life = new(2, 3), size = new(0.1f, 0.24f), speed = new(0.7f, 1.4f), startColor = Color.White,
        endColor = Color.White with { A = 0.4f },
    }));

    /// <summary>A few flakes, for where much else is drawn or a shower has just ended.</summary>
    public static readonly Template Flurry = new("Flurry", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Dot), rate = 40, life = new(2, 3), size = new(0.12f, 0.28f), speed = new(0.6f, 1.2f),
        startColor = Color.White, endColor = Color.White with { A = 0.4f },
    }));

    public static readonly Template FallingLeaves = new("FallingLeaves", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Leaf), rate = 26, life = new(2.4f, 3.4f), size = new(0.13f, 0.24f), speed = new(0.6f, 1.3f), spin = 160,
        startColor = Color.Hex("#C9D86A"), endColor = Color.Hex("#E8A04A"),
    }));

    public static readonly Template DriftingSand = new("DriftingSand", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Glow), rate = 60, life = new(1.6f, 2.6f), size = new(0.08f, 0.7f), speed = new(0.2f, 0.6f), pull = new(2.2f, 0.1f, 0),
        startColor = Color.Hex("#FFF0D0A0"), endColor = Color.Hex("#FFD09800"),
    }));

    public static readonly Template Blizzard = new("Blizzard", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Dot), rate = 190, life = new(1.4f, 2), size = new(0.1f, 0.26f), speed = new(1.6f, 2.6f), pull = new(5, 0, 0),
        startColor = Color.White, endColor = Color.White with { A = 0.4f },
    }));

    public static readonly Template Rain = new("Rain", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Rain), rate = 190, life = new(0.5f, 0.7f), size = new(0.5f, 0.9f), speed = new(10, 13),
        startColor = Color.Hex("#E4F4FFD0"), endColor = Color.Hex("#C8E4FF90"),
    }, 3));

    public static readonly Template Petals = new("Petals", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Leaf), rate = 34, life = new(2.4f, 3.4f), size = new(0.1f, 0.2f), speed = new(0.5f, 1.1f), spin = 160,
        startColor = Color.Hex("#FFC8DC"), endColor = Color.Hex("#FFF0F4"),
    }));

    public static readonly Template AutumnLeaves = new("AutumnLeaves", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Leaf), rate = 44, life = new(2, 3), size = new(0.16f, 0.32f), speed = new(0.8f, 1.6f), pull = new(1.6f, 0, 0),
        spin = 200, startColor = Color.Hex("#FFB04A"), endColor = Color.Hex("#C8502E"),
    }));

    public static readonly Template Fireflies = new("Fireflies", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Glow), rate = 30, life = new(2, 3.4f), size = new(0.12f, 0.3f), speed = new(0.1f, 0.5f), pull = new(0.3f, 0.3f, 0),
        adds = true, startColor = Color.Hex("#F4FF9A"), endColor = Color.Hex("#A8FF6000"),
    }, 180));

    public static readonly Template Sparks = new("Sparks", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Glow), rate = 40, life = new(1.4f, 2.6f), size = new(0.08f, 0.2f), speed = new(0.3f, 1), pull = new(0.6f, 1.4f, 0),
        adds = true, startColor = Color.Hex("#FFD08A"), endColor = Color.Hex("#FF5A2E00"),
    }, 180));

    public static readonly Template Confetti = new("Confetti", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Paper), rate = 44, life = new(2, 3), size = new(0.1f, 0.2f), speed = new(0.8f, 1.6f), spin = 260,
        startColor = Color.Hex("#FFE27A"), endColor = Color.Hex("#FF6A9A"),
    }));

    public static readonly Template Sandstorm = new("Sandstorm", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Glow), rate = 90, life = new(1, 1.8f), size = new(0.1f, 0.9f), speed = new(0.4f, 1), pull = new(9, 0.2f, 0),
        startColor = Color.Hex("#FFF0D0B0"), endColor = Color.Hex("#FFD09800"),
    }));

    public static readonly Template[] All =
        [SpeedLines, Snowfall, Flurry, FallingLeaves, DriftingSand, Blizzard, Rain, Petals, AutumnLeaves, Fireflies, Sparks, Confetti, Sandstorm];

    public static string WeatherOf(RoadFace face, string style) => face.Weather.Length > 0 ? face.Weather : WeatherOf(style);

    /// <summary>What falls or flies in a place.</summary>
    public static string WeatherOf(string style) => style switch
    {
        "IceWorld" => Snowfall.Path,
        "Forest" => FallingLeaves.Path,
        "Canyon" => DriftingSand.Path,
        _ => "",
    };

    private static Sprite? Picture(Painting painting) => Sprite.Named(painting.Name);

    private static SceneObject Before(float distance, ParticleEffect effect) => new() { Active = false, Position = new(0, 0, distance),
        Components = [effect] };

    /// <summary>Begins ahead and above, for the runner is faster than any flake.</summary>
    private static SceneObject Falling(ParticleEffect effect, float spread = 35)
    {
        (effect.loop, effect.most, effect.spread, effect.reach, effect.clearance) = (true, 400, spread, new Vector3(8, 3.5f, 10), 2.5f);
        var shown = Before(13, effect);
        shown.Angles = new Vector3(180, 0, 0);
        return shown;
    }
}
