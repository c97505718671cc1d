namespace Tallowen.Run.Skills;

/// <summary>Pays the score of an enemy that a skill has beaten.</summary>
internal static class SkillScore
{
    public static void Pay(SceneObject target)
    {
        if (target.Get<IEnemy>() is not { IsDead: true } enemy || GameData.Instance is not { } run) return;
        run.Score += GameData.CalculateFloatScore(enemy.Score) * (1 + run.DataSource.GetFloatParameter(ModifyDataType.SkillExtraScoreScale));
    }
}
