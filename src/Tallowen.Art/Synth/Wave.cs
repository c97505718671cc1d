/*
 * Draws one swing of a tone into nine tables, one per octave from 40 Hz up, with fewer overtones
 * as the pitch rises. The constructor fills and scales them; At picks a table by pitch and blends
 * two neighbouring values.
 */
namespace Tallowen.Art.Synth;

/// <summary>One swing of a held tone, kept without the overtones that would be too high to hear.</summary>
public sealed class Wave
{
    private const int Size = 2048;
    private const float Lowest = 40;

    private readonly float[][] octaves;

    /// <summary>The gain of each overtone, the first being the tone itself.</summary>
    public Wave(Func<int, float> gain, int overtones = 200)
    {
        octaves = new float[9][];
        for (var octave = 0; octave < octaves.Length; octave++)
        {
            var highest = Lowest * MathF.Pow(2, octave + 1);
            // Counts for the octave's upper edge: table 3 ends at 640 Hz, so it holds 17000 / 640
            // = 26 overtones.
            octaves[octave] = Draw(gain, Math.Clamp((int)(17000 / highest), 1, overtones));
        }

        // One divisor for all tables keeps their balance, so a gliding tone doesn't jump in
        // loudness between octaves.
        var loudest = 0f;
        foreach (var value in octaves[2])
            loudest = MathF.Max(loudest, MathF.Abs(value));
        foreach (var octave in octaves)
        {
            foreach (ref var value in octave.AsSpan())
                value /= loudest;
        }
    }

    /// <summary>The swing at a phase from 0 to 1.</summary>
    public float At(float phase, float hz)
    {
        var table = octaves[Math.Clamp(BitOperations.Log2((uint)(hz / Lowest) | 1), 0, octaves.Length - 1)];
        // The phase must stay below 1; the table's extra last value serves index + 1 at 2047.
        var place = phase * Size;
        var index = (int)place;
        var from = table[index];
        return from + ((place - index) * (table[index + 1] - from));
    }

    private static float[] Draw(Func<int, float> gain, int overtones)
    {
        var table = new float[Size + 1];
        for (var n = 1; n <= overtones; n++)
        {
            var size = gain(n);
            if (size == 0) continue;
            var (stepSine, stepCosine) = Math.SinCos(Math.Tau * n / Size);
            double sine = 0, cosine = 1;
            for (var i = 0; i <= Size; i++)
            {
                table[i] += size * (float)sine;
                (sine, cosine) = ((sine * stepCosine) + (cosine * stepSine), (cosine * stepCosine) - (sine * stepSine));
            }
        }

        return table;
    }
}
