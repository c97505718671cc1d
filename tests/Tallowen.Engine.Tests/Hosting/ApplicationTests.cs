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
}
