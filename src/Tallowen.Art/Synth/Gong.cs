namespace Tallowen.Art.Synth;

/// <summary>A brass gong: the low tones come at once, the shimmer blooms after the stroke.</summary>
public sealed class Gong : StruckInstrument
{
    public float Ring { get; init; } = 4;

    /// <summary>How far the tone falls while the brass comes to rest, as a share of its pitch.</summary>
    public float Fall { get; init; } = 0.07f;

    protected override float[] Strike(Note note, RandomStream chance)
    {
        const int Low = 8, High = 72;
        const float Highest = 9000;
        var hz = note.Hz;
        var sound = new float[Tape.SamplesIn(Ring)];
        var shimmer = new float[sound.Length];
        Span<Mode> modes = stackalloc Mode[High];
        for (var i = 0; i < Low; i++)
            modes[i] = new Mode(hz * (1 + (0.48f * i) + chance.Between(-0.05f, 0.05f)), 0.42f / (1 + (0.45f * i)), Ring / (1 + (0.18f * i)));
        Mode.Ring(modes[..Low], sound);
        for (var i = 0; i < High; i++)
        {
            var height = (i + chance.Value) / High;
            var tone = 3 * hz * MathF.Pow(Highest / (3 * hz), height);
            modes[i] = new Mode(tone, note.Force * chance.Between(0.05f, 0.13f) * (1 - (0.55f * height)), Ring * 0.55f / (1 + (2.6f * height)));
        }

        Mode.Ring(modes, shimmer);
        var skin = new Filter(900, 0.8f);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Tape.Rate;
            sound[i] += shimmer[i] * (0.22f + (0.78f * (1 - MathF.Exp(-time * 9))));
            if (time < 0.05f) sound[i] += 0.7f * note.Force * MathF.Exp(-time * 120) * skin.Band(chance.Between(-1, 1));
        }

        sound = Sink(sound, Fall * note.Force);
        Damp(sound, Ring / 4);
        return sound;
    }

    /// <summary>Begins higher and sinks to its own pitch, as gongs of the stage do.</summary>
    private static float[] Sink(float[] sound, float fall)
    {
        var sunk = new float[sound.Length];
        var place = 0.0;
        for (var i = 0; i < sunk.Length; i++)
        {
            var index = (int)place;
            if (index + 1 >= sound.Length) break;
            sunk[i] = sound[index] + ((float)(place - index) * (sound[index + 1] - sound[index]));
            place += 1 + (fall * MathF.Exp(-i / (0.3f * Tape.Rate)));
        }

        return sunk;
    }
}
