using Tallowen.Data.Tables.Checks;

namespace Tallowen.Run.Totals;

/// <summary>Reads every part of the figures, for each tells its own faults, and looks for effects that don't exist.</summary>
public sealed class RunTuningCheck : IContentCheck
{
    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        EnemyFigures.Of(default);
        BowFigures.Read();
        RunTuning.Instance.Expect("effects", EffectTemplates.All.Select(static effect => effect.Name));
        return [];
    }
}
