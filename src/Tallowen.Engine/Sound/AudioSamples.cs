namespace Tallowen.Engine.Sound;

/// <summary>A sound ready to be heard: 16-bit samples at 44.1 kHz, the channels alternating.</summary>
public sealed class AudioSamples(short[] data, int channels)
{
    public const int Rate = 44100;

    public short[] Data => data;

    public int Channels => channels;

    /// <summary>Samples of one channel.</summary>
    public int Frames => data.Length / channels;

    public float Seconds => Frames / (float)Rate;
}
