namespace Tallowen.Engine.Sound;

/// <summary>Plays one sound at a time. It runs on real time, with or without loudspeakers, and stops when its object is switched off.</summary>
public sealed class AudioSource : Component
{
    public AudioClip? clip;
    public float volume = 1;

    /// <summary>What is left of the volume while something louder is heard.</summary>
    public float share = 1;

    /// <summary>1 as made, 2 an octave higher and twice as fast.</summary>
    public float pitch = 1;

    /// <summary>Runs on silently.</summary>
    public bool mute;
    public bool loop;
    public bool playOnStart = true;

    /// <summary>Goes on while <see cref="Audio.Paused"/> holds the others.</summary>
    public bool playsInPause;

    private float time;
    private Rest rest;

    public bool IsPlaying { get; private set; }

    /// <summary>Seconds of the sound that have passed; set it to rewind or to join in later.</summary>
    public float Time
    {
        get => time;
        set
        {
            time = value;
            Voice = Audio.State.NextVoice();
        }
    }

    /// <summary>A number of its own for each start, by which the mixer knows a new start from going on.</summary>
    internal long Voice { get; private set; }

    /// <summary>Begins the sound anew; nothing while the object is off.</summary>
    public void Play()
    {
        if (clip is null || !IsActive) return;
        Time = 0;
        if (IsPlaying) return;
        IsPlaying = true;
        Audio.State.Add(this);
    }

    public void Stop() => IsPlaying = false;

    internal override void Remember() => rest = new(clip, volume, pitch, mute, loop, playsInPause);

    internal override void Restore() => (clip, volume, pitch, mute, loop, playsInPause) = rest;

    /// <summary>One frame further; false once it is over.</summary>
    internal bool Step(float seconds)
    {
        if (!IsPlaying || clip is null) return IsPlaying = false;
        if (Audio.Paused && !playsInPause) return true;
        time += seconds * pitch;
        if (time < clip.Length) return true;
        time %= clip.Length;
        return IsPlaying = loop;
    }

    protected override void OnActivate()
    {
        if (playOnStart) Play();
    }

    protected override void OnDeactivate() => Stop();

    private readonly record struct Rest(AudioClip? Clip, float Volume, float Pitch, bool Mute, bool Loop, bool PlaysInPause);
}
