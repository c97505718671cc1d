namespace Tallowen.Engine.Art;

/// <summary>
/// Sums up what several clips want of each bone or object, as differences from rest. Mixed from the uppermost layer down:
/// after <see cref="EndLayer"/> a clip only gets the share of each bone that the layers above have left.
/// </summary>
internal sealed class CurveMix(int count)
{
    private readonly float[] gone = new float[count], taken = new float[count];
    private readonly int[] mixedBy = new int[count];
    private int mixes;

    public Vector3[] Turns { get; } = new Vector3[count];

    public Vector3[] Shifts { get; } = new Vector3[count];

    public float[] Stretches { get; } = new float[count];

    public float[] Sizes { get; } = new float[count];

    public float[] Fades { get; } = new float[count];

    public void Clear()
    {
        Array.Clear(Turns);
        Array.Clear(Shifts);
        Array.Clear(Stretches);
        Array.Clear(Sizes);
        Array.Clear(Fades);
        Array.Clear(taken);
        Array.Clear(gone);
    }

    /// <param name="clip">What to mix in.</param>
    /// <param name="targets">For each track of the clip the number of its bone or object, or -1.</param>
    /// <param name="seconds">The time in the clip.</param>
    /// <param name="weight">Weights of a layer should sum to one.</param>
    /// <param name="mask">If there is one, only its bones take part.</param>
    public void Mix(Clip clip, ReadOnlySpan<int> targets, float seconds, float weight, ReadOnlySpan<bool> mask = default)
    {
        var time = clip.Loops ? seconds / clip.Seconds % 1 : Maths.Clamp01(seconds / clip.Seconds);
        var tracks = clip.Tracks;
        mixes++;
        for (var i = 0; i < tracks.Length; i++)
        {
            var b = targets[i];
            if (b < 0 || gone[b] >= 1 || (mask.Length > 0 && !mask[b])) continue;
            if (mixedBy[b] != mixes) taken[b] += weight;
            mixedBy[b] = mixes;
            var value = tracks[i].At(time);

            // A whole turn is none: whoever fades out of a somersault doesn't spin back.
            if (tracks[i].Channel <= Channel.Z && MathF.Abs(value) > 180) value = Maths.DeltaAngle(0, value);
            Add(b, tracks[i].Channel, value * weight * (1 - gone[b]));
        }
    }

    public void EndLayer()
    {
        for (var b = 0; b < count; b++)
        {
            gone[b] += (1 - gone[b]) * MathF.Min(1, taken[b]);
            taken[b] = 0;
        }
    }

    private void Add(int bone, Channel channel, float value)
    {
        switch (channel)
        {
            case Channel.Stretch: Stretches[bone] += value; break;
            case Channel.Size: Sizes[bone] += value; break;
            case Channel.Fade: Fades[bone] += value; break;
            case >= Channel.ShiftX: Shifts[bone][channel - Channel.ShiftX] += value; break;
            default: Turns[bone][(int)channel] += value; break;
        }
    }
}
