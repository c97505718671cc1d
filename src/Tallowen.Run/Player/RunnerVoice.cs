using Tallowen.Art.Synth.Effects;
using Tallowen.Engine.Sound;

namespace Tallowen.Run.Player;

/// <summary>Lets the runner's own moves be heard.</summary>
public sealed class RunnerVoice : Component
{
    private static readonly (float Length, Func<AudioSamples> Make, float Volume)[] Sounds =
    [
        (0.09f, MoveSounds.Foot, 0.1f), (0.22f, MoveSounds.Step, 0.28f), (0.3f, MoveSounds.Jump, 0.34f),
        (0.42f, MoveSounds.Flip, 0.34f), (0.62f, MoveSounds.Slide, 0.3f),
        (0.22f, MoveSounds.Land, 0.4f),
    ];

    // Asked for again so soon, a slide is still the same one.
    private const float SlideSeconds = 0.4f;

    private readonly AudioSource[] sources = new AudioSource[Sounds.Length];

    public enum Move
    {
        Foot,
        Step,
        Jump,
        Flip,
        Slide,
        Land,
    }

    /// <summary>No two are quite alike.</summary>
    public void Play(Move move)
    {
        var sounds = GameAudioManager.GetInstance();
        if (sounds is { isMute: true }) return;
        var source = sources[(int)move];
        if (move == Move.Slide && source is { IsPlaying: true, Time: < SlideSeconds }) return;
        source.share = sounds?.EffectsLevel ?? 1;
        source.pitch = Rng.Looks.Between(0.92f, 1.08f);
        source.Play();
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < sources.Length; i++)
        {
            var clip = RunningGame.Get<Clips>().All[i];
            sources[i] = Owner.Add(new AudioSource { clip = clip, volume = Sounds[i].Volume, playOnStart = false });
            Audio.Mixer.Prepare(clip);
        }
    }

    /// <summary>Made once for all runs.</summary>
    private sealed class Clips
    {
        public AudioClip[] All { get; } = [.. Sounds.Select(static (sound, move) => new AudioClip($"Runner{(Move)move}", sound.Length, sound.Make))];
    }
}
