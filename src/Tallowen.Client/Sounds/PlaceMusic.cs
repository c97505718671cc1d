using Tallowen.Engine.Sound;

namespace Tallowen.Client.Sounds;

/// <summary>Adds to the level music beside it the layer of the place the hero runs through, and fades when he comes to another.</summary>
public sealed class PlaceMusic : Component
{
    public const string Town = "Level_BGM_Town";
    public const string Woods = "Level_BGM_Woods";
    public const string Valley = "Level_BGM_Valley";

    /// <summary>Track style whose layer is heard; empty for none.</summary>
    public string style = "";

    /// <summary>Seconds from one place to the next.</summary>
    public float fadeTime = 3;

    // A layer stays behind the tune: its share of the music's volume.
    private readonly (string Style, AudioSource Source, float Share)[] layers =
        [("IceWorld", Layer(Town), 0.65f), ("Forest", Layer(Woods), 0.9f), ("Canyon", Layer(Valley), 0.5f)];
    private readonly float[] shares = new float[3];
    private AudioSource? music;

    public static PlaceMusic? Instance => Scene.Find<PlaceMusic>();

    protected override void OnCreate()
    {
        music = Owner.Get<AudioSource>();
        foreach (var (place, source, _) in layers)
        {
            Owner.Add(source);
            if (place == style) Audio.Mixer.Prepare(source.clip!);
        }

        // A boss may be waiting down the road.
        Audio.Mixer.Prepare(SoundBank.Instance[AudioName.BOSS_BGM].Clip);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (music is null) return;
        for (var i = 0; i < layers.Length; i++)
        {
            var (place, source, share) = layers[i];
            shares[i] = Maths.MoveTowards(shares[i], place == style ? 1 : 0, time.RealDelta / fadeTime);
            source.volume = music.volume * shares[i] * share;
            source.mute = music.mute;
            source.share = music.share;
            var isHeard = music.IsPlaying && shares[i] > 0;
            if (isHeard == source.IsPlaying) continue;
            if (!isHeard)
            {
                source.Stop();
                continue;
            }

            source.Play();
            source.Time = music.Time;
        }
    }

    private static AudioSource Layer(string name) => SoundBank.Instance[name].MakeSource();
}
