using System.Diagnostics;
using Tallowen.Core.Testing;

namespace Tallowen.App.Tests;

/// <summary>The program as a player starts it, in a process of its own.</summary>
internal sealed record Started(int ExitCode, string Output, string Errors)
{
    /// <param name="switches">After the program's name.</param>
    /// <param name="hasDisplay">False hides it.</param>
    /// <param name="meanwhile">Done while it runs.</param>
    /// <param name="home">Where the player's own saves are looked for; without it the game gets a folder with <c>--data</c>.</param>
    public static Started With(string switches, bool hasDisplay = true, Action<Process>? meanwhile = null, string? home = null)
    {
        using var folder = new TemporaryFolder();
        var data = home is null ? $"--data {folder.FullName}" : "";
        var start = new ProcessStartInfo("dotnet", $"\"{Path.Combine(AppContext.BaseDirectory, "Tallowen.App.dll")}\" {data} {switches}")
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        };
        if (home is not null) start.Environment["XDG_DATA_HOME"] = home;
        if (!hasDisplay) start.Environment.Remove("DISPLAY");
        using var process = Process.Start(start)!;
        var errors = process.StandardError.ReadToEndAsync();
        meanwhile?.Invoke(process);
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return new(process.ExitCode, output, errors.Result);
    }
}
