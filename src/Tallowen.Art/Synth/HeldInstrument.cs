namespace Tallowen.Art.Synth;

/// <summary>An instrument with one long breath or bow stroke, whose notes flow into each other.</summary>
public abstract class HeldInstrument : Instrument
{
    // A longer silence begins a new phrase.
    private const float Pause = 0.5f;

    /// <summary>Seconds from one pitch to the next.</summary>
    public float Glide { get; init; } = 0.02f;

    /// <summary>Seconds until a new tone is full.</summary>
    public float Attack { get; init; } = 0.03f;

    public float Release { get; init; } = 0.06f;

    /// <summary>Half tones up and down.</summary>
    public float Vibrato { get; init; } = 0.15f;

    public float VibratoHz { get; init; } = 5.2f;

    public override void Play(IReadOnlyList<Note> notes, Tape tape)
    {
        for (var first = 0; first < notes.Count;)
        {
            var last = first;
            while (last + 1 < notes.Count && notes[last + 1].At - notes[last].End < Pause) last++;
            Phrase(notes, first, last, tape);
            first = last + 1;
        }
    }

    /// <summary>Turns pitch and pressure of each sample into sound.</summary>
    protected abstract void Sing(ReadOnlySpan<float> hz, ReadOnlySpan<float> force, Span<float> sound, RandomStream chance);

    private void Phrase(IReadOnlyList<Note> notes, int first, int last, Tape tape)
    {
        var start = notes[first].At;
        var length = Tape.SamplesIn(notes[last].End - start + (6 * Release));
        var hz = new float[length];
        var force = new float[length];
        var sound = new float[length];
        Contour(notes, first, last, hz, force);
        Sing(hz, force, sound, new RandomStream(first + 1, 7));
        tape.Add(sound, start, Gain, Pan, Room);
    }

    private void Contour(IReadOnlyList<Note> notes, int first, int last, float[] hz, float[] force)
    {
        const float Step = 1f / Tape.Rate;
        var start = notes[first].At;
        var index = first;
        var pitch = notes[first].Pitch - 0.6f;
        var pressure = 0f;
        var turn = 0f;
        float glide = Share(Glide), attack = Share(Attack), release = Share(Release);
        for (var i = 0; i < hz.Length; i++)
        {
            var time = start + (i * Step);
            while (index < last && time >= notes[index + 1].At) index++;
            var note = notes[index];
            var age = time - note.At;
            var target = note.Pitch + (note.Grace && age < 0.055f ? 2 : 0);
            pitch += glide * (target - pitch);

            var joined = index < last && notes[index + 1].At - note.End < 0.012f;
            var wanted = note.Force * (0.86f + (0.2f * MathF.Exp(-age * 9)));
            if (time > note.End - (joined ? 0.018f : 0)) wanted *= joined ? 0.35f : 0;
            pressure += (wanted > pressure ? attack : release) * (wanted - pressure);

            // Breath or bow swing with the pitch, and never quite evenly.
            turn += VibratoHz * (1 + (0.09f * MathF.Sin(time * 2.3f))) * Step;
            var swing = Maths.Clamp01((age - 0.16f) * 4) * MathF.Sin(MathF.Tau * turn);
            hz[i] = Note.HzOf(pitch + (Vibrato * swing));
            force[i] = pressure * (1 + (0.09f * swing));
        }
    }

    /// <summary>The part of the way to go each sample to be nearly there after the seconds.</summary>
    private static float Share(float seconds) => 1 - MathF.Exp(-3 / (seconds * Tape.Rate));
}
