using Tallowen.Data.Tables.Checks;

namespace Tallowen.Run.Scenes.Checks;

/// <summary>Builds every scene, screen and template, and asks each of their components whether it is set up rightly.</summary>
internal sealed class SetupRules : IContentCheck
{
    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        Application.ContentFolder = DataManager.Instance.ContentFolder;
        return
        [
            .. SceneDefinition.All.SelectMany(static scene => ProblemsOf($"Scene {scene.Name}", scene.Build)),
            .. Catalogue.Instances<ScreenDefinition>().SelectMany(static screen => ProblemsOf($"Screen {screen.Name}", () => [screen.Build().Build()])),
            .. Catalogue.StaticValues<Template>().SelectMany(static template => ProblemsOf($"Template {template.Path}", () => [template.Build()])),
        ];
    }

    private static List<ContentProblem> ProblemsOf(string name, Func<IEnumerable<SceneObject>> build)
    {
        var problems = new List<ContentProblem>();
        var level = Log.Level;
        Log.Level = LogLevel.Error;
        Log.Written += Hear;
        try
        {
            var parts = new List<Component>();
            foreach (var root in build()) root.GetAllBelow(parts);
            foreach (var part in parts)
                problems.AddRange(part.Problems().Select(problem => new ContentProblem($"{name}, {part.Owner}, {part.GetType().Name}: {problem}")));
        }
        catch (Exception fault)
        {
            problems.Add($"{name} can't be built: {fault}");
        }
        finally
        {
            Log.Written -= Hear;
            Log.Level = level;
        }

        return problems;

        void Hear(LogLevel level, string source, string text) => problems.Add($"{name}: {text}");
    }
}
