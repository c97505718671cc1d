namespace Tallowen.Run.Track.Collectables;

/// <summary>A bone for the pet at home.</summary>
public sealed class DogFood : CollectableItem
{
    protected override bool IsCollectPop => true;

    protected override SceneObject? Target => GameGUIInstance.Instance?.energyTarget;

    protected override void CollectionAction()
    {
        if (GameData.Instance is { } run) run.DogFoodCount++;
        TaskViewModel.Instance?.AddData(1, KPIType.DogFood);
        PlaySound(AudioName.LevelTarget);
        DoSplineMove();
    }
}
