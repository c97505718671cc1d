using Tallowen.Engine.Sound;

namespace Tallowen.Client.Sounds;

/// <content>Fades of music: all count real time, one step a frame.</content>
public sealed partial class GameAudioManager
{
    /// <summary>From one source to another; the second keeps the volume of the last step.</summary>
    public IEnumerator<Wait> XFade(float duration, AudioSource source, AudioSource destination, Action? completed = null)
    {
        if (!destination.IsPlaying) destination.Play();
        float from = source.volume, to = destination.volume;
        for (var fade = new Fade(duration); fade.Goes(out var share);)
        {
            source.volume = MathF.Max(0, from * (1 - share));
            destination.volume = MathF.Max(0, to + (share * (maxSfxVolume - to)));
            yield return Wait.Frame;
        }

        source.volume = 0;
        End(source);
        completed?.Invoke();
    }

    /// <summary>Down to silence; the source is then ready to be played again.</summary>
    public IEnumerator<Wait> XOut(float duration, AudioSource source, Action? completed = null)
    {
        var from = source.volume;
        for (var fade = new Fade(duration); fade.Goes(out var share);)
        {
            source.volume = Maths.Clamp01(from * (1 - share));
            yield return Wait.Frame;
        }

        source.volume = maxSfxVolume;
        End(source);
        completed?.Invoke();
    }

    public IEnumerator<Wait> XIn(float duration, AudioSource source, Action? completed = null)
    {
        source.volume = 0;
        if (!source.IsPlaying) source.Play();
        for (var fade = new Fade(duration); fade.Goes(out var share);)
        {
            source.volume = Maths.Clamp01(share * maxSfxVolume);
            yield return Wait.Frame;
        }

        source.volume = maxSfxVolume;
        completed?.Invoke();
    }

    /// <summary>Comes, stays for some seconds of game time, and goes.</summary>
    public IEnumerator<Wait> XInOut(float fadeIn, float fadeOut, float wait, AudioSource source)
    {
        for (var steps = XIn(fadeIn, source); steps.MoveNext();) yield return steps.Current;
        yield return Wait.Seconds(wait);
        for (var steps = XOut(fadeOut, source); steps.MoveNext();) yield return steps.Current;
        source.volume = 0;
    }

    /// <summary>Steps back for some seconds of game time, so that something else can be heard.</summary>
    public IEnumerator<Wait> XFadeOutIn(float fadeIn, float fadeOut, float wait, float lowest, AudioSource source)
    {
        var from = source.volume;
        for (var fade = new Fade(fadeOut); fade.Goes(out var share);)
        {
            source.volume = Math.Clamp(from * (1 - share), lowest, 1);
            yield return Wait.Frame;
        }

        source.volume = lowest;
        yield return Wait.Seconds(wait);
        if (!source.IsPlaying) source.Play();
        for (var fade = new Fade(fadeIn); fade.Goes(out var share);)
        {
            source.volume = Maths.Clamp01(lowest + (share * (maxSfxVolume - lowest)));
            yield return Wait.Frame;
        }

        if (!source.IsDestroyed) source.volume = maxSfxVolume;
    }

    private static void End(AudioSource source)
    {
        source.Stop();
        source.Time = 0;
    }

    /// <summary>A window of real time and how much of it has passed.</summary>
    private struct Fade(float duration)
    {
        private readonly double end = Clock.RealTime + duration;
        private readonly double start = Clock.RealTime;

        public readonly bool Goes(out float share)
        {
            share = duration > 0 ? (float)((Clock.RealTime - start) / duration) : 1;
            return Clock.RealTime < end;
        }
    }
}
