/*
 * Builds the samples of one gong stroke by adding three layers: a few low modes, a cloud of high
 * modes that swells in, and a short burst of filtered noise. Each random spread is drawn from the
 * stream passed in, so the order of the draws is part of the sound.
 */
using Tallowen.Core;

namespace Tallowen.Game.Presentation.Synth;

/// <summary>A brass gong: the low tones come at once, the shimmer blooms after the stroke.</summary>
public sealed class Gong : StruckInstrument
{
    public float Ring { get; init; } = 4;

    protected override float[] Strike(Note note, RandomStream chance)
    {
        const int Low = 8, High = 56;
        var hz = note.Hz;
        var sound = new float[Tape.SamplesIn(Ring)];
        var shimmer = new float[sound.Length];
        // Shared by both layers: the low modes must be rung before the second loop overwrites
        // them.
        Span<Mode> modes = stackalloc Mode[High];
        for (var i = 0; i < Low; i++)
            modes[i] = new Mode(hz * (1 + (0.48f * i) + chance.Between(-0.05f, 0.05f)), 0.42f / (1 + (0.45f * i)), Ring / (1 + (0.18f * i)));
        Mode.Ring(modes[..Low], sound);
        for (var i = 0; i < High; i++)
        {
            var tone = hz * (3 + (24 * i / (float)High) + chance.Between(-0.2f, 0.2f));
            modes[i] = new Mode(tone, note.Force * chance.Between(0.05f, 0.13f), Ring * 0.55f / (1 + (1.8f * i / High)));
        }

        Mode.Ring(modes, shimmer);
        var skin = new Filter(900, 0.8f);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Tape.Rate;
            // Gain climbs from 0.22 towards 1; at 0.1 s it is about 0.68.
            sound[i] += shimmer[i] * (0.22f + (0.78f * (1 - MathF.Exp(-time * 9))));
            if (time < 0.05f) sound[i] += 0.7f * note.Force * MathF.Exp(-time * 120) * skin.Band(chance.Between(-1, 1));
        }

        Damp(sound, Ring / 4);
        return sound;
    }
}
