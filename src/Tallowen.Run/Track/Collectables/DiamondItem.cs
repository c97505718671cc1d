namespace Tallowen.Run.Track.Collectables;

/// <summary>A stone of the teahouse's chandelier.</summary>
public sealed class DiamondItem : CollectableItem
{
    public int value = 1;

    protected override void CollectionAction()
    {
        if (GameData.Instance is { } run) run.DiamondCount += value;
        TaskViewModel.Instance?.AddData(value, KPIType.EndlessGetDiamond);
        Kill();
        ScoreAddController.Instance?.AddDiamondItem(value);
        PlaySound(AudioName.Acquire);
    }
}
