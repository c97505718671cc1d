namespace Tallowen.Engine.Sound;

/// <summary>A named sound of known length; its samples are made on a worker when it is first heard.</summary>
public sealed class AudioClip(string name, float length, Func<AudioSamples> make) : INamedAsset
{
    private static readonly Log Log = new(typeof(AudioClip));

    private readonly Lock making = new();
    private volatile AudioSamples? samples;
    private bool isMade;

    public string Name => name;

    /// <summary>Seconds of one pass.</summary>
    public float Length => length;

    /// <summary>Null until the worker is done, and for ever when the sound can't be made.</summary>
    public AudioSamples? Samples => samples;

    public override string ToString() => name;

    /// <summary>Makes the samples unless that was done or tried before. Any thread may call it.</summary>
    public void Make()
    {
        lock (making)
        {
            if (isMade) return;
            isMade = true;
            try
            {
                samples = make();
            }
            catch (Exception exception)
            {
                Log.Error($"Sound {name} stays silent", exception);
            }
        }
    }
}
