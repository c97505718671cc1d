namespace Tallowen.Run.Totals;

/// <summary>Hands over what a run has brought when it ends.</summary>
public static class InGameStatistic
{
    public static void InGameStatitic()
    {
        GameData.Instance?.UpdateStatisticData();
        TaskViewModel.Instance?.UpdateStatisticData();
    }
}
