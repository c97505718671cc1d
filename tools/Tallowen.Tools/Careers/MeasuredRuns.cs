using System.Globalization;

namespace Tallowen.Tools.Careers;

/// <summary>
/// How an average player fares in each episode, as the command `roads` has measured it: once at the attack that the table recommends,
/// once with <see cref="WeakStrength"/> of it. The two files are its output.
/// </summary>
internal static class MeasuredRuns
{
    private const float WeakStrength = 0.65f;

    private static readonly Lazy<Dictionary<string, Result>> Fit = new(static () => Read("measured-100.txt")), Weak = new(static () => Read("measured-65.txt"));

    /// <summary>The share of runs that are won, and the stars of those.</summary>
    /// <param name="scene">The episode.</param>
    /// <param name="strength">The hero's attack as a share of the recommended one.</param>
    public static (float Won, float Stars) Of(string scene, float strength)
    {
        var fit = Fit.Value[scene];
        var weak = Weak.Value.GetValueOrDefault(scene, fit);
        var share = Math.Clamp((strength - WeakStrength) / (1 - WeakStrength), 0, 1);
        var won = weak.Won + ((fit.Won - weak.Won) * share);
        var stars = weak.Stars + ((fit.Stars - weak.Stars) * share);

        // Nobody has measured what lies below; it gets worse.
        return (won * MathF.Min(1, strength / WeakStrength), won > 0 ? Math.Clamp(stars / won, 1, 3) : 1);
    }

    private static Dictionary<string, Result> Read(string file)
    {
        using var text = new StreamReader(typeof(MeasuredRuns).Assembly.GetManifestResourceStream(file)!);
        return text.ReadToEnd().Split('\n').Select(static line => line.Split('|', StringSplitOptions.TrimEntries)).Where(static row => row.Length > 4
            && row[1] == "average")
            .ToDictionary(static row => row[0], static row => new Result(Number(row[3].TrimEnd('%')) / 100, Number(row[4])));

        static float Number(string cell) => float.Parse(cell, CultureInfo.InvariantCulture);
    }

    /// <param name="Won">Share of all runs.</param>
    /// <param name="Stars">On average over all runs, also lost ones.</param>
    private readonly record struct Result(float Won, float Stars);
}
