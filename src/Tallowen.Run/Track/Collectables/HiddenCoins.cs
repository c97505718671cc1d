namespace Tallowen.Run.Track.Collectables;

/// <summary>Throws a coin on each place below it as soon as it is switched on.</summary>
public sealed class HiddenCoins : Component
{
    public required Template coin;

    protected override void OnActivate()
    {
        if (CollectableItemSpawner.Instance is not { } spawner) return;
        foreach (var place in Owner.Children) spawner.SpawnCoin(coin, place.WorldPosition, randomAngle: false);
    }
}
