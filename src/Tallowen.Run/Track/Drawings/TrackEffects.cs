namespace Tallowen.Run.Track.Drawings;

/// <summary>The effects that drawings can put along the road, by name.</summary>
public static class TrackEffects
{
    /// <summary>From hot springs and kettles.</summary>
    public static readonly Template Steam = Make(nameof(Steam), static () => new()
    {
        sprite = Sprite.Named(EffectPictures.Puff.Name), rate = 7, life = new(1.2f, 2),
        speed = new(1, 1.8f), spread = 14, size = new(0.5f, 0.9f), endSize = 2.4f, spin = 30,
        startColor = Color.White with { A = 0.6f }, most = 16,
    });

    public static readonly Template Fireflies = Make(nameof(Fireflies), static () => new()
    {
        sprite = Sprite.Named(EffectPictures.Glow.Name), rate = 6, life = new(1.5f, 2.6f), speed = new(0.2f, 0.7f),
        spread = 180, reach = new(1.6f, 0.8f, 1.6f), size = new(0.12f, 0.24f), adds = true,
        startColor = Color.Hex("#FFF08A"), endColor = Color.Hex("#C8FF8A00"), most = 18,
    });

    /// <summary>From lanterns and torches.</summary>
    public static readonly Template Sparks = Make(nameof(Sparks), static () => new()
    {
        sprite = Sprite.Named(EffectPictures.Spark.Name), rate = 9, life = new(0.6f, 1.1f),
        speed = new(0.8f, 2), spread = 30, size = new(0.08f, 0.18f), adds = true,
        startColor = Color.Hex("#FFD45E"), endColor = Color.Hex("#FF6A2E00"), most = 14,
    });

    /// <summary>On the lid of a bomb, where it can be seen from afar.</summary>
    public static ParticleEffect Fuse() => new()
    {
        sprite = Sprite.Named(EffectPictures.Spark.Name), loop = true, rate = 16, life = new(0.2f, 0.45f),
        speed = new(0.8f, 2.2f), spread = 80, size = new(0.12f, 0.26f), adds = true,
        startColor = Color.Hex("#FFF08A"), endColor = Color.Hex("#FF6A2E00"), most = 8,
    };

    /// <summary>Around what is worth a change of lane.</summary>
    public static readonly Template Shine = Make(nameof(Shine), static () => new()
    {
        sprite = Sprite.Named(EffectPictures.Star.Name), rate = 8, life = new(0.5f, 0.9f), speed = new(0.1f, 0.4f),
        spread = 180, reach = new(0.7f, 0.7f, 0.3f), size = new(0.16f, 0.34f), adds = true,
        inWorld = false, startColor = Color.Hex("#FFF6C8"), endColor = Color.Hex("#FFD45E00"), most = 9,
    });

    /// <summary>Lanterns that rise into the evening.</summary>
    public static readonly Template SkyLanterns = new($"Track/{nameof(SkyLanterns)}", static () => new SceneObject(nameof(SkyLanterns))
    {
        Children = [Lantern(new(0, -0.6f, 0), 0.85f), Lantern(new(0.9f, -1.5f, 1.6f), 1), Lantern(new(-0.5f, -2.6f, 3.4f), 0.9f)],
    });

    public static readonly Template[] All = [Steam, Fireflies, Sparks, Shine, SkyLanterns];

    /// <summary>Ready when a run begins: an endless one comes through all places.</summary>
    public static readonly PreloadConfig[] Preloads = [new(SkyLanterns, 3), new(Fireflies, 3), new(Steam, 3)];

    /// <summary>What there is beside the road where a drawing doesn't say.</summary>
    public static Template UsualOf(string style) => style switch
    {
        nameof(ChunkStyle.IceWorld) => SkyLanterns,
        nameof(ChunkStyle.Forest) => Fireflies,
        _ => Steam,
    };

    public static Template? Named(string name) => Array.Find(All, effect => effect.Name == name);

    private static SceneObject Lantern(Vector3 place, float rises) => new("Lantern")
    {
        Position = place,
        Components = [new ModelRenderer { model = Roadworks.SkyLantern, castsShadow = false }, new MovingPlatform { velocity = new(0.12f, rises, 0) }],
    };

    private static Template Make(string name, Func<ParticleEffect> build) => new($"Track/{name}", () =>
    {
        var effect = build();
        effect.loop = true;
        return new SceneObject(name) { Components = [effect] };
    });
}
