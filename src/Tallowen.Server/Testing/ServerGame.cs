using Newtonsoft.Json.Converters;
using Tallowen.Core.Json;
using Tallowen.Core.Testing;
using State = Tallowen.Data.Documents.State;

namespace Tallowen.Server.Testing;

/// <summary>A player's career without a window: the real rules, a clock that goes when told, and requests answered at once.</summary>
public sealed class ServerGame : IDisposable
{
    private static readonly StringEnumConverter Names = new();

    private readonly TemporaryFolder saves = new();
    private readonly Func<IClientService, ServerLinks> linksFor;
    private readonly int seed;
    private AnswerRecorder recorder = null!;
    private LocalServer server = null!;
    private DateTime now;

    /// <param name="now">Local time at the start.</param>
    /// <param name="seed">Decides every draw.</param>
    /// <param name="linksFor">Joins more than the game to the rules.</param>
    public ServerGame(DateTime now, int seed = 1, Func<IClientService, ServerLinks>? linksFor = null)
    {
        this.now = now;
        this.seed = seed;
        this.linksFor = linksFor ?? (client => new() { Client = client });
        Begin();
    }

    /// <summary>Raised for each answer while the rules give it, as a screen hears it.</summary>
    public event Action<ServerAnswer>? Answered;

    public Player Player => DatabaseService.Instance.FindPlayer();

    public Inventory Inventory => DatabaseService.Instance.FindInventory();

    public State State => DatabaseService.Instance.FindState();

    /// <summary>Where the game would send its requests; they wait for the next frame.</summary>
    public IServerService Requests => server.Requests;

    /// <summary>Sets the clock, as a player might set that of his machine.</summary>
    public DateTime Now
    {
        get => now;
        set => now = value;
    }

    /// <summary>Asks, runs one frame and gives all that came back.</summary>
    public List<ServerAnswer> Ask(Action<IServerService> request)
    {
        request(Requests);
        return Frame();
    }

    /// <summary>The result of the request's own reply; null when it has none.</summary>
    public object? ResultOf(Action<IServerService> request) => Ask(request).LastOrDefault(answer => answer.IsReply)?.Result;

    public List<ServerAnswer> Frame()
    {
        Clock.Advance();
        server.Update();
        return recorder.Take();
    }

    /// <summary>Lets time go by.</summary>
    public List<ServerAnswer> Advance(TimeSpan time) => [.. Pass(time).SelectMany(answers => answers)];

    /// <summary>Lets time go by, one frame a second, and gives what each frame brought.</summary>
    public IEnumerable<List<ServerAnswer>> Pass(TimeSpan time)
    {
        for (var end = now + time; now < end;)
        {
            now = now.AddSeconds(1) < end ? now.AddSeconds(1) : end;
            yield return Frame();
        }
    }

    /// <summary>Closes the game and opens it again on its saves.</summary>
    public List<ServerAnswer> Restart()
    {
        Close();
        return Begin();
    }

    /// <summary>All documents as one text, to see whether anything has changed.</summary>
    public string Documents => JsonExtension.ToJson(new { Player, Inventory, State }, converters: Names);

    public void Dispose()
    {
        Close();
        saves.Dispose();
    }

    private List<ServerAnswer> Begin()
    {
        RunningGame.Start(seed);
        Clock.SetNow(() => now);
        DatabaseService.Instance.DataFolder = saves.FullName;
        (var client, recorder) = AnswerRecorder.Create();
        recorder.Answered = answer => Answered?.Invoke(answer);
        server = new(linksFor(client));
        server.Init();
        LocalServerService.Instance.BeginGame();
        return Frame();
    }

    private void Close() => server.Shutdown().Wait();
}
