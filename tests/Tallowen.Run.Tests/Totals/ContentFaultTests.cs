using Tallowen.Core.Testing;

namespace Tallowen.Run.Tests.Totals;

public sealed class ContentFaultTests : IDisposable
{
    /// <summary>Whoever comes next must not read the faulty folder.</summary>
    public void Dispose() => RunningGame.Start();

    [Theory]
    [InlineData("run.json", "\"effects\": {", "\"efects\": {")]
    [InlineData("enemies/ShieldAttack.json", "\"storyHp\"", "\"storyHpp\"")]
    [InlineData("enemies/ShieldAttack.json", "\"@\"", "\"E\"")]
    [InlineData("track/legend.json", "\"L\"", "\"E\"")]
    [InlineData("enemies/ShieldAttack.json", "\"storyHp\": 10", "\"storyHp\": \"ten\"")]
    [InlineData("run.json", "\"MagnetEffect\"", "\"MagnetEfect\"")]
    [InlineData("track/episodes/Story12.json", "\"enemy\": ", "\"enmy\": ")]
    [InlineData("track/legend.json", "\"CoinIron\"", "\"CoinIrn\"")]
    [InlineData("track/faces.json", "\"sight\"", "\"site\"")]
    public void A_word_that_nobody_knows_is_told_with_file_and_line(string name, string sound, string faulty)
    {
        RunningGame.Start();
        using var folder = new TemporaryFolder();
        var own = DataManager.Instance.ContentFolder;
        foreach (var source in Directory.GetFiles(own, "*.json", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(folder.FullName, Path.GetRelativePath(own, source));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(source, copy);
        }

        var file = Path.Combine(folder.FullName, name);
        var text = File.ReadAllText(file);
        var at = text.IndexOf(sound, StringComparison.Ordinal);
        File.WriteAllText(file, text.Remove(at, sound.Length).Insert(at, faulty));
        var told = new List<(string File, int Line)>();
        DataManager.Instance.ContentFolder = folder.FullName;
        DataManager.Instance.Misread += (place, line, _) => told.Add((place, line));

        Assert.Empty(new RunTuningCheck().Problems(GameDataSet.Instance));
        Assert.NotEmpty(new ChunkLibrary(Path.Combine(folder.FullName, ChunkLibrary.Folder)).Drawings);

        Assert.Equal((file, text[..at].Count(static letter => letter == '\n') + 1), Assert.Single(told));
    }
}
