using Tallowen.Engine;
using Tallowen.Engine.Art;
using Tallowen.Engine.Drawing;

namespace Tallowen.Run.Presentation.Effects;

/// <summary>What hangs before the camera: speed lines, and the weather of the places.</summary>
public static class ScreenEffects
{
    public static readonly Template SpeedLines = new(CameraEffectManager.SpeedLine, () => Before(1.2f, new ParticleEffect
    {
        sprite = Picture(EffectPictures.SpeedLines), loop = true, rate = 20, most = 4, life = new(0.1f, 0.16f), size = new(2.3f, 2.7f), speed = default, spin = 1,
        startColor = Color.White with { A = 0.9f }, endColor = Color.Clear, endSize = 1.12f, inWorld = false, useRealTime = true,
    }));

    public static readonly Template Snowfall = new("Snowfall", () => Falling(new ParticleEffect
    {
        sprite = Picture(EffectPictures.Dot), rate = 180, life = new(2, 3), size = new(0.1f, 0.24f), speed = new(0.7f, 1.4f), startColor = Color.White, endColor = Color.White with { A = 0.4f },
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

    public static readonly Template[] All = [SpeedLines, Snowfall, FallingLeaves, DriftingSand];

    /// <summary>What falls or flies in a place.</summary>
    public static string WeatherOf(string style) => style switch
    {
        "IceWorld" => Snowfall.Path,
        "Forest" => FallingLeaves.Path,
        "Canyon" => DriftingSand.Path,
        _ => "",
    };

    private static Sprite? Picture(Painting painting) => Sprite.Named(painting.Name);

    private static SceneObject Before(float distance, ParticleEffect effect) => new() { Active = false, Position = new(0, 0, distance), Components = [effect] };

    /// <summary>Begins ahead and above, for the runner is faster than any flake.</summary>
    private static SceneObject Falling(ParticleEffect effect)
    {
        (effect.loop, effect.most, effect.spread, effect.reach, effect.clearance) = (true, 400, 35, new Vector3(8, 3.5f, 10), 2.5f);
        var shown = Before(13, effect);
        shown.Angles = new Vector3(180, 0, 0);
        return shown;
    }
}
