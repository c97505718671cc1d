using System.Reflection;
using Tallowen.Data.Documents;

namespace Tallowen.Data.Tables.Checks;

/// <summary>Follows every reference and rule of the content in a folder.</summary>
public sealed class ContentCheck(string contentFolder)
{
    private readonly List<string> lines = [];

    /// <summary>The problems as a build understands them: "file(line): error Rule: text". Begins a game of its own.</summary>
    public IReadOnlyList<string> Run(IEnumerable<Assembly> assemblies)
    {
        RunningGame.Start();
        var tables = DataManager.Instance;
        tables.ContentFolder = contentFolder;
        tables.Reader.Strict = true;
        tables.Reader.LeftOut += (place, fault) => Add(place, "Row", fault);
        tables.Misread += (file, line, fault) => Add(file, Math.Max(line, 1), "File", fault);
        try
        {
            var data = Load(tables);

            // Whoever names a row that was left out would seem to be at fault.
            if (lines.Count == 0)
                foreach (var problem in new ReferenceCheck(data, tables.Reader.Rows.Keys).Problems()) Add(problem, "Reference");
            foreach (var check in ChecksIn(assemblies)) Ask(check, data);
        }
        catch (BrokenTableException fault)
        {
            Add(fault.Place, "Table", fault.Message);
        }
        catch (InvalidDataException fault)
        {
            Add(default(RowPlace), "Table", fault.Message);
        }

        // What names no line often only follows from what does.
        return [.. lines.Distinct().OrderBy(line => line.StartsWith($"{contentFolder}(", StringComparison.Ordinal))];
    }

    /// <summary>A check that stumbles over the content has found a fault too.</summary>
    private void Ask(IContentCheck check, GameDataSet data)
    {
        try
        {
            foreach (var problem in check.Problems(data)) Add(problem, check.GetType().Name);
        }
        catch (Exception fault)
        {
            Add(default(RowPlace), check.GetType().Name, fault.ToString());
        }
    }

    private static GameDataSet Load(DataManager tables)
    {
        GameDataSet.Instance.Init();
        tables.Load<NewUserData>("Local/NewUserData");
        tables.Load<SceneLoadTipsItemContainer>("Client/SceneLoadTipsItemData");
        return GameDataSet.Instance;
    }

    private static IEnumerable<IContentCheck> ChecksIn(IEnumerable<Assembly> assemblies) =>
        from assembly in assemblies
        from type in assembly.GetTypes()
        where type.IsAssignableTo(typeof(IContentCheck)) && !type.IsAbstract
        orderby type.FullName
        select (IContentCheck)Activator.CreateInstance(type)!;

    private void Add(ContentProblem problem, string rule)
    {
        if (problem.File is { } file) Add(Path.Combine(contentFolder, file), problem.Line, rule, problem.Text);
        else Add(problem.Row is { } row ? DataManager.Instance.Reader.Rows.GetValueOrDefault(row) : default, rule, problem.Text);
    }

    private void Add(RowPlace place, string rule, string text) =>
        Add(place.Table is { } table ? DataManager.Instance.FileOf(table) : contentFolder, Math.Max(place.Line, 1), rule, text);

    private void Add(string file, int line, string rule, string text) => lines.Add($"{file}({line}): error {rule}: {text.ReplaceLineEndings(" ")}");
}
