/*
 * Collecting it adds one to the CollectRunes task, plays a sound and removes the item.
 */
namespace Tallowen.Run.Track.Collectables;

/// <summary>A rune that only counts.</summary>
public sealed class EnergyItem : CollectableItem
{
    protected override void CollectionAction()
    {
        TaskViewModel.Instance?.AddData(1, KPIType.CollectRunes);
        PlaySound(AudioName.LevelTarget);
        Kill();
    }
}
