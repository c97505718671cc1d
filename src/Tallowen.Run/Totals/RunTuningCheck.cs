using Tallowen.Data.Tables.Checks;

namespace Tallowen.Run.Totals;

/// <summary>Reads every part of the figures, for each tells its own faults, and looks for effects that don't exist and enemies without figures.</summary>
public sealed class RunTuningCheck : IContentCheck
{
    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        BowFigures.Read();
        RunTuning.Instance.Expect("effects", EffectTemplates.All.Select(static effect => effect.Name));
        return Enum.GetValues<EnemyType>().Where(static type => type != EnemyType.ShootEnemy && !EnemyFigures.Has(type))
            .Select(static type => new ContentProblem($"{type} has no figures") { File = EnemyFigures.FileOf(type) });
    }
}
