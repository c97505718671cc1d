using Tallowen.Core;

namespace Tallowen.Engine.Sound;

/// <summary>A named sound of known length; its samples are made on a worker when it is first heard.</summary>
public sealed class AudioClip(string name, float length, Func<AudioSamples> make)
{
    private static readonly Log Log = new(typeof(AudioClip));

    private Task<AudioSamples?>? making;

    public string Name => name;

    /// <summary>Seconds of one pass.</summary>
    public float Length => length;

    /// <summary>Null until the worker is done, and for ever when the sound can't be made. Any thread may ask.</summary>
    public AudioSamples? Samples => making is { IsCompletedSuccessfully: true } made ? made.Result : null;

    /// <summary>Starts making the samples unless that has begun.</summary>
    public void Prepare()
    {
        if (making is not null) return;
        making = Task.Run(Make);
    }

    private AudioSamples? Make()
    {
        try
        {
            return make();
        }
        catch (Exception exception)
        {
            Log.Error($"Sound {name} stays silent", exception);
            return null;
        }
    }
}
