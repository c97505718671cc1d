/*
 * Tests sound without loudspeakers, from two sides. IsPlaying follows the frames of the game,
 * while Mix draws samples straight from the mixer, so a test can let the two run together or
 * apart. Tone makes a steady wave in which a jump shows as a large step, and Knocks makes silence
 * with short pulses whose times can be read off. HeardKnocks advances both sides by one frame at a
 * time and returns those times in milliseconds.
 */
using Tallowen.Engine.Sound;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Sound;

public sealed class AudioTests
{
    private static readonly AudioClip Half = Tone("Half", 0.5f);

    /// <summary>
    /// Half a second is 30 frames, so the sound still plays after 29 and has ended after 30, though
    /// the clock's factor is 0. No samples have been made, so the end is reckoned from the length
    /// given to the clip.
    /// </summary>
    [Fact]
    public void A_sound_ends_on_time_without_loudspeakers_and_can_be_played_again()
    {
        using var scene = new HeadlessScene();
        var source = scene.Add(new AudioSource { clip = Half, playOnStart = false });
        Clock.SetFactor("Pause", 0);
        source.Play();
        scene.Frames(29);
        Assert.True(source.IsPlaying);
        scene.Frames(1);
        Assert.False(source.IsPlaying);
        source.Play();
        Assert.True(source.IsPlaying);
        Assert.Null(Half.Samples);
    }

    /// <summary>
    /// Neither source is told to play, as they begin by themselves. During the paused second the
    /// click uses up its half second, while the held one loses nothing and needs its full half
    /// second afterwards.
    /// </summary>
    [Fact]
    public void The_pause_holds_all_but_those_that_play_in_it()
    {
        using var scene = new HeadlessScene();
        var held = scene.Add(new AudioSource { clip = Half });
        var click = scene.Add(new AudioSource { clip = Half, playsInPause = true });
        Audio.Paused = true;
        scene.Seconds(1);
        Assert.Equal((true, false), (held.IsPlaying, click.IsPlaying));
        Audio.Paused = false;
        scene.Seconds(0.5f);
        Assert.False(held.IsPlaying);
    }

    /// <summary>
    /// The tone peaks near 16000 / 32768 = 0.49, and sample 25 of a 90-sample swing lies close to
    /// that peak, so a slow fade-in would fail. Neighbouring samples of the tone differ by at most
    /// about 0.034, so a step of 0.06 would mean a click. The 0.1 second loop holds 49 whole
    /// swings, and 0.35 seconds cross its seam three times. After Stop the sound must sink to exact
    /// silence, again without a jump.
    /// </summary>
    [Fact]
    public void The_mixer_starts_at_once_stops_softly_and_loops_without_a_gap()
    {
        using var scene = new HeadlessScene();
        var clip = Tone("Loop", 0.1f);
        clip.Make();
        var source = scene.Add(new AudioSource { clip = clip, loop = true, playOnStart = false });
        source.Play();
        scene.Frames(1);

        var heard = Mix(0.35f);
        Assert.True(MathF.Abs(heard[25]) > 0.4f);
        Assert.True(LargestStep(heard) < 0.06f);

        source.Stop();
        scene.Frames(1);
        var end = Mix(0.1f);
        Assert.True(LargestStep(end) < 0.06f);
        Assert.Equal(0, end[^1]);
    }

    /// <summary>
    /// Six begin at once, but only four are heard, 20 ms apart. At pitch 2 the second knock, at
    /// 0.14 seconds, comes 70 ms after each start, so starts at 0, 20, 40 and 60 give ends at 70,
    /// 90, 110 and 130.
    /// </summary>
    [Fact]
    public void Of_many_that_begin_together_four_are_heard_one_after_the_other_each_to_its_end()
    {
        using var scene = new HeadlessScene();
        var knock = Knocks("Knock", 0.15f, 0, 0.14f);
        for (var i = 0; i < 6; i++) scene.Add(new AudioSource { clip = knock, pitch = 2 });
        Assert.Equal([0, 20, 40, 60, 70, 90, 110, 130], HeardKnocks(scene, 0.4f));
    }

    /// <summary>
    /// One frame is shorter than the 20 ms between starts, so just the first of four is heard in
    /// it. The second is stopped while it waits, and the pause keeps the other two waiting. Both
    /// are heard once it is over.
    /// </summary>
    [Fact]
    public void Who_is_stopped_before_his_turn_stays_silent_and_the_pause_holds_it_back()
    {
        using var scene = new HeadlessScene();
        var knock = Knocks("Knock", 0.4f, 0);
        AudioSource[] sources = [.. Enumerable.Range(0, 4).Select(_ => scene.Add(new AudioSource { clip = knock }))];
        Assert.Equal([0], HeardKnocks(scene, 1 / 60f));
        sources[1].Stop();
        Audio.Paused = true;
        Assert.Empty(HeardKnocks(scene, 0.2f));
        Audio.Paused = false;
        Assert.Equal(2, HeardKnocks(scene, 0.2f).Length);
    }

    /// <summary>
    /// The owner is destroyed after the first knock, and the one at 0.1 seconds must still come.
    /// </summary>
    [Fact]
    public void A_click_is_heard_to_its_end_though_its_scene_has_gone()
    {
        using var scene = new HeadlessScene();
        var button = scene.Add(new AudioSource { clip = Knocks("Click", 0.12f, 0, 0.1f) });
        Assert.Equal([0], HeardKnocks(scene, 1 / 60f));
        button.Owner.Destroy();
        Assert.Single(HeardKnocks(scene, 0.2f));
    }

    [Fact]
    public void Layers_of_music_keep_in_step_though_the_game_has_lost_time()
    {
        using var scene = new HeadlessScene();
        var tune = scene.Add(new AudioSource { clip = Knocks("Tune", 12, 2), loop = true });
        scene.Frames(1);
        // Mixes half a second without a frame, so the mixer runs ahead of the game. The layer must
        // join where the tune is really heard; otherwise its knock would fall apart from the
        // tune's and two would be counted.
        Mix(0.5f);
        scene.Add(new AudioSource { clip = Knocks("Layer", 12, 2), loop = true }).Time = tune.Time;
        Assert.Single(HeardKnocks(scene, 3));
    }

    /// <summary>
    /// The first Beat runs unmeasured to get first-use allocations out of the way. The buffer is
    /// made once outside for the same reason.
    /// </summary>
    [Fact]
    public void Playing_takes_no_memory()
    {
        using var scene = new HeadlessScene();
        Half.Make();
        var source = scene.Add(new AudioSource { clip = Half, playOnStart = false });
        var buffer = new float[1024];
        Beat();
        Assert.Equal(0, Allocations.During(Beat));

        void Beat()
        {
            for (var i = 0; i < 40; i++)
            {
                source.Play();
                scene.Frames(1);
                Audio.Mixer.Mix(buffer);
            }
        }
    }

    /// <summary>A 490 Hz tone of whole swings.</summary>
    private static AudioClip Tone(string name, float seconds) => new(name, seconds, () =>
    {
        var data = new short[(int)(seconds * AudioSamples.Rate)];
        for (var i = 0; i < data.Length; i++) data[i] = (short)(16000 * MathF.Sin(MathF.Tau * i / 90));
        return new AudioSamples(data, 1);
    });

    /// <summary>Silence but for single samples at these seconds.</summary>
    private static AudioClip Knocks(string name, float seconds, params float[] at)
    {
        var clip = new AudioClip(name, seconds, () =>
        {
            var data = new short[(int)(seconds * AudioSamples.Rate)];
            // Each knock is two samples wide, so reading at pitch 2 cannot step over it. Its level
            // of about 0.24 is well above the 0.05 that HeardKnocks listens for.
            foreach (var knock in at) data.AsSpan((int)(knock * AudioSamples.Rate), 2).Fill(8000);
            return new AudioSamples(data, 1);
        });
        clip.Make();
        return clip;
    }

    /// <summary>Milliseconds at which a knock is heard while the game runs on.</summary>
    private static int[] HeardKnocks(HeadlessScene scene, float seconds)
    {
        var heard = new List<float>();
        for (var left = (int)MathF.Round(seconds * Clock.FramesPerSecond); left > 0; left--)
        {
            scene.Frames(1);
            heard.AddRange(Mix(Clock.FrameSeconds));
        }

        // Counts only the sample where the level rises past 0.05, so a knock of several samples is
        // one entry. Times start from 0 at each call; index 882 gives 882 * 1000 / 44100 = 20.
        return [.. Enumerable.Range(0, heard.Count)
            .Where(i => heard[i] > 0.05f && (i == 0 || heard[i - 1] <= 0.05f)).Select(i => i * 1000 / AudioSamples.Rate)];
    }

    /// <summary>
    /// Fills the buffer in pieces of at most 1024 values, the last one shorter: 0.1 seconds are
    /// 8820 values, eight full pieces and one of 628. Left and right alternate, and only the even
    /// places, one channel, are returned.
    /// </summary>
    private static float[] Mix(float seconds)
    {
        var stereo = new float[(int)(seconds * AudioSamples.Rate) * 2];
        for (var at = 0; at < stereo.Length; at += 1024)
            Audio.Mixer.Mix(stereo.AsSpan(at, Math.Min(1024, stereo.Length - at)));
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }

    /// <summary>
    /// The largest difference between neighbouring samples, by which a click or gap shows. It needs
    /// at least two samples, as Max throws on an empty sequence.
    /// </summary>
    private static float LargestStep(float[] heard) => heard.Zip(heard.Skip(1), (a, b) => MathF.Abs(a - b)).Max();
}
