namespace Tallowen.Run.Track.Collectables;

/// <summary>Brings the street closer to a celebration.</summary>
public sealed class FeverEnergyItem : CollectableItem
{
    public float value = 1;

    protected override void CollectionAction()
    {
        if (FeverTimeViewModel.Instance is { } gauge) gauge.CurrentValue += value;
        DoSplineMove();
    }
}
