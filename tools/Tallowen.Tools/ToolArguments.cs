using System.Globalization;

namespace Tallowen.Tools;

/// <summary>Reads what follows a command's name.</summary>
internal static class ToolArguments
{
    /// <summary>The number at that place, or the usual one where nothing was given.</summary>
    public static int Number(this string[] arguments, int place, int usual) =>
        arguments.Length > place ? int.Parse(arguments[place], CultureInfo.InvariantCulture) : usual;
}
