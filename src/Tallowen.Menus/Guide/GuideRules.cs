using Tallowen.Data.Tables.Checks;

namespace Tallowen.Menus.Guide;

/// <summary>What nobody can finish keeps the guide busy for good, and a busy guide keeps the greetings of the menu silent.</summary>
internal sealed class GuideRules : IContentCheck
{
    private static readonly GuideStepType[] Beginning =
        [GuideStepType.PlayIntroduce, GuideStepType.ChallengeButton, GuideStepType.LevelNode, GuideStepType.LevelNodePanel, GuideStepType.ContinueChallenge];

    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        Application.ContentFolder = DataManager.Instance.ContentFolder;
        var guide = RunTuning.Instance.Read<GuideContent>("guide") ?? new();
        var screens = Catalogue.Instances<ScreenDefinition>().ToDictionary(static screen => screen.Name, static screen => screen.Build().Build());
        return Faults(guide, screens).Select(static text => new ContentProblem(text) { File = "run.json" });
    }

    private static IEnumerable<string> Faults(GuideContent guide, Dictionary<string, SceneObject> screens)
    {
        var first = guide.forced.Find(static stage => stage.stage == GuideStageType.ChallengeLevel1);
        if (first?.steps.Select(static step => step.step).SequenceEqual(Beginning) != true)
            yield return $"The first stage has to be {string.Join(", ", Beginning)}";

        var buttons = new List<SystemUnlocker>();
        foreach (var screen in screens.Values) screen.GetAllBelow(buttons);
        foreach (var row in guide.unlock)
        {
            if (!buttons.Exists(button => button.Condition == row.system)) yield return $"No button shows that {row.system} opens";
            var way = guide.conditions.Find(stage => stage.stage == row.relate);
            if (row.relate != ConditionTutorialStage.None && way?.steps.Exists(step => step.savePoint && step.relate == row.relate) != true)
                yield return $"The guide to {row.relate} has no save point";
        }

        foreach (var (stage, step) in guide.conditions.SelectMany(static way => way.steps, static (way, step) => (way.stage, step.step)))
            if (!GuideTargets.Has(stage, step)) yield return $"The guide to {stage} has no widget for {step}";
        foreach (var (screen, widget) in GuideTargets.Places)
            if (!screens.TryGetValue(screen, out var built) || GuideTargets.Named(built, widget) is null) yield return $"{screen} has no {widget} to point at";
    }
}
