using System.Globalization;

namespace Tallowen.Art.Synth.Music;

/// <summary>
/// Reads written music in 4/4: melodies as figures from 1 (D) to 7, chords by name, beats as dots and crosses.
/// A bar has eight steps; the players are as exact as good players are.
/// </summary>
public sealed class Score(float bpm, float swing = 0)
{
    private const int Steps = 8;
    private const int Tonic = 62;

    private static readonly int[] Scale = [0, 2, 4, 5, 7, 9, 11];
    private static readonly int[] FiveTones = [0, 2, 4, 7, 9];

    private readonly RandomStream hand = new(5, (int)bpm);

    public float Bar => 240 / bpm;

    /// <summary>
    /// One sign a step: a figure, <c>-</c> to hold, <c>.</c> to rest. <c>'</c> lifts by an octave, <c>,</c> lowers, <c>^</c> before
    /// it adds a grace tone, <c>!</c> after it stresses; figures written together share the step.
    /// </summary>
    public List<Note> Melody(int bar, string text, int octave = 0, float force = 0.75f, float hold = 0.96f)
    {
        var notes = new List<Note>();
        foreach (var line in text.Split('|'))
        {
            var signs = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (signs.Length != Steps) throw new FormatException($"Bar {bar} has {signs.Length} steps: {line}");
            for (var step = 0; step < Steps; step++)
                Read(signs[step], bar, step, notes);
            bar++;
        }

        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            var stress = note.Force + (0.05f * MathF.Sin(i * 1.7f));
            notes[i] = note with
            {
                At = Human(note.At),
                Seconds = note.Seconds * hold,
                Pitch = note.Pitch + (12 * octave),
                Force = Maths.Clamp01(force * stress),
            };
        }

        return notes;
    }

    /// <summary>Broken chords: each sign of the pattern is the number of a chord tone from below, a dot rests.</summary>
    public List<Note> Broken(int bar, string chords, string pattern, int lowest = 50, float force = 0.5f, float seconds = 0.5f)
    {
        var notes = new List<Note>();
        Span<int> tones = stackalloc int[10];
        foreach (var (at, length, chord) in Harmony(bar, chords))
        {
            Spread(chord, lowest, tones);
            for (var step = 0; step < length; step++)
            {
                var sign = pattern[((at % Steps) + step) % pattern.Length];
                if (sign == '.') continue;
                var stress = step % 4 == 0 ? 1 : 0.82f;
                notes.Add(new Note(Human(TimeOf(at + step)), seconds, tones[sign - '0'], force * stress * hand.Between(0.9f, 1)));
            }
        }

        return notes;
    }

    /// <summary>Whole chords, close together, on each cross of the pattern; o is softer and - holds.</summary>
    public List<Note> Chords(int bar, string chords, string pattern, int lowest = 57, float force = 0.5f, float hold = 0.95f)
    {
        var notes = new List<Note>();
        Span<int> tones = stackalloc int[3];
        foreach (var (at, length, chord) in Harmony(bar, chords))
        {
            Spread(chord, lowest, tones);
            for (var step = 0; step < length; step++)
            {
                var sign = pattern[((at % Steps) + step) % pattern.Length];
                if (sign is '.' or '-') continue;
                var end = step + 1;
                while (end < length && pattern[((at % Steps) + end) % pattern.Length] == '-') end++;
                var start = Human(TimeOf(at + step));
                foreach (var tone in tones)
                    notes.Add(new Note(start, (TimeOf(at + end) - TimeOf(at + step)) * hold, tone, sign == 'o' ? force * 0.7f : force));
            }
        }

        return notes;
    }

    /// <summary>A bass that stays on its chords: 1 is the root, 5 the fifth, 8 the octave, a dot rests.</summary>
    public List<Note> Roots(int bar, string chords, string pattern, int lowest = 35, float force = 0.6f, float seconds = 0.4f)
    {
        var notes = new List<Note>();
        foreach (var (at, length, chord) in Harmony(bar, chords))
        {
            for (var step = 0; step < length; step++)
            {
                var sign = pattern[((at % Steps) + step) % pattern.Length];
                if (sign == '.') continue;
                var pitch = Root(chord, lowest) + (sign switch { '5' => 7, '8' => 12, _ => 0 });
                notes.Add(new Note(Human(TimeOf(at + step)), seconds, pitch, force * hand.Between(0.9f, 1)));
            }
        }

        return notes;
    }

    /// <summary>A bass that walks a tone a beat and steps into each next chord.</summary>
    public List<Note> Walk(int bar, string chords, int lowest = 38, float force = 0.7f)
    {
        var notes = new List<Note>();
        var harmony = Harmony(bar, chords);
        Span<int> tones = stackalloc int[4];
        for (var i = 0; i < harmony.Count; i++)
        {
            var (at, length, chord) = harmony[i];
            Spread(chord, lowest, tones);
            var root = Root(chord, lowest);
            var next = Root(harmony[(i + 1) % harmony.Count].Chord, lowest);
            for (var beat = 0; beat < length / 2; beat++)
            {
                var last = beat == (length / 2) - 1;
                var pitch = beat == 0 ? root
                    : last && next != root ? next + (next > root ? -2 : 2)
                    : root + (beat == 2 ? 7 : beat == 1 ? (IsMinor(chord) ? 3 : 4) : 9);
                notes.Add(new Note(Human(TimeOf(at + (beat * 2))), 100 / bpm * 0.5f, InKey(pitch), force * (beat % 2 == 0 ? 1 : 0.85f)));
            }
        }

        return notes;
    }

    /// <summary>Beats of one thing: X loud, x normal, o soft; the pattern is repeated for so many bars.</summary>
    public List<Note> Beats(int bar, int bars, string pattern, float pitch, float force = 0.8f, int perBar = Steps)
    {
        pattern = pattern.Replace(" ", "", StringComparison.Ordinal);
        var notes = new List<Note>();
        for (var i = 0; i < bars * perBar; i++)
        {
            var sign = pattern[i % pattern.Length];
            if (sign == '.') continue;
            var loud = sign switch { 'X' => 1, 'x' => 0.7f, _ => 0.42f };
            notes.Add(new Note(Human(TimeOf((bar * Steps) + (i * Steps / (float)perBar))), 0.1f, pitch, force * loud * hand.Between(0.92f, 1)));
        }

        return notes;
    }

    /// <summary>The same line some tones higher or lower in the scale of five.</summary>
    public static List<Note> Shift(List<Note> notes, int tones, float force = 1)
    {
        var moved = new List<Note>(notes.Count);
        foreach (var note in notes)
        {
            var above = (int)note.Pitch - Tonic;
            var octave = (int)MathF.Floor(above / 12f);
            var place = Array.IndexOf(FiveTones, above - (octave * 12));
            if (place < 0) continue;
            var to = (octave * 5) + place + tones;
            var toOctave = (int)MathF.Floor(to / 5f);
            moved.Add(note with { Pitch = Tonic + (toOctave * 12) + FiveTones[to - (toOctave * 5)], Force = note.Force * force });
        }

        return moved;
    }

    /// <summary>The second of a step; with swing the short steps come late.</summary>
    public float TimeOf(float step)
    {
        var whole = MathF.Floor(step / 2);
        var rest = (step / 2) - whole;
        var late = 0.5f + swing;
        return (whole + (rest < 0.5f ? rest * 2 * late : late + ((rest - 0.5f) * 2 * (1 - late)))) * 60 / bpm;
    }

    private static int InKey(int pitch) => Array.IndexOf(Scale, (((pitch - Tonic) % 12) + 12) % 12) < 0 ? pitch - 1 : pitch;

    private static bool IsMinor(string chord) => chord.EndsWith('m');

    private static int Root(string chord, int lowest)
    {
        var root = chord[0] switch { 'C' => 0, 'D' => 2, 'E' => 4, 'F' => 5, 'G' => 7, 'A' => 9, _ => 11 };
        if (chord.Length > 1 && chord[1] == '#') root++;
        while (root < lowest) root += 12;
        return root;
    }

    /// <summary>The tones of a chord from the lowest allowed pitch up.</summary>
    private static void Spread(string chord, int lowest, Span<int> tones)
    {
        var root = Root(chord, 0);
        var third = root + (IsMinor(chord) ? 3 : 4);
        var found = 0;
        for (var pitch = lowest; found < tones.Length; pitch++)
        {
            var above = pitch % 12;
            if (above == root % 12 || above == third % 12 || above == (root + 7) % 12) tones[found++] = pitch;
        }
    }

    /// <summary>Bars are parted by |, two chords of one bar by a comma: each with its first step and length.</summary>
    private static List<(int At, int Length, string Chord)> Harmony(int bar, string chords)
    {
        var found = new List<(int, int, string)>();
        foreach (var inBar in chords.Split('|'))
        {
            var parts = inBar.Split(',');
            for (var i = 0; i < parts.Length; i++)
                found.Add(((bar * Steps) + (i * Steps / parts.Length), Steps / parts.Length, parts[i].Trim()));
            bar++;
        }

        return found;
    }

    private void Read(string sign, int bar, int step, List<Note> notes)
    {
        var at = (bar * Steps) + step;
        if (sign == ".") return;
        if (sign == "-")
        {
            if (notes.Count > 0) notes[^1] = notes[^1] with { Seconds = TimeOf(at + 1) - notes[^1].At };
            return;
        }

        var count = sign.Count(char.IsAsciiDigit);
        var index = 0;
        var grace = false;
        foreach (var letter in sign)
        {
            if (char.IsAsciiDigit(letter))
            {
                float from = TimeOf(at + (index / (float)count)), to = TimeOf(at + ((index + 1) / (float)count));
                var figure = CharUnicodeInfo.GetDecimalDigitValue(letter);
                notes.Add(new Note(from, to - from, Tonic + Scale[figure - 1], step % 4 == 0 ? 1 : 0.9f) { Grace = grace });
                grace = false;
                index++;
            }
            else if (letter == '^')
            {
                grace = true;
            }
            else
            {
                var note = notes[^1];
                notes[^1] = letter switch
                {
                    '\'' => note with { Pitch = note.Pitch + 12 },
                    ',' => note with { Pitch = note.Pitch - 12 },
                    '!' => note with { Force = 1.25f },
                    _ => throw new FormatException($"Bar {bar}: {sign}"),
                };
            }
        }
    }

    private float Human(float time) => MathF.Max(0, time + hand.Between(-0.005f, 0.005f));
}
