/*
 * Answers HTTP requests on the loopback address with a config, a manifest and the tables that it
 * lists. The constructor starts the listener and the Serve loop, which passes each connection to
 * Answer, and TextOf picks the body by path and by the chosen kind of answer. The manifest is
 * built with hashes of the true texts, so a changed table can be sent against a valid entry.
 * Dispose stops the listener, which breaks the loop and closes the connections it has kept.
 */
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;

namespace Tallowen.Menus.Tests.Startup;

/// <summary>A content server on this machine that brings one table, or two.</summary>
internal sealed class StandInContent : IDisposable
{
    public const string Tip = "Read the road.";

    private const string Folder = "/bundles/v100/";
    private const string TipFile = Folder + "tips.json";
    private const string LevelFile = Folder + "levels.json";
    private const string Config = """{"enablePatchServer":true,"patchVersions":[99,100]}""";
    private const string Table = "{\"SceneLoadTipsItems\":{\"1\":{\"tipsText\":\"" + Tip + "\"}}}";

    /// <summary>
    /// Port 0 lets the system pick a free port, so Address has the real one only after Start.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Answers answers;

    public StandInContent(Answers answers)
    {
        this.answers = answers;
        listener.Start();
        // The task is not awaited; it runs beside the game until Dispose makes the pending accept
        // throw.
        _ = Serve();
    }

    /// <summary>What the server is worth.</summary>
    public enum Answers
    {
        Good,
        None,
        Garbage,
        GarbageForBundles,
        AnotherTable,

        /// <summary>Says what there is and then nothing more.</summary>
        ListOnly,
    }

    /// <summary>Said in place of the true list of tables.</summary>
    public string? Manifest { get; init; }

    /// <summary>The text of a second table: the story's levels.</summary>
    public string? Levels { get; init; }

    /// <summary>How often somebody has asked for a table.</summary>
    public int TablesAsked { get; private set; }

    public string Address => $"http://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}";

    public void Dispose() => listener.Dispose();

    private async Task Serve()
    {
        // Connections are kept here and closed only when the loop ends. With None or ListOnly an
        // asker therefore sees an open connection without an answer, not a closed one, and has to
        // give up by its own patience.
        var open = new List<TcpClient>();
        try
        {
            while (true)
            {
                var client = await listener.AcceptTcpClientAsync();
                open.Add(client);
                if (answers != Answers.None) await Answer(client.GetStream());
            }
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException or IOException)
        {
            foreach (var client in open) client.Dispose();
        }
    }

    private async Task Answer(NetworkStream stream)
    {
        var request = new byte[2048];
        // The second word of the request line is the path: "GET /a HTTP/1.1" gives "/a".
        var path = Encoding.ASCII.GetString(request, 0, await stream.ReadAsync(request)).Split(' ')[1];
        var isTable = path is TipFile or LevelFile;
        // Counting comes before the silent return, so requests that get no answer are counted too.
        if (isTable) TablesAsked++;
        if (isTable && answers == Answers.ListOnly) return;
        var text = Encoding.UTF8.GetBytes(TextOf(path));
        await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {text.Length}\r\nConnection: close\r\n\r\n"));
        await stream.WriteAsync(text);
    }

    private string TextOf(string path)
    {
        var isConfig = path == "/" + MasterServer.ConfigPath;
        // Garbage spoils the config as well, while GarbageForBundles leaves it readable and spoils
        // only what is asked for after it.
        if (answers == Answers.Garbage || (answers == Answers.GarbageForBundles && !isConfig)) return "<html>";
        if (isConfig) return Config;
        // "road" becomes "toad", which keeps the JSON valid and its length the same, so only the
        // hash in the manifest gives the change away.
        if (path == TipFile) return answers == Answers.AnotherTable ? Table.Replace("road", "toad", StringComparison.Ordinal) : Table;
        if (path == LevelFile) return Levels!;
        if (Manifest is not null) return Manifest;
        // Without Levels the manifest has no "data/common" at all, so the game learns of one table
        // only.
        var levels = Levels is null ? "" : $$""", "data/common": { "LevelData": {{Entry("levels.json", Levels, nameof(LevelContainer))}} }""";
        return $$"""{ "data/client": { "SceneLoadTipsItemData": {{Entry("tips.json", Table, nameof(SceneLoadTipsItemContainer))}} }{{levels}} }""";
    }

    /// <summary>
    /// The hash is taken over the UTF-8 bytes, the same encoding in which Answer sends the text.
    /// </summary>
    private static string Entry(string file, string text, string type) =>
        $$"""{ "File": "{{file}}", "Sha256": "{{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)))}}", "Type": "{{type}}" }""";
}
