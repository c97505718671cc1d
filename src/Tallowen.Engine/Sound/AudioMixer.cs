namespace Tallowen.Engine.Sound;

/// <summary>Turns the voices of the last frame into what the loudspeakers get: no clicks when sounds start, stop or change.</summary>
public sealed class AudioMixer
{
    internal const int MaxVoices = 64;

    // A sound that is ready later than this no longer fits what it was meant for.
    private const float LatestStart = 0.15f;

    private const float ShortestMusic = 10;

    // About 6 ms from silence to full volume and back.
    private const float GainStep = 1 / 256f;

    // Music and all that goes on for longer would seem cut off by that: they take a third of a second.
    private const float SlowGainStep = 3f / AudioSamples.Rate;
    private const float LongSound = 1;

    // 20 ms between the beginnings of two sounds of a kind; nobody misses a fifth that begins with four others.
    private const int Apart = AudioSamples.Rate / 50;
    private const int LongestWait = 3 * Apart;

    // The game's clock runs a little ahead of what is heard: a sound that is all but over may end. So may a click that leads to another scene.
    private const float Ending = 0.25f;

    private readonly Lock gate = new();
    private readonly HashSet<AudioClip> asked = [];
    private readonly Channel[] channels = new Channel[MaxVoices];
    private AudioVoice[] wanted = new AudioVoice[MaxVoices];
    private AudioVoice[] heard = new AudioVoice[MaxVoices];
    private int wantedCount;
    private bool isHeard;
    private Task makingSounds = Task.CompletedTask;
    private Task makingMusic = Task.CompletedTask;

    /// <summary>The game's side, once a frame: what should be heard from now on.</summary>
    public void Show(ReadOnlySpan<AudioVoice> voices)
    {
        lock (gate)
        {
            wantedCount = Math.Min(voices.Length, MaxVoices);
            voices[..wantedCount].CopyTo(wanted);
        }
    }

    /// <summary>Has a sound made before it is needed; without loudspeakers it is never made.</summary>
    public void Prepare(AudioClip clip)
    {
        lock (asked)
        {
            if (!asked.Add(clip) || !isHeard) return;

            // One after the other, in the order asked for: drawing needs the other processors. Only music must not keep the rest waiting.
            ref var making = ref clip.Length > ShortestMusic ? ref makingMusic : ref makingSounds;
            making = making.ContinueWith(static (_, made) => ((AudioClip)made!).Make(), clip, TaskScheduler.Default);
        }
    }

    /// <summary>Called once by whoever has loudspeakers.</summary>
    public void Open()
    {
        lock (asked)
        {
            isHeard = true;
            var early = asked.ToArray();
            asked.Clear();
            foreach (var clip in early) Prepare(clip);
        }
    }

    /// <summary>The loudspeaker's side, on any one thread: fills left and right in turn, from -1 to 1.</summary>
    public void Mix(Span<float> stereo)
    {
        int count;
        lock (gate)
        {
            count = wantedCount;
            Array.Copy(wanted, heard, count);
        }

        stereo.Clear();
        for (var i = 0; i < MaxVoices; i++)
            channels[i].IsWanted = false;
        foreach (ref readonly var voice in heard.AsSpan(0, count))
            Update(voice);
        foreach (ref var channel in channels.AsSpan())
            if (channel.Id != 0) channel.Add(stereo);
        foreach (ref var sample in stereo)
            sample = Soften(sample);
    }

    private void Update(in AudioVoice voice)
    {
        if (voice.Clip.Samples is not { } samples)
        {
            Prepare(voice.Clip);
            return;
        }

        ref var channel = ref ChannelOf(voice.Id);
        if (channel.Id != voice.Id)
        {
            if (channel.Id != 0) return;
            var start = voice.Loop ? JoinMusic(samples, voice.Time * AudioSamples.Rate) : 0;
            var wait = voice.Loop ? 0 : WaitFor(samples);
            var isTooLate = !voice.Loop && (voice.Time > LatestStart || wait > LongestWait);
            channel = new Channel { Id = voice.Id, Samples = samples, Position = start, Age = -wait, IsOver = isTooLate };

            // From the very first sample a sound has its full attack; joined later it is faded in.
            if (start == 0 && !voice.Held) channel.Gain = voice.Volume;
        }

        channel.IsWanted = true;
        channel.Volume = voice.Volume;
        channel.Pitch = voice.Pitch;
        channel.Loop = voice.Loop;
        channel.Held = voice.Held;
        channel.IsEnding = !voice.Loop && voice.Time + (Ending * voice.Pitch) > voice.Clip.Length;
    }

    /// <summary>Three pots that break in the same frame would be one that is three times as loud: each waits a moment for the one before.</summary>
    private long WaitFor(AudioSamples samples)
    {
        var wait = 0L;
        foreach (ref readonly var other in channels.AsSpan())
            if (other.Id != 0 && !other.IsOver && other.Samples == samples) wait = Math.Max(wait, Apart - other.Age);
        return wait;
    }

    /// <summary>
    /// The game's clock loses time against the loudspeaker's wherever a picture takes long. Layers of one piece of music, which are
    /// equally long, keep in step all the same, and music that goes on in the next scene goes on where it is heard.
    /// </summary>
    private double JoinMusic(AudioSamples samples, double position)
    {
        if (samples.Seconds < ShortestMusic) return position;
        foreach (ref readonly var other in channels.AsSpan())
        {
            if (other.Id == 0 || other.Samples.Frames != samples.Frames) continue;
            var isSame = other.Samples == samples && Math.Abs(other.Position - position) < AudioSamples.Rate / 2;
            if (other.IsWanted || isSame) return other.Position;
        }

        return position;
    }

    /// <summary>The voice's own channel, else a free one, else any other.</summary>
    private ref Channel ChannelOf(long id)
    {
        var free = 0;
        for (var i = 0; i < MaxVoices; i++)
        {
            if (channels[i].Id == id) return ref channels[i];
            if (channels[i].Id == 0) free = i;
        }

        return ref channels[free];
    }

    /// <summary>Leaves all below 0.7 as it is and bends the rest, so that many sounds at once don't rasp.</summary>
    private static float Soften(float sample)
    {
        const float Knee = 0.7f;
        var size = MathF.Abs(sample);
        if (size <= Knee) return sample;
        var over = (size - Knee) / (1 - Knee);
        return MathF.CopySign(Knee + ((1 - Knee) * over / (1 + over)), sample);
    }

    private struct Channel
    {
        public long Id;
        public AudioSamples Samples;
        public double Position;

        /// <summary>Samples since it began; below 0 it waits for its turn.</summary>
        public long Age;
        public float Volume;
        public float Pitch;
        public float Gain;
        public bool Loop;
        public bool Held;
        public bool IsWanted;
        public bool IsOver;

        /// <summary>It may end by itself once it is no longer wanted.</summary>
        public bool IsEnding;

        public void Add(Span<float> stereo)
        {
            var isHeard = (IsWanted || IsEnding) && !Held;
            var target = isHeard ? Volume : 0;
            if (IsOver || (Age < 0 && !isHeard) || (Gain == 0 && target == 0))
            {
                if (!IsWanted) Id = 0;
                else if (!Held) Position += Pitch * (stereo.Length / 2);
                return;
            }

            var wait = (int)Math.Clamp(-Age, 0, stereo.Length / 2);
            Age += stereo.Length / 2;
            stereo = stereo[(2 * wait)..];

            if (Loop) Position %= Samples.Frames;
            var data = Samples.Data;
            var frames = Samples.Frames;
            var right = Samples.Channels - 1;
            var step = Held || Samples.Seconds < LongSound ? GainStep : SlowGainStep;
            for (var i = 0; i < stereo.Length; i += 2)
            {
                if (Position >= frames)
                {
                    if (!Loop)
                    {
                        IsOver = true;
                        return;
                    }

                    Position %= frames;
                }

                Gain += Math.Clamp(target - Gain, -step, step);
                var index = (int)Position;
                var share = (float)(Position - index);
                var next = index + 1 < frames ? index + 1 : Loop ? 0 : index;
                var scale = Gain / 32768;
                index *= right + 1;
                next *= right + 1;
                stereo[i] += scale * (data[index] + (share * (data[next] - data[index])));
                stereo[i + 1] += scale * (data[index + right] + (share * (data[next + right] - data[index + right])));
                Position += Pitch;
            }
        }
    }
}
