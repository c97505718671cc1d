using System.Diagnostics;

namespace Tallowen.Data.Tests.Saves;

public sealed class KillTests : IDisposable
{
    private const int Kills = 15;

    private readonly string folder = Directory.CreateTempSubdirectory("saves").FullName;

    [Fact]
    public void A_killed_game_loses_at_most_the_change_it_was_writing()
    {
        var chance = new Random(7);
        for (var i = 0; i < Kills; i++)
        {
            var last = PlayAndKill(chance.Next(40));
            Assert.All(SaveGame.Read(folder), value => Assert.InRange(value, last, last + 1));
            Assert.NotEmpty(SaveGame.Read(folder));
        }
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>The last count that the killed game knew to be on disk.</summary>
    private long PlayAndKill(int milliseconds)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(KillTests).Assembly.Location, folder]) { RedirectStandardOutput = true };
        using var game = Process.Start(start)!;
        var first = game.StandardOutput.ReadLine();
        game.WaitForExit(milliseconds);
        game.Kill();
        var rest = game.StandardOutput.ReadToEnd();
        var complete = rest[..(rest.LastIndexOf('\n') + 1)];
        return complete.Split('\n', StringSplitOptions.RemoveEmptyEntries).Append(first).Max(line => long.Parse(line!));
    }
}
