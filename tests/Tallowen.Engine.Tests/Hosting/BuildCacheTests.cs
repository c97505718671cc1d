using Tallowen.Core.Testing;

namespace Tallowen.Engine.Tests.Hosting;

public sealed class BuildCacheTests
{
    [Fact]
    public void Files_of_another_build_are_forgotten_and_spoilt_ones_are_made_anew()
    {
        using var folder = new TemporaryFolder();
        var cache = new BuildCache(Path.Combine(folder.FullName, "pictures"));
        var theirs = Directory.CreateDirectory(folder.File("pictures/family"));
        cache.Write("one", "Hat", static file => file.Write("bowl"));
        Assert.Equal(("bowl", null), (Read("one"), Read("two")));

        // One letter is another.
        var path = folder.File($"pictures/{SpareFiles.Mark}one/Hat");
        var file = File.ReadAllBytes(path);
        file[^1]++;
        File.WriteAllBytes(path, file);
        Assert.Null(Read("one"));

        cache.Write("two", "Hat", static file => file.Write("crown"));
        Assert.Equal((null, "crown"), (Read("one"), Read("two")));
        Assert.True(theirs.Exists);

        // Another game of the first build still runs.
        new BuildCache(Path.Combine(folder.FullName, "pictures")).Write("one", "Hat", static file => file.Write("cap"));
        cache.Write("two", "Hat", static file => file.Write("crown"));
        Assert.Equal(("cap", "crown"), (Read("one"), Read("two")));

        string? Read(string build) => cache.Read(build, "Hat", static file => file.ReadString());
    }
}
