namespace Tallowen.Art.Synth;

/// <summary>A skin over wood; the tone drops a little after each stroke.</summary>
public sealed class Drum : StruckInstrument
{
    private static readonly float[] Ratios = [1.59f, 2.14f, 2.3f, 2.65f, 2.92f, 3.5f, 4.1f];

    /// <summary>Seconds the skin swings.</summary>
    public float Ring { get; init; } = 0.5f;

    /// <summary>From a soft mallet (0) to a bare stick (1).</summary>
    public float Stick { get; init; } = 0.5f;

    protected override float[] Strike(Note note, RandomStream chance)
    {
        var hz = note.Hz;
        var sound = new float[Tape.SamplesIn(Ring * 1.1f)];
        Span<Mode> modes = stackalloc Mode[Ratios.Length];
        for (var i = 0; i < modes.Length; i++)
            modes[i] = new Mode(hz * Ratios[i] * chance.Between(0.99f, 1.01f), 0.34f * (0.4f + note.Force) / (1 + (0.5f * i)), Ring / (1.8f + i));
        Mode.Ring(modes, sound);

        Filter skin = new(300 + (hz * 3), 0.8f), tip = new(2200 + (1800 * Stick), 1);
        var phase = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Tape.Rate;
            phase += hz * (1 + (0.55f * note.Force * MathF.Exp(-time * 38))) / Tape.Rate;
            sound[i] += 0.6f * MathF.Sin(MathF.Tau * phase) * MathF.Exp(-6.9f * time / Ring);
            if (time > 0.12f) continue;
            var noise = chance.Between(-1, 1);
            sound[i] += note.Force * ((1.1f * MathF.Exp(-time * 60) * skin.Band(noise)) + ((0.25f + Stick) * MathF.Exp(-time * 260) * tip.Band(noise)));
        }

        Damp(sound, 0.05f);
        return sound;
    }
}
