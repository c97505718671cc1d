using System.Runtime.InteropServices;

namespace Tallowen.Engine.Sound;

/// <summary>The sources that play now, and what of them is shown to the mixer each frame.</summary>
internal sealed class AudioState
{
    private readonly List<AudioSource> playing = new(64);
    private readonly AudioVoice[] voices = new AudioVoice[AudioMixer.MaxVoices];
    private long starts;

    public bool IsPaused { get; set; }

    public AudioMixer Mixer { get; } = new();

    public long NextVoice() => ++starts;

    public void Add(AudioSource source)
    {
        if (!playing.Contains(source)) playing.Add(source);
    }

    /// <summary>Shows each source as it is, then lets it run on: a new one is heard from its first sample.</summary>
    public void Step(in FrameTime time)
    {
        var count = 0;
        var kept = 0;
        foreach (var source in CollectionsMarshal.AsSpan(playing))
        {
            if (source is not { IsPlaying: true, clip: { } clip }) continue;
            if (count < voices.Length)
                voices[count++] = new(
                    source.Voice, clip, source.mute ? 0 : source.volume * source.share,
                    source.pitch, source.loop, IsPaused && !source.playsInPause, source.Time);
            if (source.Step(time.RealDelta)) playing[kept++] = source;
        }

        playing.RemoveRange(kept, playing.Count - kept);
        Mixer.Show(voices.AsSpan(0, count));
    }
}
