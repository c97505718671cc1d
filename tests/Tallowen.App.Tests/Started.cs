using System.Diagnostics;
using Tallowen.Core.Testing;

namespace Tallowen.App.Tests;

/// <summary>The program as a player starts it, in a process of its own.</summary>
internal sealed record Started(int ExitCode, string Output, string Errors)
{
    public static Started With(string switches, bool hasDisplay = true, Action<Process>? meanwhile = null)
    {
        using var folder = new TemporaryFolder();
        var start = new ProcessStartInfo("dotnet", $"{Path.Combine(AppContext.BaseDirectory, "Tallowen.App.dll")} --data {folder.FullName} {switches}")
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        };
        if (!hasDisplay) start.Environment.Remove("DISPLAY");
        using var process = Process.Start(start)!;
        var errors = process.StandardError.ReadToEndAsync();
        meanwhile?.Invoke(process);
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return new(process.ExitCode, output, errors.Result);
    }
}
