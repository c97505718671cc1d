using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth;

/// <summary>One way in which a thing that was struck swings: its pitch, loudness and the seconds until it is 60 dB quieter.</summary>
public readonly record struct Mode(float Hz, float Gain, float Seconds)
{
    /// <summary>Lets all modes ring together from the first sample on and adds them to what is there.</summary>
    public static void Ring(ReadOnlySpan<Mode> modes, Span<float> into)
    {
        var lanes = Vector<float>.Count;
        var groups = (modes.Length + lanes - 1) / lanes;
        Span<float> sine = stackalloc float[groups * lanes], cosine = stackalloc float[groups * lanes];
        Span<float> turnSine = stackalloc float[groups * lanes], turnCosine = stackalloc float[groups * lanes];
        sine.Clear();
        cosine.Clear();
        turnSine.Clear();
        turnCosine.Clear();
        for (var i = 0; i < modes.Length; i++)
        {
            var mode = modes[i];
            if (mode.Hz > AudioSamples.Rate * 0.42f) continue;
            var (sin, cos) = Math.SinCos(Math.Tau * mode.Hz / AudioSamples.Rate);
            var keep = Math.Pow(0.001, 1 / (Math.Max(0.002, mode.Seconds) * AudioSamples.Rate));
            cosine[i] = mode.Gain;
            turnSine[i] = (float)(sin * keep);
            turnCosine[i] = (float)(cos * keep);
        }

        for (var group = 0; group < groups; group++)
        {
            var start = group * lanes;
            Vector<float> x = new(cosine[start..]), y = new(sine[start..]), c = new(turnCosine[start..]), s = new(turnSine[start..]);
            for (var i = 0; i < into.Length; i++)
            {
                into[i] += Vector.Sum(y);
                var next = (x * c) - (y * s);
                y = (x * s) + (y * c);
                x = next;
            }
        }
    }
}
