using System.Globalization;
using Tallowen.Engine.Desktop;

namespace Tallowen.App;

/// <summary>What the command line asks for.</summary>
public sealed record Switches
{
    public const string Help = """
        --scene NAME       start in this scene
        --screen [NAME]    log in and open this screen; without a name, list them
        --seed N           the same seed gives the same run
        --seconds N        quit after so many seconds of play
        --bot              the game plays by itself, as somebody new
        --headless         no window, as fast as it can
        --speed N          N times faster
        --attack N         strength of the hero
        --size 1280x720    size of the window
        --quality low|high sharpness of the picture; without it the game decides
        --screenshot FILE  save the last picture
        --record FILE      keep all input
        --replay FILE      play recorded input again, as somebody new
        --frame-times      print how long frames took
        --log LEVEL        trace, debug, info, warn, error, none
        --data FOLDER      where saves live; --bot and --replay go on with them, too
        """;

    public string? Scene { get; private set; }

    /// <summary>Empty to list them.</summary>
    public string? Screen { get; private set; }

    public int? Seed { get; private set; }

    public float? Seconds { get; private set; }

    public bool Bot { get; private set; }

    public bool Headless { get; private set; }

    public float Speed { get; private set; } = 1;

    public float? Attack { get; private set; }

    public (int Width, int Height) Size { get; private set; } = (1280, 720);

    public Quality? Quality { get; private set; }

    public string? Screenshot { get; private set; }

    public string? Record { get; private set; }

    public string? Replay { get; private set; }

    public bool FrameTimes { get; private set; }

    public LogLevel Log { get; private set; } = LogLevel.Warn;

    public string? Data { get; private set; }

    public bool WantsHelp { get; private set; }

    /// <summary>Throws <see cref="UsageException"/> at the first word it doesn't know.</summary>
    public static Switches Parse(IReadOnlyList<string> words)
    {
        var found = new Switches();
        using var next = words.GetEnumerator();
        while (next.MoveNext()) found.Take(next.Current, () => next.MoveNext() ? next.Current : null);
        if (found is { Headless: true, Screenshot: not null }) throw new UsageException("--screenshot needs a window, so it can't go with --headless");
        if (found is { Replay: not null, Record: not null }) throw new UsageException("--record and --replay can't go together");
        return found;
    }

    private void Take(string name, Func<string?> next)
    {
        switch (name)
        {
            case "--scene": Scene = Text(); break;
            case "--screen": Screen = next() ?? ""; break;
            case "--seed": Seed = int.TryParse(Text(), out var seed) ? seed : throw Wrong("a whole number"); break;
            case "--seconds": Seconds = Positive(); break;
            case "--bot": Bot = true; break;
            case "--headless": Headless = true; break;
            case "--speed": Speed = Positive(); break;
            case "--attack": Attack = Positive(); break;
            case "--size": Size = ReadSize(Text()) ?? throw Wrong("a size such as 1280x720"); break;
            case "--quality": Quality = OneOf<Quality>("low or high"); break;
            case "--screenshot": Screenshot = Writable(); break;
            case "--record": Record = Writable(); break;
            case "--replay": Replay = File.Exists(Text()) ? last : throw new UsageException($"There is no file {last}"); break;
            case "--frame-times": FrameTimes = true; break;
            case "--log": Log = OneOf<LogLevel>("trace, debug, info, warn, error or none"); break;
            case "--data": Data = Folder(Text()); break;
            case "--help" or "-h": WantsHelp = true; break;
            default: throw new UsageException($"There is no switch {name}; --help lists them");
        }

        string Text() => !string.IsNullOrWhiteSpace(last = next() ?? "") ? last : throw new UsageException($"{name} needs a value");
        T OneOf<T>(string expected)
            where T : struct, Enum => Enum.TryParse<T>(Text(), ignoreCase: true, out var value) && char.IsLetter(last[0]) ? value : throw Wrong(expected);
        float Positive() => float.TryParse(Text(), CultureInfo.InvariantCulture, out var number) && number > 0 && float.IsFinite(number)
            ? number : throw Wrong("a number above 0");
        string Writable() =>
            Directory.Exists(Path.GetDirectoryName(Path.GetFullPath(Text()))) ? last : throw new UsageException($"There is no folder for {last}");
        UsageException Wrong(string expected) => new($"{name} needs {expected}, not '{last}'");
    }

    private string last = "";

    private static string Folder(string path)
    {
        try
        {
            return Directory.CreateDirectory(path).FullName;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new UsageException($"Nothing can be kept in {path}: {exception.Message}");
        }
    }

    private static (int Width, int Height)? ReadSize(string text) =>
        text.Split('x') is [var w, var h] && int.TryParse(w, out var width)
            && int.TryParse(h, out var height) && width is >= 320 and <= 8192 && height is >= 180 and <= 8192
            ? (width, height) : null;
}
