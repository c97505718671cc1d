using System.Diagnostics;
using SkiaSharp;
using Tallowen.Core.Testing;

namespace Tallowen.App.Tests;

public sealed class StartTests
{
    [Theory]
    [InlineData("--scene Nowhere", "Nowhere")]
    [InlineData("--fast", "--fast")]
    [InlineData("--seconds soon", "soon")]
    [InlineData("--size big", "big")]
    [InlineData("--replay none.bin", "none.bin")]
    [InlineData("--record no/such/folder/x", "no/such/folder/x")]
    [InlineData("--seed", "--seed")]
    [InlineData("--screenshot \"\"", "--screenshot")]
    [InlineData("--data /dev/null", "/dev/null")]
    [InlineData("--quality 3", "3")]
    [InlineData("--scene Lanes", "--headless")]
    public void What_cant_be_done_is_said_in_one_line(string switches, string named)
    {
        var run = Started.With(switches, hasDisplay: false);
        Assert.Equal(2, run.ExitCode);
        Assert.Contains(named, Assert.Single(run.Errors.Split('\n', StringSplitOptions.RemoveEmptyEntries)));
    }

    [Fact]
    public void Every_start_finds_the_same_screens_whatever_the_last_one_has_left()
    {
        var lists = Path.Combine(AppContext.BaseDirectory, "catalogue");
        if (Directory.Exists(lists)) Directory.Delete(lists, recursive: true);
        var looked = Started.With("--screen").Output;
        Assert.Contains("MainMenuPanel", looked);
        Assert.Equal(looked, Started.With("--screen").Output);

        // As after a power cut.
        foreach (var list in Directory.GetFiles(lists, "*", SearchOption.AllDirectories)) File.WriteAllBytes(list, new byte[new FileInfo(list).Length]);
        Assert.Equal(looked, Started.With("--screen").Output);
    }

    [Fact]
    public void A_picture_is_painted_anew_when_code_has_changed_that_its_own_reaches_through_other_code() =>
        Assert.Contains(typeof(Heroes).Assembly, GameCode.Below(typeof(Session).Assembly));

    [Fact]
    public void A_recorded_run_ends_the_same_when_it_is_replayed()
    {
        using var folder = new TemporaryFolder();
        var file = folder.File("input");
        var first = Started.With($"--headless --scene Lanes --seconds 30 --seed 7 --record {file}");
        Assert.Equal(0, first.ExitCode);
        Assert.StartsWith("result scene=Lanes seed=7 frames=1800 seconds=30.0 errors=0 distance=", first.Output);
        Assert.Equal(first.Output, Started.With($"--headless --replay {file}").Output);
        if (HasDisplay) Assert.Equal(first.Output, Started.With($"--replay {file} --speed 10").Output);
    }

    [Fact]
    public void A_damaged_recording_is_played_as_far_as_it_can_be_read()
    {
        using var folder = new TemporaryFolder();
        var (file, frame) = (folder.File("input"), new InputFrame());
        using (var made = Recording.Begin(file, "Lanes", seed: 1, new DateTime(2026, 1, 1))) made.Write(frame);
        File.AppendAllBytes(file, [.. Enumerable.Repeat(byte.MaxValue, 60)]);
        using var recording = Recording.Open(file);
        Assert.Equal((true, false), (recording.Read(frame), recording.Read(frame)));
    }

    [Fact]
    public void A_game_plays_on_when_its_terminal_is_closed()
    {
        using var folder = new TemporaryFolder();
        var program = Path.Combine(AppContext.BaseDirectory, "Tallowen.App.dll");

        // Nothing can be written there either.
        using var game = Process.Start("sh", ["-c", $"exec dotnet '{program}' --headless --seconds 1 --log Info --data '{folder.FullName}' >/dev/full 2>&1"]);
        game.WaitForExit();
        Assert.Equal(0, game.ExitCode);
    }

    [Fact]
    public void A_second_game_leaves_the_saves_of_the_first_alone()
    {
        using var folder = new TemporaryFolder();
        var saves = $"--headless --scene Lanes --data {folder.FullName}";
        Started? second = null;
        Started.With(saves, meanwhile: game =>
        {
            SpinWait.SpinUntil(() => File.Exists(folder.File("lock")) || game.HasExited);
            second = Started.With(saves + " --seconds 1");
            game.Kill();
        });
        Assert.Equal(2, second!.ExitCode);
        Assert.Contains(folder.FullName, second.Errors);
        Assert.Equal(0, Started.With(saves + " --seconds 1").ExitCode);
    }

    [Fact]
    public void Who_plays_by_himself_begins_anew_each_time_and_leaves_the_players_saves_alone()
    {
        using var home = new TemporaryFolder();
        var (gold, input) = (Path.Combine(home.File("Tallowen"), "Player.json"), home.File("input"));
        Directory.CreateDirectory(home.File("Tallowen"));
        File.WriteAllText(gold, "gold");
        // What an earlier version has painted takes no room for ever.
        var old = Directory.CreateDirectory(home.File($"Tallowen/cache/models/{Guid.Empty:N}"));

        const string Bot = "--headless --bot --seed 7 --seconds 60";
        Started? second = null;
        var first = Started.With($"{Bot} --record {input}", meanwhile: _ => second = Started.With(Bot, home: home.FullName), home: home.FullName);
        Assert.Equal((0, ""), (first.ExitCode, first.Errors));
        Assert.Equal(first, second);
        Assert.Equal(first, Started.With($"--headless --replay {input}", home: home.FullName));
        Assert.Equal("gold", File.ReadAllText(gold));
        Assert.False(old.Exists);
    }

    [Fact]
    public void A_full_disk_ends_the_recording_and_not_the_game()
    {
        if (!File.Exists("/dev/full")) return;
        var run = Started.With("--headless --scene Lanes --seconds 20 --record /dev/full");
        Assert.Contains("frames=1200", run.Output);
        Assert.Contains("recording", run.Errors);
        Assert.Equal(1, run.ExitCode);
    }

    [Fact]
    public void A_signal_ends_the_game_like_a_closed_window()
    {
        using var folder = new TemporaryFolder();
        var file = new FileInfo(folder.File("input"));
        var run = Started.With($"--headless --scene Lanes --record {file}", meanwhile: game =>
        {
            SpinWait.SpinUntil(() => new FileInfo(file.FullName) is { Exists: true, Length: > 0 } || game.HasExited);
            using var kill = Process.Start("sh", ["-c", $"kill -TERM {game.Id}"]);
            kill.WaitForExit();
        });
        Assert.Equal(0, run.ExitCode);
        Assert.StartsWith("result scene=Lanes", run.Output);
    }

    [Theory]
    [InlineData("Gallery", 25)]
    [InlineData("WidgetShow", 600)]
    public void A_gallery_looks_as_it_did(string scene, int patchesForOne)
    {
        if (!HasDisplay) return;
        using var folder = new TemporaryFolder();
        var picture = folder.File("gallery.png");
        var run = Started.With($"--scene {scene} --seconds 2 --seed 1 --quality normal --size 640x360 --screenshot {picture}");
        Assert.True(run.ExitCode == 0, run.Errors);

        // Sparks fly differently each time, and drivers round differently: a few patches may differ.
        int[] now = Patches(picture), before = Patches(Path.Combine(AppContext.BaseDirectory, scene + ".png"));
        var changed = now.Zip(before).Count(pair => Math.Abs(pair.First - pair.Second) > 24);
        Assert.InRange(changed, 0, now.Length / patchesForOne);
    }

    [Fact]
    public void A_place_looks_the_same_when_its_models_come_from_the_last_start()
    {
        if (!HasDisplay) return;
        using var folder = new TemporaryFolder();
        int[] made = Start("made"), kept = Start("kept");
        Assert.True(Directory.EnumerateFiles(Path.Combine(folder.FullName, "tallowen-cache", "models"), "*_Ground*", SearchOption.AllDirectories).Any());
        Assert.InRange(made.Zip(kept).Count(pair => Math.Abs(pair.First - pair.Second) > 8), 0, made.Length / 50);

        int[] Start(string name)
        {
            var picture = folder.File(name + ".png");
            var run = Started.With($"--scene Lanes --seconds 0.5 --seed 1 --quality normal --size 640x360 --data {folder.FullName} --screenshot {picture}");
            Assert.True(run.ExitCode == 0, run.Errors);
            return Patches(picture);
        }
    }

    /// <summary>Red, green and blue of 64 x 36 patches.</summary>
    private static int[] Patches(string picture)
    {
        using var large = SKBitmap.Decode(picture);
        using var small = large.Resize(new SKImageInfo(64, 36, SKColorType.Rgba8888), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return [.. small.Pixels.SelectMany(pixel => new int[] { pixel.Red, pixel.Green, pixel.Blue })];
    }

    private static bool HasDisplay => Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 };
}
