namespace Tallowen.Art.Synth;

/// <summary>A throat and a mouth: says vowels, breathes, sighs.</summary>
public static class Voice
{
    private static readonly Wave Throat = new(n => 1 / MathF.Pow(n, 1.15f));

    /// <summary>
    /// Goes through the vowels (a e i o u, h for a loose mouth) evenly in the time. Breath from 0, a clear voice, to 1, a whisper;
    /// size 1 is a man, 1.2 a small person.
    /// </summary>
    public static float[] Say(string vowels, float seconds, Contour hz, Contour gain, float breath = 0.15f, float size = 1, int seed = 1)
    {
        var chance = new RandomStream(seed, 6);
        var sound = new float[Tape.SamplesIn(seconds)];
        Filter first = new(500, 6), second = new(1500, 9), third = new(2600, 10);
        var phase = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Tape.Rate;
            var now = hz.At(time);
            if ((i & 31) == 0)
            {
                var place = MathF.Min(time / seconds * vowels.Length, vowels.Length - 0.001f) - 0.5f;
                var from = Math.Max(0, (int)MathF.Floor(place));
                var to = Math.Min(vowels.Length - 1, from + 1);
                var mouth = Vector3.Lerp(Mouth(vowels[from]), Mouth(vowels[to]), Maths.Clamp01(place - from)) * size;
                first.Tune(mouth.X);
                second.Tune(mouth.Y);
                third.Tune(mouth.Z);
            }

            phase += now / Tape.Rate;
            phase -= MathF.Floor(phase);
            var source = ((1 - breath) * Throat.At(phase, now)) + (breath * 0.8f * chance.Between(-1, 1));
            sound[i] = gain.At(time) * (first.Band(source) + (0.7f * second.Band(source)) + (0.4f * third.Band(source)) + (0.04f * source));
        }

        return sound;
    }

    private static Vector3 Mouth(char vowel) => vowel switch
    {
        'a' => new(780, 1200, 2600),
        'e' => new(480, 1900, 2550),
        'i' => new(300, 2250, 3000),
        'o' => new(460, 820, 2500),
        'u' => new(320, 700, 2300),
        _ => new(560, 1450, 2450),
    };
}
