namespace Tallowen.Art.Synth;

/// <summary>Sounds without an instrument: wind and rustle, whistles, creaks, drops.</summary>
public static class Breeze
{
    private static readonly Wave Whistled = new(n => n switch { 1 => 1, 2 => 0.12f, 3 => 0.06f, _ => 0 }, 3);
    private static readonly Wave Rough = new(n => 1 / MathF.Pow(n, 1.4f));

    /// <summary>Noise around a moving pitch; the sharper, the more it whistles.</summary>
    public static float[] Blow(float seconds, Contour hz, Contour gain, float sharpness = 0.8f, int seed = 1)
    {
        var chance = new RandomStream(seed, 3);
        var sound = new float[Tape.SamplesIn(seconds)];
        var filter = new Filter(hz.At(0), sharpness);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Tape.Rate;
            if ((i & 31) == 0) filter.Tune(hz.At(time));
            sound[i] = gain.At(time) * MathF.Sqrt(sharpness) * 1.6f * filter.Band(chance.Between(-1, 1));
        }

        return sound;
    }

    /// <summary>Even noise for a loop: it overlaps itself at the seam.</summary>
    public static float[] BlowAround(float seconds, Contour hz, float gain, float sharpness = 0.8f, int seed = 1)
    {
        const float Seam = 0.25f;
        var sound = Blow(seconds + Seam, hz, gain, sharpness, seed);
        var length = Tape.SamplesIn(Seam);
        for (var i = 0; i < length; i++)
        {
            var share = MathF.Sqrt((i + 0.5f) / length);
            sound[i] *= share;
            sound[^(i + 1)] *= share;
        }

        return sound;
    }

    /// <summary>A tone that goes where its pitch leads, with a swing of some half tones.</summary>
    public static float[] Whistle(float seconds, Contour hz, Contour gain, float swing = 0, float swingHz = 6, bool rough = false)
    {
        var wave = rough ? Rough : Whistled;
        var sound = new float[Tape.SamplesIn(seconds)];
        var phase = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Tape.Rate;
            var now = hz.At(time);
            if (swing != 0) now *= MathF.Pow(2, swing / 12 * MathF.Sin(MathF.Tau * swingHz * time));
            phase += now / Tape.Rate;
            phase -= MathF.Floor(phase);
            sound[i] = gain.At(time) * wave.At(phase, now);
        }

        return sound;
    }

    /// <summary>Many small grains of one kind, thrown at random over a time: claps, straw, shards, sparks.</summary>
    public static void Scatter(
        Tape tape, float from, float seconds, int count, Func<RandomStream, float[]> grain, Contour gain, float room = 0.15f, int seed = 1)
    {
        const int Kinds = 24;
        var chance = new RandomStream(seed, 9);
        var made = new float[Math.Min(count, Kinds)][];
        for (var i = 0; i < made.Length; i++)
            made[i] = grain(chance);
        for (var i = 0; i < count; i++)
        {
            var at = seconds * (i + chance.Value) / count;
            tape.Add(made[chance.Next(made.Length)], from + at, gain.At(at) * chance.Between(0.4f, 1), chance.Between(-0.8f, 0.8f), room);
        }
    }

    /// <summary>One pair of hands.</summary>
    public static float[] Clap(RandomStream chance) =>
        Blow(0.05f, chance.Between(900, 2100), Contour.Hit(0.045f, 0.9f, 0.001f), 1.3f, chance.Next(10000));

    /// <summary>A bubble or a drop: a short tone that rises as it closes.</summary>
    public static float[] Drop(RandomStream chance)
    {
        var hz = chance.Between(380, 1500);
        return Whistle(0.05f, new((0, hz), (0.05f, hz * chance.Between(1.3f, 2))), Contour.Hit(0.05f, 0.5f));
    }

    /// <summary>Dry wood that gives way under a load: many small jerks of one resonance.</summary>
    public static float[] Creak(float seconds, Contour hz, Contour gain, int seed = 1)
    {
        var chance = new RandomStream(seed, 4);
        var sound = new float[Tape.SamplesIn(seconds)];
        Filter low = new(520, 7), high = new(1330, 9), top = new(2600, 7);
        var phase = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Tape.Rate;
            phase += hz.At(time) / Tape.Rate;
            var jerk = 0f;
            if (phase >= 1)
            {
                phase -= 1 + chance.Between(-0.12f, 0.12f);
                jerk = 14;
            }

            sound[i] = gain.At(time) * (low.Band(jerk) + (0.8f * high.Band(jerk)) + (0.5f * top.Band(jerk)));
        }

        return sound;
    }
}
