using System.Reflection;
using Tallowen.Data.Tables.Checks;

namespace Tallowen.Tools;

/// <summary>Follows every reference and rule of the content; a build runs it when content or code has changed.</summary>
internal sealed class CheckContentCommand : IToolCommand
{
    public string Name => "check-content";

    public string Usage => "[FOLDER]: report the faults of a content folder as build errors";

    public int Run(string[] arguments)
    {
        // Whatever the log would tell is among the problems.
        Log.Level = LogLevel.Fatal;
        var folder = arguments.FirstOrDefault() ?? Path.Combine(AppContext.BaseDirectory, "content");
        var assemblies = Directory.GetFiles(AppContext.BaseDirectory, "Tallowen.*.dll").Select(Assembly.LoadFrom);
        var problems = new ContentCheck(Path.GetFullPath(folder)).Run(assemblies);
        foreach (var problem in problems) Console.WriteLine(problem);
        return problems.Count == 0 ? 0 : 1;
    }
}
