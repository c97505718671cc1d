using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Text;

namespace Tallowen.App;

/// <summary>One run of the program: where its input comes from, when it ends and what it reports.</summary>
public sealed class Session : IDisposable
{
    private static readonly Log Log = new(typeof(Session));

    private readonly DataLock saves;
    private Recording? recording;
    private readonly Recording? replay;
    private readonly IBot? bot;
    private readonly InputFrame input = new();
    private readonly long lastFrame;
    private readonly string scene;
    private readonly LogLevel shown;
    private readonly FrameTimes? times;
    private volatile bool isAskedToQuit;
    private bool hasReplayEnded;
    private int errors;

    public Session(Switches switches)
    {
        if (switches.Replay is { } file) replay = Recording.Open(file);
        scene = switches.Scene ?? replay?.Scene ?? Opening.Scene;

        if (switches.Screen is { } wanted && !ScreenTrial.Names.Contains(wanted)) throw new UsageException($"There is no screen {wanted}; --screen lists them");

        // Errors count also when nobody wants to read them.
        Log.Level = switches.Log < LogLevel.Error ? switches.Log : LogLevel.Error;
        shown = switches.Log;
        // The services say more than their errors only when asked to.
        if (switches.Log < LogLevel.Warn) ClassLogger.LogLevel = switches.Log;
        Log.Written += Hear;
        var game = RunningGame.Start(switches.Seed ?? replay?.Seed ?? (int)(Stopwatch.GetTimestamp() & 0xFFFFFF));

        // Looking for all scenes takes a while: the game's own beginning is there, and the window opens sooner.
        if (scene != Opening.Scene && SceneDefinition.Named(scene) is null)
            throw new UsageException($"There is no scene {scene}; there are {string.Join(", ", SceneDefinition.All.Select(s => s.Name).Order())}");

        if (switches.Attack is not null) RunTuning.Instance.Attack = switches.Attack;
        if (switches.Data is { } folder) Application.DataFolder = folder;
        // What was painted once serves all ways to start: it stays here when the saves lie elsewhere.
        SpareFiles.Instance.Folder = Application.CacheFolder;
        SpareFiles.Instance.Reserve();
        if (switches.Data is null) ForgetOldCache(Path.Combine(Application.DataFolder, "cache"));
        // Nobody but the player himself may spend his gold.
        var isPlayers = switches.Data is null && !switches.Bot && replay is null;
        saves = switches.Data is null && !isPlayers ? DataLock.WithoutSaves(Path.Combine(Application.DataFolder, "bots")) : new(Application.DataFolder);
        Application.DataFolder = saves.Folder;
        if (switches.Record is { } path) recording = Recording.Begin(path, scene, game.Seed, Clock.Now);
        if ((recording ?? replay)?.Start is { } start) Clock.SetNow(() => start.AddSeconds(Clock.RealTime));
        if (switches.Bot) bot = scene == Opening.Scene ? Opening.Guest : Opening.Regular;
        Application.IsRepeatable = switches.Headless || recording is not null || replay is not null || bot is not null;
        if (switches.FrameTimes) times = new();
        lastFrame = switches.Seconds is { } seconds ? (long)MathF.Round(seconds * Clock.FramesPerSecond) : long.MaxValue;
        try
        {
            if (switches.Screen is { } screen) ScreenTrial.Begin(screen, isPlayers ? Path.Combine(Application.DataFolder, "screens") : Application.DataFolder);
            else ScreenTrial.Enter(scene);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            throw new UsageException(exception.Message);
        }
    }

    public bool IsOver => Application.IsQuitting || Clock.Frame >= lastFrame || hasReplayEnded;

    public FrameTimes? Times => times;

    public bool HasErrors => errors > 0;

    /// <summary>From any thread, as a signal comes: the frame that runs is finished first.</summary>
    public void AskToQuit() => isAskedToQuit = true;

    /// <summary>Plays one frame with the input of the devices, or of whatever takes their place.</summary>
    public void Step(InputFrame devices)
    {
        if (isAskedToQuit) Application.Quit();
        if (IsOver) return;
        if (Clock.Frame == 0) Application.IsOnline = NetworkInterface.GetIsNetworkAvailable();
        if (!TakeInput(devices)) return;
        Record();
        GameLoop.RunFrame(input);
#if DEBUG
        Developer.DeveloperTools.Step();
#endif
    }

    /// <summary>Waits for the last saves, then says how it went.</summary>
    public string Finish()
    {
        StopRecording();
        var line = new StringBuilder($"result scene={Scene.Name} seed={RunningGame.Current.Seed} frames={Clock.Frame} seconds={Clock.RealTime:0.0}");
        var more = new List<IResultSource>();
        Scene.FindAll(more);
        var figures = string.Concat(more.SelectMany(source => source.Results).Select(figure => $" {figure.Name}={figure.Value}"));
        Application.FinishQuit();
        return line.Append($" errors={errors}{figures}").ToString();
    }

    public void Dispose()
    {
        Log.Written -= Hear;
        StopRecording();
        replay?.Dispose();
        saves.Dispose();
    }

    /// <summary>Earlier versions kept a hundred megabytes here, in folders whose names are nothing but the 32 digits of a build.</summary>
    private static void ForgetOldCache(string folder)
    {
        if (new DirectoryInfo(folder) is not { Exists: true, LinkTarget: null }) return;
        Application.HoldQuit(Task.Run(() => SpareFiles.Delete(folder, new string('?', 32))));
    }

    private void Record()
    {
        try
        {
            recording?.Write(input);
        }
        catch (IOException exception)
        {
            StopRecording();
            Log.Error($"The recording ends in frame {Clock.Frame}: {exception.Message}");
        }
    }

    /// <summary>The last of the input is written only now, and a full disk fails once more.</summary>
    private void StopRecording()
    {
        try
        {
            recording?.Dispose();
        }
        catch (IOException exception)
        {
            Log.Error($"The end of the recording is lost: {exception.Message}");
        }

        recording = null;
    }

    private bool TakeInput(InputFrame devices)
    {
        if (replay is not null)
        {
            hasReplayEnded = !replay.Read(input);
            return !hasReplayEnded;
        }

        if (bot is null)
        {
            input.CopyFrom(devices);
        }
        else
        {
            input.Clear();
            bot.Play(input);
        }

        return true;
    }

    private void Hear(LogLevel level, string name, string text)
    {
        if (level >= LogLevel.Error) Interlocked.Increment(ref errors);
        if (level < shown) return;
        try
        {
            Console.Error.WriteLine($"{level}|{name}|{text}");
        }
        catch (IOException)
        {
            // The terminal that the game was started from is closed: it plays on.
        }
    }
}
