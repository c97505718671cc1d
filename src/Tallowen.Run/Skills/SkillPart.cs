namespace Tallowen.Run.Skills;

/// <summary>Brings the skills into a run, and the announcement over its screen.</summary>
public sealed class SkillPart : IRunPart
{
    public IEnumerable<SceneObject> Build(RunPlan plan)
    {
        yield return SkillCutIn.Build(plan.Hud.Find("Screen")!);
    }
}
