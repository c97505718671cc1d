namespace Tallowen.Menus.Preview;

/// <summary>The looks of the heroes' skills without what they do in a run: "SkillPreview/TornadoSkill".</summary>
public static class PreviewLooks
{
    public const string Folder = "SkillPreview/";

    public static readonly Template[] All = [.. Enum.GetNames<SkillType>()
        .Where(static name => name != nameof(SkillType.None))
        .Select(static name => new Template(Folder + name, () => LookOf(name)))];

    private static SceneObject LookOf(string skill)
    {
        var whole = SkillManager.GetSkillPrefab(skill)?.Build();
        var look = whole?.GetBelow<ContinousAttackSkill>()?.skillFx?.Owner ?? new SceneObject(skill);
        look.SetParent(null, keepWorldPose: false);
        return look;
    }
}
