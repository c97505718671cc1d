using System.Globalization;

namespace Tallowen.Tools.Careers;

/// <summary>
/// How players fare in each episode, as the command `roads` has measured it at several shares of the attack that the table recommends.
/// The files are its output.
/// </summary>
internal static class MeasuredRuns
{
    /// <summary>Percent of the recommended attack, the least first.</summary>
    private static readonly int[] Strengths = [45, 55, 65, 100];

    private static readonly Lazy<Dictionary<(string Scene, string Player), Result>[]> Measured =
        new(static () => [.. Strengths.Select(static percent => Read($"measured-{percent}.txt"))]);

    /// <summary>The share of runs that an average player wins, and the stars of those.</summary>
    /// <param name="scene">The episode.</param>
    /// <param name="strength">The hero's attack as a share of the recommended one.</param>
    /// <param name="skill">0 for an average player, 1 for a sharp one.</param>
    public static (float Won, float Stars) Of(string scene, float strength, float skill)
    {
        // A beaten extra has taken whole shots, so that strengths between two measured ones are like the lesser.
        var measured = Measured.Value[Math.Max(0, Array.FindLastIndex(Strengths, percent => percent <= strength * 100))];
        var (average, sharp) = (measured[(scene, "average")], measured[(scene, "sharp")]);

        // A sharp player fights less, which helps nobody whose weapon is too weak.
        var won = Math.Max(average.Won, float.Lerp(average.Won, sharp.Won, skill));
        var stars = Math.Max(average.Stars, float.Lerp(average.Stars, sharp.Stars, skill));
        return (won, won > 0 ? Math.Clamp(stars / won, 1, 3) : 1);
    }

    private static Dictionary<(string Scene, string Player), Result> Read(string file)
    {
        using var text = new StreamReader(typeof(MeasuredRuns).Assembly.GetManifestResourceStream(file)!);
        return text.ReadToEnd().Split('\n').Select(static line => line.Split('|', StringSplitOptions.TrimEntries))
            .Where(static row => row.Length > 4 && row[0] != "episode")
            .ToDictionary(static row => (row[0], row[1]), static row => new Result(Number(row[3].TrimEnd('%')) / 100, Number(row[4])));

        static float Number(string cell) => float.Parse(cell, CultureInfo.InvariantCulture);
    }

    /// <param name="Won">Share of all runs.</param>
    /// <param name="Stars">On average over all runs, also lost ones.</param>
    private readonly record struct Result(float Won, float Stars);
}
