namespace Tallowen.Run.Skills;

/// <summary>Brings the skills into a run: their buttons, the announcement over the screen, the help of the pets.</summary>
public sealed class SkillPart : IRunPart
{
    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        var screen = run.Hud.Find("Screen")!;
        var corner = screen.Find("Powers") ?? screen;
        var button = corner.Hang(SkillButtons.Skill().Build());
        corner.Hang(SkillButtons.Pet().Build());
        if (run.Hud.Get<GameGUIInstance>() is { } hud) hud.skillButton = button;
        run.Runner.Hang(new SceneObject("PetHelp") { Components = [new PetSkillCountTimer()] });
        return [SkillCutIn.Build(screen)];
    }
}
