using System.Collections.Concurrent;

namespace Tallowen.Engine.Binding;

/// <summary>Makes the text of a path from the lambda that names it.</summary>
internal static class PathText
{
    // Rows are written down anew for each item.
    private static readonly ConcurrentDictionary<string, string> Known = new();

    /// <summary>"m => m.Selected!.Attack" gives "Selected.Attack".</summary>
    public static string FromLambda(string lambda) => Known.GetOrAdd(lambda, Read);

    private static string Read(string lambda)
    {
        var arrow = lambda.IndexOf("=>", StringComparison.Ordinal);
        if (arrow >= 0)
        {
            var parameter = lambda[..arrow].Replace("static", "", StringComparison.Ordinal).Trim(' ', '(', ')');
            var steps = lambda[(arrow + 2)..].Replace("!", "", StringComparison.Ordinal)
                .Replace("?", "", StringComparison.Ordinal).Split('.', StringSplitOptions.TrimEntries);
            if (steps.Length > 1 && steps[0] == parameter && steps.Skip(1).All(IsName)) return string.Join('.', steps[1..]);
        }

        throw new ArgumentException($"{lambda} is no path of properties");
    }

    private static bool IsName(string step) => step.Length > 0 && !char.IsDigit(step[0]) && step.All(letter => char.IsLetterOrDigit(letter) || letter == '_');
}
