/*
 * Starts this test assembly in child processes, kills each at a random moment while it saves, and
 * checks what is left in their one shared save folder. The test starts all the processes first,
 * and PlayAndKill then lets them go one at a time by sending a line. After each kill SaveGame.Read
 * opens the folder in the test's own process, and the next child goes on from the same folder.
 */
using System.Diagnostics;
using Tallowen.Core.Testing;

namespace Tallowen.Data.Tests.Saves;

public sealed class KillTests : IDisposable
{
    private const int Kills = 15;

    private readonly TemporaryFolder folder = new();

    [Fact]
    public void A_killed_game_loses_at_most_the_change_it_was_writing()
    {
        var chance = new Random(7);
        // All get ready at once, then play and die one after another.
        var start = new ProcessStartInfo("dotnet", [typeof(KillTests).Assembly.Location, folder.FullName])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true,
        };
        var games = Enumerable.Range(0, Kills).Select(_ => Process.Start(start)!).ToList();
        foreach (var game in games)
        {
            var last = PlayAndKill(game, chance.Next(40));
            var kept = SaveGame.Read(folder.FullName);
            Assert.NotEmpty(kept);
            // The three documents must agree on one number. It is last + 1 when the kill fell
            // between the save reaching the disk and its line reaching the output.
            Assert.InRange(Assert.Single(kept.Distinct()), last, last + 1);
        }
    }

    public void Dispose() => folder.Dispose();

    /// <summary>The last count that the killed game knew to be on disk.</summary>
    private static long PlayAndKill(Process game, int milliseconds)
    {
        using var playing = game;
        game.StandardInput.WriteLine();
        var first = game.StandardOutput.ReadLine();
        game.WaitForExit(milliseconds);
        game.Kill();
        var rest = game.StandardOutput.ReadToEnd();
        // Drops the half-written line that a kill can leave: "12\n1" keeps "12\n". Without any
        // line break LastIndexOf gives -1, so nothing is kept and the first line alone counts.
        var complete = rest[..(rest.LastIndexOf('\n') + 1)];
        return complete.Split('\n', StringSplitOptions.RemoveEmptyEntries).Append(first).Max(line => long.Parse(line!));
    }
}
