using System.Net;
using System.Net.Sockets;
using System.Text;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Hosting;

public sealed class ApplicationTests : IDisposable
{
    private readonly HeadlessScene scene = new();

    public void Dispose() => scene.Dispose();

    [Theory]
    [InlineData("{\"Volume\":\"7\"")]
    [InlineData("{\"Volume\":7}")]
    [InlineData("{\"Volume\":null}")]
    public void Damaged_preferences_are_kept_aside(string damaged)
    {
        var file = Path.Combine(scene.DataFolder, "preferences.json");
        File.WriteAllText(file, damaged);
        Assert.Equal(0, Preferences.GetInt("Volume"));
        Preferences.Set("Volume", 3);
        Preferences.Save();
        Assert.Equal(damaged, File.ReadAllText(file + ".damaged"));
        Assert.Equal("{\"Volume\":\"3\"}", File.ReadAllText(file));
    }

    [Fact]
    public void Quitting_is_told_once_to_all_and_waits_for_the_last_save()
    {
        var calls = new List<string>();
        Application.Quitting += () => throw new InvalidOperationException("broken");
        Application.Quitting += () =>
        {
            calls.Add("quitting");
            Application.HoldQuit(Task.Run(async () =>
            {
                await Task.Delay(50);
                calls.Add("saved");
            }));
        };
        scene.Expect("Quitting failed");
        Application.Quit();
        Application.FinishQuit();
        Assert.Equal(["quitting", "saved"], calls);
    }

    [Theory]
    [InlineData("http://example.org/news")]
    [InlineData("file:///etc/passwd")]
    [InlineData("ftp://localhost/x")]
    [InlineData("news")]
    public void Only_safe_addresses_are_asked(string url)
    {
        var request = Web.GetText(url);
        Assert.True(request is { IsDone: true, Text: null, Error: not null });
    }

    [Theory]
    [InlineData(64 * 1024, true)]
    [InlineData((64 * 1024) + 1, false)]
    public void This_machine_may_answer_with_a_small_text(int length, bool isTaken)
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var answering = Task.Run(() =>
        {
            using var client = server.AcceptTcpClient();
            using var stream = client.GetStream();
            stream.ReadExactly(new byte[4]);
            stream.Write(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {length}\r\nConnection: close\r\n\r\n{new string('a', length)}"));
        });

        var request = Web.GetText($"http://localhost:{((IPEndPoint)server.LocalEndpoint).Port}/news");
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                scene.Frames(1);
                return request.IsDone;
            },
            TimeSpan.FromSeconds(20)));
        Assert.Equal(isTaken ? length : null, request.Text?.Length);
        Assert.Equal(isTaken, request.Error is null);
        _ = answering.ContinueWith(static done => done.Exception, TaskScheduler.Default);
    }
}
