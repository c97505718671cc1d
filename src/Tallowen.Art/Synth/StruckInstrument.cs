namespace Tallowen.Art.Synth;

/// <summary>An instrument whose notes sound each by itself: strings that are plucked, wood, drums, gongs.</summary>
public abstract class StruckInstrument : Instrument
{
    // No two strokes are alike: three ways to play the same note, taken in turn.
    private const int Takes = 3;

    private readonly Dictionary<(float Pitch, int Force, int Length, int Take), float[]> made = [];
    private int played;

    public override void Play(IReadOnlyList<Note> notes, Tape tape)
    {
        foreach (var note in notes)
        {
            var key = (note.Pitch, (int)MathF.Ceiling(note.Force * 4), (int)MathF.Round(note.Seconds * 20), played++ % Takes);
            if (!made.TryGetValue(key, out var sound))
            {
                var chance = new RandomStream((int)(note.Pitch * 16) + key.Item2, key.Item4 + 1);
                made[key] = sound = Strike(note with { Force = key.Item2 / 4f }, chance);
            }

            tape.Add(sound, note.At, Gain * (0.25f + (0.75f * note.Force)), Pan, Room);
        }
    }

    /// <summary>The sound of one note from its first sample to silence.</summary>
    protected abstract float[] Strike(Note note, RandomStream chance);

    /// <summary>Ends a sound softly at its last sample.</summary>
    protected static void Damp(Span<float> sound, float seconds)
    {
        var length = Math.Min(sound.Length, Tape.SamplesIn(seconds));
        for (var i = 0; i < length; i++)
        {
            var gain = i / (float)length;
            sound[^(i + 1)] *= gain * gain;
        }
    }
}
