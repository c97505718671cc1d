namespace Tallowen.Art.Synth;

/// <summary>A wooden room that answers: its panels scatter the sound, then eight echoes feed each other and lose their high tones first.</summary>
public sealed class Room
{
    private static readonly int[] Lengths = [1187, 1373, 1559, 1723, 1931, 2129, 2341, 2593];

    // Without them a dry click would come back as a row of clicks.
    private readonly Panel[] toLeftWall = [new(113), new(241), new(431)];
    private readonly Panel[] toRightWall = [new(127), new(263), new(397)];

    private readonly float[][] lines;
    private readonly float[] keep = new float[Lengths.Length];
    private readonly float[] dull = new float[Lengths.Length];
    private readonly int[] places = new int[Lengths.Length];

    /// <summary>The time is how long it rings until 60 dB are gone.</summary>
    public Room(float seconds)
    {
        lines = new float[Lengths.Length][];
        for (var i = 0; i < lines.Length; i++)
        {
            lines[i] = new float[Lengths[i]];
            keep[i] = MathF.Pow(0.001f, Lengths[i] / (Tape.Rate * seconds));
        }
    }

    /// <summary>Takes the sound in without giving an answer.</summary>
    public void Hear(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        for (var i = 0; i < left.Length; i++)
            Step(left[i], right[i], out _, out _);
    }

    /// <summary>Adds the answer to what was sent in.</summary>
    public void Run(ReadOnlySpan<float> left, ReadOnlySpan<float> right, Span<float> toLeft, Span<float> toRight)
    {
        for (var i = 0; i < left.Length; i++)
        {
            Step(left[i], right[i], out var fromLeft, out var fromRight);
            toLeft[i] += fromLeft;
            toRight[i] += fromRight;
        }
    }

    private void Step(float left, float right, out float toLeft, out float toRight)
    {
        foreach (var panel in toLeftWall) left = panel.Scatter(left);
        foreach (var panel in toRightWall) right = panel.Scatter(right);
        Span<float> heard = stackalloc float[8];
        var sum = 0f;
        for (var i = 0; i < 8; i++)
        {
            var sample = lines[i][places[i]];
            dull[i] += 0.62f * (sample - dull[i]);
            heard[i] = dull[i] * keep[i];
            sum += heard[i];
        }

        sum *= 0.25f;
        for (var i = 0; i < 8; i++)
        {
            lines[i][places[i]] = heard[i] - sum + ((i & 1) == 0 ? left : right) + 1E-18f;
            if (++places[i] == lines[i].Length) places[i] = 0;
        }

        toLeft = heard[0] - heard[2] + heard[4] - heard[6];
        toRight = heard[1] - heard[3] + heard[5] - heard[7];
    }

    /// <summary>Smears a sound over a few milliseconds without colouring it.</summary>
    private sealed class Panel(int length)
    {
        private const float Share = 0.62f;

        private readonly float[] line = new float[length];
        private int place;

        public float Scatter(float sample)
        {
            var late = line[place];
            var kept = sample + (Share * late);
            line[place] = kept;
            if (++place == line.Length) place = 0;
            return late - (Share * kept);
        }
    }
}
