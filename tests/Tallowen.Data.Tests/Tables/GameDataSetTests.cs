using Tallowen.Core;
using Tallowen.Data.Enumerations;
using Tallowen.Data.Tables;

namespace Tallowen.Data.Tests.Tables;

public sealed class GameDataSetTests : IDisposable
{
    private readonly List<string> lines = [];

    public GameDataSetTests()
    {
        RunningGame.Start();
        Log.Written += Write;
    }

    public void Dispose() => Log.Written -= Write;

    [Fact]
    public void The_games_own_tables_load_without_a_word()
    {
        var data = GameDataSet.Instance;
        data.Init();

        Assert.Empty(lines);
        Assert.Equal(167, data.kpiConfigDictionary.Count);
        Assert.Equal(31, data.ladderGroupDataDictionary.Count);
        Assert.Equal(36, data.levelDataDictionary.Count);
    }

    private void Write(LogLevel level, string name, string text) => lines.Add($"{level} {name}: {text}");
}
