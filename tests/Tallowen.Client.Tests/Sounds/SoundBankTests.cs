using System.Collections.Concurrent;
using Tallowen.Engine.Sound;

namespace Tallowen.Client.Tests.Sounds;

public sealed class SoundBankTests
{
    [Fact]
    public void Every_sound_starts_at_once_ends_or_loops_without_a_click_and_is_as_loud_as_the_others()
    {
        using var scene = new HeadlessScene();
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(SoundBank.Instance.All, sound =>
        {
            foreach (var fault in FaultsOf(sound)) faults.Add($"{sound.Clip.Name} {fault}");
        });
        Assert.Empty(faults);
    }

    [Fact]
    public void Music_is_played_once_and_again_only_when_the_kept_file_is_damaged()
    {
        using var scene = new HeadlessScene();
        var played = 0;
        Get();
        Assert.Equal([1, -2, 3, -4], Get().Data);
        Assert.Equal(1, played);

        var file = Directory.GetFiles(scene.DataFolder, "Tune.wav", SearchOption.AllDirectories).Single();
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^2]);
        Assert.Equal([1, -2, 3, -4], Get().Data);
        Assert.Equal(2, played);

        AudioSamples Get() => new SoundCache(Path.Combine(scene.DataFolder, "sounds")).Get("Tune", () =>
        {
            played++;
            return new AudioSamples([1, -2, 3, -4], 2);
        });
    }

    private static IEnumerable<string> FaultsOf(BankedSound sound)
    {
        sound.Clip.Make();
        if (sound.Clip.Samples is not { } samples)
        {
            yield return "can't be made";
            yield break;
        }

        var data = samples.Data;
        int peak = 0, largestStep = 0, first = -1;
        for (var i = 0; i < data.Length; i++)
        {
            peak = Math.Max(peak, Math.Abs((int)data[i]));
            if (i >= 2) largestStep = Math.Max(largestStep, Math.Abs(data[i] - data[i - 2]));
            if (first < 0 && Math.Abs((int)data[i]) > 300) first = i;
        }

        // The layers of the level music may come in later.
        var isLayer = sound.Clip.Name.StartsWith("Level_BGM_", StringComparison.Ordinal);
        var seam = Math.Abs(data[0] - data[^2]);
        if (Math.Abs(samples.Seconds - sound.Clip.Length) > 0.001f) yield return $"lasts {samples.Seconds} s";
        if (peak is < 16200 or > 16400) yield return $"peaks at {peak}";
        if (first > AudioSamples.Rate / 100 && !isLayer) yield return $"begins with {first} silent samples";
        if (sound.Loop && seam > largestStep) yield return $"clicks where it loops: {seam}";
        if (!sound.Loop && Math.Abs((int)data[^1]) > 30) yield return "is cut off";
    }
}
