using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth;

/// <summary>Where a sound or a piece of music is put together: two channels and a room around them.</summary>
public sealed class Tape
{
    public const int Rate = AudioSamples.Rate;

    // -6 dB
    private const float Peak = 0.5f;

    private readonly float[] left;
    private readonly float[] right;
    private readonly float[] roomLeft;
    private readonly float[] roomRight;
    private readonly bool loop;

    /// <summary>A loop has no end: what rings past it is heard at its beginning.</summary>
    public Tape(float seconds, bool loop = false)
    {
        this.loop = loop;
        var length = SamplesIn(seconds);
        left = new float[length];
        right = new float[length];
        roomLeft = new float[length];
        roomRight = new float[length];
    }

    public float Seconds => left.Length / (float)Rate;

    public static int SamplesIn(float seconds) => (int)MathF.Round(seconds * Rate);

    /// <summary>Puts a sound at a time, from the left (-1) or right (1), with a share of it sent into the room.</summary>
    public void Add(ReadOnlySpan<float> sound, float at, float gain = 1, float pan = 0, float room = 0.15f)
    {
        var (sin, cos) = MathF.SinCos((pan + 1) * MathF.PI / 4);
        float toLeft = gain * cos * 1.414f, toRight = gain * sin * 1.414f;
        var place = SamplesIn(MathF.Max(0, at));
        while (sound.Length > 0)
        {
            if (place >= left.Length)
            {
                if (!loop) return;
                place %= left.Length;
            }

            var part = sound[..Math.Min(sound.Length, left.Length - place)];
            Add(part, left.AsSpan(place), toLeft);
            Add(part, right.AsSpan(place), toRight);
            Add(part, roomLeft.AsSpan(place), toLeft * room);
            Add(part, roomRight.AsSpan(place), toRight * room);
            sound = sound[part.Length..];
            place += part.Length;
        }
    }

    /// <summary>The finished sound: with its room, without rumble, its loudest point at -6 dB, soft at the very end.</summary>
    /// <param name="roomSeconds">How long the room rings.</param>
    /// <param name="press">Evens out music, 0 to 1.</param>
    /// <param name="drive">Above 1 a blow is pushed into the tape until it is full.</param>
    public AudioSamples Finish(float roomSeconds = 0.8f, float press = 0, float drive = 0)
    {
        var room = new Room(roomSeconds);

        // Before a loop begins for the first time, the room has already heard its end.
        if (loop) room.Hear(roomLeft.AsSpan(Math.Max(0, left.Length - (3 * Rate))), roomRight.AsSpan(Math.Max(0, left.Length - (3 * Rate))));
        room.Run(roomLeft, roomRight, left, right);
        Clean(left, press);
        Clean(right, press);
        if (press > 0) Press(press);
        if (drive > 0) Saturate(drive);
        if (!loop) Fade();
        return Samples();
    }

    private static void Add(ReadOnlySpan<float> from, Span<float> to, float gain)
    {
        for (var i = 0; i < from.Length; i++)
            to[i] += from[i] * gain;
    }

    /// <summary>Takes the rumble away; music also gets a little air above its voices.</summary>
    private void Clean(float[] channel, float air)
    {
        Filter rumble = new(28), high = new(3200), top = new(7500);
        if (loop)
        {
            foreach (var sample in channel.AsSpan(Math.Max(0, channel.Length - Rate)))
                rumble.High(sample);
        }

        foreach (ref var sample in channel.AsSpan())
        {
            sample = rumble.High(sample);
            if (air > 0) sample += (0.9f * high.High(sample)) + (1.3f * top.High(sample));
        }
    }

    /// <summary>Evens out loud moments, looking a little ahead, so that music is as full as its highest peak allows.</summary>
    private void Press(float strength)
    {
        const int Step = 64;
        var steps = (left.Length + Step - 1) / Step;
        var loud = new float[steps];
        var loudest = 0f;
        for (var i = 0; i < left.Length; i++)
        {
            var size = MathF.Max(MathF.Abs(left[i]), MathF.Abs(right[i]));
            loud[i / Step] = MathF.Max(loud[i / Step], size);
            loudest = MathF.Max(loudest, size);
        }

        // Louder moments come down to the threshold, held for about 12 ms before and 90 ms after.
        var threshold = loudest * (1 - strength);
        var gain = new float[steps];
        var level = 1f;
        for (var pass = 0; pass < 2; pass++)
        {
            for (var i = 0; i < steps; i++)
            {
                var wanted = 1f;
                for (var ahead = 0; ahead < 8; ahead++)
                    wanted = MathF.Min(wanted, threshold / MathF.Max(threshold, loud[(i + ahead) % steps]));
                level = wanted < level ? level + ((wanted - level) * 0.4f) : level + ((wanted - level) * 0.016f);
                gain[i] = level;
            }
        }

        for (var i = 0; i < left.Length; i++)
        {
            var share = (i % Step) / (float)Step;
            var now = gain[i / Step] + (share * (gain[((i / Step) + 1) % steps] - gain[i / Step]));
            left[i] = Bend(left[i] * now, threshold);
            right[i] = Bend(right[i] * now, threshold);
        }

        static float Bend(float sample, float limit)
        {
            var size = MathF.Abs(sample);
            var knee = limit * 0.8f;
            if (size <= knee) return sample;
            var over = (size - knee) / (limit - knee);
            return MathF.CopySign(knee + ((limit - knee) * over / (1 + over)), sample);
        }
    }

    private void Saturate(float drive)
    {
        var loudest = 1E-06f;
        for (var i = 0; i < left.Length; i++) loudest = MathF.Max(loudest, MathF.Max(MathF.Abs(left[i]), MathF.Abs(right[i])));
        for (var i = 0; i < left.Length; i++) (left[i], right[i]) = (MathF.Tanh(left[i] * drive / loudest), MathF.Tanh(right[i] * drive / loudest));
    }

    private void Fade()
    {
        var length = Math.Min(left.Length / 4, Rate / 8);
        for (var i = 0; i < length; i++)
        {
            var gain = i / (float)length;
            gain *= gain;
            left[^(i + 1)] *= gain;
            right[^(i + 1)] *= gain;
        }
    }

    private AudioSamples Samples()
    {
        var loudest = 1E-06f;
        for (var i = 0; i < left.Length; i++)
            loudest = MathF.Max(loudest, MathF.Max(MathF.Abs(left[i]), MathF.Abs(right[i])));
        var scale = Peak * 32767 / loudest;
        var data = new short[left.Length * 2];
        for (var i = 0; i < left.Length; i++)
        {
            data[2 * i] = (short)MathF.Round(left[i] * scale);
            data[(2 * i) + 1] = (short)MathF.Round(right[i] * scale);
        }

        return new AudioSamples(data, 2);
    }
}
