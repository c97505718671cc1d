using Tallowen.Core.Testing;

namespace Tallowen.Server.Tests;

/// <summary>A new player's game at noon; a logged error fails the test that does not expect it.</summary>
public abstract class ServerTest : IDisposable
{
    protected static readonly DateTime Noon = new(2026, 1, 5, 12, 0, 0);

    private readonly LogLines errors = new(LogLevel.Error);

    protected ServerGame Game { get; } = new(Noon);

    protected static GameDataSet Tables => GameDataSet.Instance;

    public void Dispose()
    {
        Game.Dispose();
        errors.Dispose();
        Assert.Empty(errors.Lines);
        GC.SuppressFinalize(this);
    }

    /// <summary>Takes an error that the test has provoked.</summary>
    protected void Expect(string text) => Assert.Equal(1, errors.Lines.RemoveAll(error => error.Contains(text, StringComparison.Ordinal)));

    /// <summary>With a refill that has just begun.</summary>
    protected void SetHearts(int amount) => (Game.Player.Heart.Amount, Game.Player.Heart.RefillStartTime) = (amount, Game.Now);

    /// <summary>Ends the run with this many stars.</summary>
    protected List<ServerAnswer> Win(int levelID, int stars = 3, params (KPIType Type, int Value)[] more)
    {
        var row = Tables.GetLevelData(levelID)!;
        var report = more.ToDictionary(part => part.Type, part => part.Value);
        report[row.TaskType] = stars switch { 3 => row.TargetValueC, 2 => row.TargetValueB, _ => row.TargetValueA };
        SetHearts(99);
        Assert.Equal(LevelResult.Success, Game.ResultOf(s => s.StartStoryLevel(levelID)));
        return Game.Ask(s => s.EndStoryLevel(new() { isClearLevel = true, valueDictionary = report }));
    }
}
