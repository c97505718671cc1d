using Tallowen.Engine.Art;

namespace Tallowen.Run.Powers;

/// <summary>What is seen around the runner while an effect lasts. Mint and white say that it is his own.</summary>
public static class EffectLooks
{
    public static readonly Painting AirBowPicture = new("Fx_AirBow", 256, 256, static b => b
        .Fill("M18 240 C10 60 70 14 128 14 C186 14 246 60 238 240 C226 110 184 44 128 44 C72 44 30 110 18 240 Z", "#FFFFFF", "#FFFFFF20"));

    public static readonly Painting BubblePicture = new("Fx_Bubble", 256, 256, static b => b
        .Glow(128, 128, 122, "#9FF0FF30", 0.7f).Line("M128 10 A118 118 0 1 1 127.9 10 Z", "#EFFFFFD0", 7).Line("M40 96 A92 92 0 0 1 98 40", "#FFFFFFE0", 14));

    private const string Mint = "#7CFFE0";

    /// <summary>It hangs over his head, and a circle shows how far it reaches.</summary>
    public static SceneObject Magnet() => Look(
        null,
        new SceneObject("Magnet")
        {
            Position = new(0, 2.15f, -0.1f), Angles = new(0, 0, 180), Scale = new(0.7f),
            Components = [new ModelRenderer { model = Pickups.Magnet, castsShadow = false }],
        },
        Ring(6, "#7CFFE08C"));

    /// <summary>All on one object.</summary>
    public static LineRenderer[] Tails()
    {
        const int count = 12;
        LineRenderer[] tails = [.. Enumerable.Range(0, count).Select(static _ => new LineRenderer
        {
            points = { default, default }, inWorld = true, Enabled = false, startWidth = 0,
            endWidth = 0.34f, startColor = Color.Hex("#FFF0A000"), endColor = Color.Hex("#FFF0A0D0"),
        })];
        _ = new SceneObject("Tails") { Components = tails };
        return tails;
    }

    /// <summary>A small copy of the thing goes round him.</summary>
    public static SceneObject Beside(Model thing, float angle) => Look(
        Throw(EffectPictures.Star, "#FFE66E", rate: 5, up: 0.5f),
        new SceneObject("Orbit")
        {
            Position = new(0, 1.35f, 0),
            Angles = new(0, angle, 0),
            Components = [new Rotator { rotateSpeed = new(0, 150, 0) }],
            Children = [new SceneObject("Thing")
            {
                Position = new(0, 0, 1), Scale = new(0.34f), Components = [new ModelRenderer { model = thing, castsShadow = false }],
            }],
        });

    public static SceneObject Overhead(Model thing) => Look(
        Throw(EffectPictures.Note, Mint, rate: 5, up: 1.2f),
        new SceneObject("Thing")
        {
            Position = new(0, 1.95f, -0.1f), Scale = new(0.55f),
            Components = [new ModelRenderer { model = thing, castsShadow = false }, new Rotator { rotateSpeed = new(0, 120, 0) }],
        });

    public static SceneObject Bubble() =>
        Look(Throw(EffectPictures.Star, "#FFFFFF", rate: 9, up: 0.6f), Picture("Bubble", BubblePicture, 2.5f, "#9FF8E8", new(0, 1.2f, 0)));

    /// <summary>Three pot lids circle in a thin bubble.</summary>
    public static SceneObject Lids() => Look(null, new SceneObject("Glow")
    {
        Children =
        [
            new SceneObject("Lids")
            {
                Components = [new ModelRenderer { model = SkillThings.Shield, castsShadow = false }, new Rotator { rotateSpeed = new(0, 300, 0) }],
            },
            Picture("Bubble", BubblePicture, 2.5f, "#9FF8E8", new(0, 1.2f, 0)),
        ],
    });

    public static SceneObject Shards()
    {
        var look = Look(Throw(EffectPictures.Burst, Mint, rate: 0, up: 0));
        look.Position = new(0, 1.1f, 1);
        var flash = look.Get<ParticleEffect>()!;
        (flash.loop, flash.burst, flash.duration, flash.life, flash.size, flash.endSize) = (false, 2, 0.05f, new(0.15f, 0.22f), new(1.6f, 2.2f), 1.4f);
        var stars = Throw(EffectPictures.Spark, "#FFFFFF", rate: 0, up: 0);
        (stars.loop, stars.burst, stars.duration, stars.speed, stars.spread, stars.size) = (false, 14, 0.05f, new(3, 6), 180, new(0.2f, 0.4f));
        look.Hang(new SceneObject("Sparks") { Components = [stars] });
        return look;
    }

    /// <summary>The air that he pushes before him.</summary>
    public static SceneObject AirBow() => Look(
        Throw(EffectPictures.Star, Mint, rate: 14, up: -4),
        Picture("Bow", AirBowPicture, 2.5f, "#7CFFE0E0", new(0, 1, 0.7f)),
        Picture("Inner", AirBowPicture, 2, "#FFFFFFC0", new(0, 0.95f, 0.6f)));

    /// <summary>Rolls over the whole road.</summary>
    public static SceneObject Wave() => new("Wave")
    {
        Children = [Picture("Bow", AirBowPicture, 5.5f, "#7CFFE0E0", new(0, 1.6f, 0)), Picture("Inner", AirBowPicture, 4, "#FFFFFFC0", new(0, 1.3f, -0.2f))],
    };

    /// <summary>Strength glows around his feet and rises from them.</summary>
    public static SceneObject Sparks(string color)
    {
        var sparks = Throw(EffectPictures.Spark, color, rate: 30, up: 5);
        (sparks.size, sparks.life, sparks.reach) = (new(0.3f, 0.55f), new(0.5f, 0.8f), new(0.9f, 0.2f, 0.5f));
        sparks.startColor = sparks.startColor with { A = 2 };
        return Look(sparks, Ring(2.6f, color));
    }

    public static SceneObject Hearts()
    {
        var hearts = Throw(EffectPictures.Heart, "#FF6F91", rate: 0, up: 1.2f);
        (hearts.loop, hearts.burst, hearts.life) = (false, 8, new(0.7f, 1));
        return Look(hearts);
    }

    /// <summary>Two pots of fire run beside him.</summary>
    public static SceneObject Flames() => Look(
        Throw(EffectPictures.Spark, "#FFC24E", rate: 30, up: 2),
        new SceneObject("Left")
        {
            Position = new(-1.1f, 0, 0.5f), Scale = new(0.55f),
            Components = [new ModelRenderer { model = SkillThings.Fire, castsShadow = false }, new Rotator { rotateSpeed = new(0, 420, 0) }],
        },
        new SceneObject("Right")
        {
            Position = new(1.1f, 0, 0.5f), Scale = new(0.55f),
            Components = [new ModelRenderer { model = SkillThings.Fire, castsShadow = false }, new Rotator { rotateSpeed = new(0, -420, 0) }],
        });

    /// <summary>A wave that clears the road.</summary>
    public static SceneObject Shock()
    {
        var wave = Throw(EffectPictures.Ring, Mint, rate: 0, up: 0);
        (wave.loop, wave.burst, wave.life, wave.size, wave.endSize, wave.speed) = (false, 3, new(0.35f, 0.6f), new(2, 3), 3.5f, Vector2.Zero);
        return Look(wave);
    }

    /// <summary>All of it sleeps until the effect plays it.</summary>
    private static SceneObject Look(ParticleEffect? particles, params SceneObject[] parts) => new("Look")
    {
        Active = false, Components = [particles ?? new ParticleEffect()], Children = parts,
    };

    private static SceneObject Ring(float wide, string color) => new("Ring")
    {
        Angles = new(90, 0, 0),
        Components = [new SpriteRenderer { sprite = Sprite.Named(EffectPictures.Ring.Name), size = new(wide), tint = Color.Hex(color) }, new LaneHeight()],
    };

    private static SceneObject Picture(string name, Painting picture, float size, string color, Vector3 at) => new(name)
    {
        Position = at, Components = [new SpriteRenderer { sprite = Sprite.Named(picture.Name), size = new(size), tint = Color.Hex(color), facesCamera = true }],
    };

    private static ParticleEffect Throw(Painting picture, string color, float rate, float up) => new()
    {
        loop = true, rate = rate, inWorld = false, life = new(0.4f, 0.7f), speed = new(0.2f, 0.5f),
        reach = new(0.6f, 0.8f, 0.5f), size = new(0.14f, 0.3f), endSize = 0.3f, pull = new(0, up, 0),
        sprite = Sprite.Named(picture.Name), startColor = Color.Hex(color), endColor = Color.Hex(color) with { A = 0 }, most = 24,
    };
}
