using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Tallowen.Core.Testing;

namespace Tallowen.Tools.Runs;

/// <summary>
/// Asks how much dearer the pictures of one scene are than those of another. Both are played in turn on the same machine,
/// so that what else runs there weighs on both; what the processors did counts, not how long they took.
/// </summary>
public sealed partial class PictureTimesCommand : IToolCommand
{
    private const int Rounds = 3;
    private const double Allowed = 1.3;

    // As many extras as a road shows at once, and the same road without them.
    private static readonly string[] Usual = ["Cast", "CastAway"];

    public string Name => "picture-times";

    public string Usage =>
        $"PROGRAM [SCENE OTHER]: compare in Tallowen.App.dll the pictures of two scenes, {Usual[0]} and {Usual[1]} by default; "
        + $"more than {Allowed} times is a failure";

    public int Run(string[] arguments)
    {
        if (arguments is not [var program, .. var scenes] || !File.Exists(program) || scenes.Length is not (0 or 2)) return IToolCommand.WrongArguments;

        if (scenes.Length == 0) scenes = Usual;
        using var saves = new TemporaryFolder();
        var least = scenes.Select(static _ => double.PositiveInfinity).ToArray();
        for (var round = 0; round < Rounds; round++)
            for (var i = 0; i < scenes.Length; i++) least[i] = Math.Min(least[i], Play(program, scenes[i], saves.FullName));

        for (var i = 0; i < scenes.Length; i++) Console.WriteLine($"{scenes[i]}: {least[i]:0.0} ms of all processors a picture");
        Console.WriteLine($"{least[0] / least[1]:0.00} times");
        return least[0] / least[1] <= Allowed ? 0 : 1;
    }

    private static double Play(string program, string scene, string saves)
    {
        var start = new ProcessStartInfo("dotnet",
        [
            program, "--scene", scene, "--quality", "low", "--seconds", "8", "--seed", "1", "--frame-times", "--data", saves,
        ]) { RedirectStandardOutput = true };
        using var game = Process.Start(start)!;
        var text = game.StandardOutput.ReadToEnd();
        game.WaitForExit();
        return Together().Match(text) is { Success: true } found
            ? double.Parse(found.Groups[1].ValueSpan, CultureInfo.InvariantCulture)
            : double.PositiveInfinity;
    }

    [GeneratedRegex(@"all processors together ([\d.]+) ms")]
    private static partial Regex Together();
}
