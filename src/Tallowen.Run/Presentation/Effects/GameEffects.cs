using Tallowen.Engine.Art;
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Presentation.Effects;

/// <summary>The effects of a run, each a template for <see cref="ParticlePool"/>; they end and return by themselves.</summary>
public static class GameEffects
{
    /// <summary>Each step on the ground.</summary>
    public static readonly Template StepDust = Make(
        "StepDust", 0.45f, Puffs(3, 0.35f, "#FFF4E4B0") with { Size = new(0.12f, 0.2f), Speed = new(0.3f, 0.9f), Spread = 70 });

    public static readonly Template LandDust = Make(
        "LandDust", 0.6f, Puffs(12, 0.5f, "#FFF4E4D0") with { Size = new(0.2f, 0.36f), Speed = new(1.4f, 2.6f), Spread = 88, Drag = 4 });

    public static readonly Template JumpPuff = Make(
        "JumpPuff", 0.45f, Puffs(6, 0.35f, "#FFFFFFC0") with { Size = new(0.16f, 0.28f), Speed = new(0.8f, 1.6f), Spread = 80 });

    public static readonly Template CoinSparkle = Make("CoinSparkle", 0.5f,
        Throw(EffectPictures.Star, 6, 0.4f, "#FFE66E") with { Size = new(0.21f, 0.39f), Speed = new(1, 2.2f), Adds = true, EndSize = 0.1f },
        Throw(EffectPictures.Glow, 1, 0.22f, "#FFD45E90") with { Size = new(1.35f, 1.35f), Adds = true, EndSize = 1.4f });

    public static readonly Template PickUp = Make("PickUp", 0.7f,
        Throw(EffectPictures.Star, 12, 0.55f, "#FFF6D8") with { Size = new(0.24f, 0.48f), Speed = new(1.6f, 3), Adds = true, Drag = 3, EndSize = 0.2f },
        Throw(EffectPictures.Ring, 1, 0.32f, "#FFFFFFA0") with { Size = new(1.05f, 1.05f), Adds = true, EndSize = 3 });

    /// <summary>A blow that lands.</summary>
    public static readonly Template Hit = Make("Hit", 0.4f,
        Throw(EffectPictures.Burst, 1, 0.13f, "#FFF3B8") with { Size = new(1.5f, 1.8f), Spin = 1, EndSize = 1.35f },
        Throw(EffectPictures.Spark, 8, 0.3f, "#FFC23D") with { Size = new(0.18f, 0.36f), Speed = new(3, 6), Drag = 5, EndSize = 0.1f });

    /// <summary>A shot of the runner's own has found its mark.</summary>
    public static readonly Template ShotHit = Make("ShotHit", 0.35f,
        Throw(EffectPictures.Burst, 1, 0.14f, "#7CFFE0") with { Size = new(1.1f, 1.25f), Spin = 1, EndSize = 1.3f },
        Throw(EffectPictures.Burst, 1, 0.12f, "#FFFFFF") with { Size = new(0.75f, 0.85f), Spin = 1, EndSize = 1.2f },
        Throw(EffectPictures.Spark, 7, 0.3f, "#7CFFE0") with { Size = new(0.14f, 0.3f), Speed = new(3, 6), Drag = 5, EndSize = 0.1f });

    public static readonly Template HeavyHit = Make("HeavyHit", 0.6f,
        Throw(EffectPictures.Burst, 2, 0.17f, "#FFE08A") with { Size = new(2.7f, 3.45f), Spin = 1, EndSize = 1.3f },
        Throw(EffectPictures.Ring, 1, 0.3f, "#FFFFFFB0") with { Size = new(1.5f, 1.5f), EndSize = 4, Adds = true },
        Throw(EffectPictures.Spark, 16, 0.45f, "#FF9C24") with { Size = new(0.24f, 0.51f), Speed = new(4, 9), Drag = 4, EndSize = 0.1f });

    /// <summary>Whoever is beaten dissolves into ink and pages.</summary>
    public static readonly Template InkSplash = Make("InkSplash", 1.1f,
        Throw(EffectPictures.Ink, 7, 0.6f, "#3B2A66") with { Size = new(0.6f, 1.27f), Speed = new(1.2f, 3.4f), Spin = 60, Pull = new(0, -4, 0), Drag = 2 },
        Throw(EffectPictures.Paper, 6, 1, "#FFF8E8") with { Size = new(0.3f, 0.51f), Speed = new(2, 4), Spin = 300, Pull = new(0, -2.5f, 0), Drag = 2 });

    public static readonly Template CrateBreak = Make("CrateBreak", 0.9f,
        Throw(EffectPictures.Splinter, 14, 0.75f, "#E0A060") with
        {
            Size = new(0.3f, 0.75f), Speed = new(3, 7), Spread = 100, Spin = 500, Pull = new(0, -14, 0),
        },
        Puffs(6, 0.5f, "#F3DDB8C0") with { Size = new(0.6f, 1.05f), Speed = new(0.8f, 2) });

    public static readonly Template Explosion = Make("Explosion", 1,
        Throw(EffectPictures.Burst, 2, 0.2f, "#FFF0A0") with { Size = new(3.9f, 5.1f), Spin = 1, EndSize = 1.4f },
        Puffs(9, 0.5f, "#FFD98A") with { Size = new(0.6f, 1.2f), Speed = new(2, 5), Drag = 4, EndColor = "#FFF4E400" },
        Throw(EffectPictures.Spark, 22, 0.8f, "#FFD45E") with
        {
            Size = new(0.18f, 0.45f), Speed = new(5, 12), Drag = 2, Pull = new(0, -8, 0), Adds = true, EndSize = 0.2f,
        });

    public static readonly Template FlourPuff = Make(
        "FlourPuff", 0.9f, Puffs(14, 0.7f, "#FFFDF6F0") with { Size = new(0.6f, 1.35f), Speed = new(1, 3), Drag = 3 });

    /// <summary>Where the fresh page of a summoned extra will stand.</summary>
    public static readonly Template SummonPoint = Make("SummonPoint", 1.2f,
        Throw(EffectPictures.Ring, 3, 0.9f, "#A868FF") with { Size = new(2.4f, 2.7f), EndSize = 0.3f, Adds = true },
        Throw(EffectPictures.Paper, 10, 1, "#E8DCFF") with
        {
            Size = new(0.24f, 0.45f), Speed = new(0.8f, 2), Spread = 30, Spin = 300, Reach = new(0.7f, 0, 0.7f),
        });

    public static readonly Template WaterSplash = Make("WaterSplash", 0.8f,
        Throw(EffectPictures.Drop, 18, 0.6f, "#8FDCFF") with { Size = new(0.18f, 0.45f), Speed = new(2.5f, 5), Spread = 55, Pull = new(0, -11, 0) },
        Throw(EffectPictures.Ring, 1, 0.45f, "#DFF6FFC0") with { Size = new(1.05f, 1.05f), EndSize = 3 });

    public static readonly Template Heal = Make("Heal", 1, Throw(EffectPictures.Heart, 7, 0.9f, "#FF6F91") with
    {
        Size = new(0.18f, 0.32f), Speed = new(0.8f, 1.5f), Spread = 30, Reach = new(0.4f, 0.2f, 0.4f), EndSize = 0.6f,
    });

    public static readonly Template Upgrade = Make("Upgrade", 1.2f,
        Throw(EffectPictures.Star, 24, 1, "#FFEC6E") with
        {
            Size = new(0.14f, 0.3f), Speed = new(1.5f, 3), Spread = 25, Reach = new(0.6f, 0.1f, 0.6f), Adds = true, EndSize = 0.2f,
        },
        Throw(EffectPictures.Ring, 2, 0.6f, "#FFF6C8") with { Size = new(0.8f, 1), EndSize = 3, Adds = true });

    /// <summary>Paper flowers from the gallery.</summary>
    public static readonly Template Confetti = Make("Confetti", 2.6f,
        Throw(EffectPictures.Paper, 20, 2.4f, "#FF8FB4") with
        {
            Size = new(0.12f, 0.24f), Speed = new(3, 6), Spread = 40, Spin = 400, Pull = new(0, -3, 0), Drag = 1.5f,
        },
        Throw(EffectPictures.Paper, 20, 2.4f, "#FFD45E") with
        {
            Size = new(0.12f, 0.24f), Speed = new(3, 6), Spread = 40, Spin = 400, Pull = new(0, -3, 0), Drag = 1.5f,
        },
        Throw(EffectPictures.Paper, 20, 2.4f, "#7FC4D9") with
        {
            Size = new(0.12f, 0.24f), Speed = new(3, 6), Spread = 40, Spin = 400, Pull = new(0, -3, 0), Drag = 1.5f,
        });

    public static readonly Template LoudNotes = Make("LoudNotes", 1, Throw(EffectPictures.Note, 8, 0.9f, "#C8323C") with
    {
        Size = new(0.25f, 0.45f), Speed = new(1.5f, 3), Spread = 50, Spin = 40,
    });

    /// <summary>A hit of the hero's own skill.</summary>
    public static readonly Template SkillSplash = Make("SkillSplash", 0.5f,
        Throw(EffectPictures.Burst, 1, 0.16f, "#7CFFE0") with { Size = new(1.1f, 1.4f), Spin = 1, EndSize = 1.4f },
        Throw(EffectPictures.Spark, 8, 0.4f, "#FFFFFF") with
        {
            Size = new(0.12f, 0.26f), Speed = new(2, 5), Spread = 70, Pull = new(0, -8, 0), EndSize = 0.2f,
        });

    /// <summary>The song was too loud.</summary>
    public static readonly Template SeesStars = Make("SeesStars", 0.8f, Throw(EffectPictures.Star, 4, 0.75f, "#FFE66E") with
    {
        Size = new(0.34f, 0.46f), Speed = new(0.3f, 0.8f), Spread = 90, Spin = 120, Reach = new(0.45f, 0.05f, 0.1f),
    });

    /// <summary>Somebody stands in it, behind a low wall and before a high one.</summary>
    public static readonly Template IceBlock = new("Fx/IceBlock", static () => new SceneObject("IceBlock")
    {
        Components = [Throw(EffectPictures.Spark, 6, 0.7f, "#BFF0FF").Build(), new ParticleDestroyer { duration = 0.75f }],
        Children = [Wall(0.7f, 0.62f, 0), Wall(-0.7f, 0.3f, 180)],
    });

    /// <summary>A rival of the runner has taken something from the road, and has had enough of it.</summary>
    public static readonly Template RivalTakes = Make(
        "RivalTakes", 0.5f, Throw(EffectPictures.Star, 7, 0.45f, "#A868FF") with { Size = new(0.2f, 0.4f), Speed = new(1, 2.4f), EndSize = 0.1f });
    public static readonly Template RivalLeaves = Make(
        "RivalLeaves", 0.9f,
        Throw(EffectPictures.Puff, 16, 0.7f, "#E4CCFF") with { Size = new(0.7f, 1.3f), Speed = new(0.6f, 2.6f), EndSize = 1.5f },
        Throw(EffectPictures.Star, 8, 0.6f, "#A868FF") with { Size = new(0.25f, 0.45f), Speed = new(2, 4), EndSize = 0.1f });

    /// <summary>How many copies of each a run has ready.</summary>
    public static readonly (Template Effect, int Copies)[] All =
    [
        (StepDust, 8), (LandDust, 2), (JumpPuff, 2), (CoinSparkle, 12), (PickUp, 4), (Hit, 8),
        (HeavyHit, 3), (InkSplash, 6), (CrateBreak, 4), (Explosion, 3),
        (FlourPuff, 4), (SummonPoint, 4), (WaterSplash, 4), (Heal, 2), (Upgrade, 1), (Confetti, 2), (LoudNotes, 2),
        (SkillSplash, 8), (ShotHit, 6), (SeesStars, 4), (IceBlock, 6), (RivalTakes, 4), (RivalLeaves, 1),
    ];

    /// <summary>The pool of a scene with all effects in it.</summary>
    public static SceneObject BuildPool()
    {
        var pool = new ObjectPool
        {
            templateConfigList = [.. All.Select(one => new ObjectPool.TemplateConfig { template = one.Effect, preloadNumber = one.Copies })],
        };
        return new SceneObject("ParticlePool") { Components = [pool, new ParticlePool { fxPool = pool }] };
    }

    private static SceneObject Wall(float z, float size, float turn) => new("Wall")
    {
        Position = new(0, 0, z), Angles = new(0, turn, 0), Scale = new(size), Components = [new ModelRenderer { model = SkillThings.Ice, castsShadow = false }],
    };

    public static ParticleSketch Throw(Painting picture, int count, float life, string color) => new(picture, count, life, color);

    private static ParticleSketch Puffs(int count, float life, string color) => new(EffectPictures.Puff, count, life, color) { Spin = 50, EndSize = 1.5f };

    public static Template Make(string name, float seconds, params ParticleSketch[] parts) => new("Fx/" + name, () => new SceneObject(name)
    {
        Components = [parts[0].Build(), new ParticleDestroyer { duration = seconds }],
        Children = [.. parts.Skip(1).Select(part => new SceneObject($"{part.Picture.Name}{part.StartColor}") { Components = [part.Build()] })],
    });
}
