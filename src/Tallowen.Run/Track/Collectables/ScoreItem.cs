namespace Tallowen.Run.Track.Collectables;

/// <summary>A snack for on the way: score.</summary>
public sealed class ScoreItem : CollectableItem
{
    public float value = 10;

    /// <summary>It counts for the level's task and flies there.</summary>
    public bool needFlyToTaskTarget;

    protected override bool IsCollectPop => true;

    protected override SceneObject? Target => needFlyToTaskTarget ? GameGUIInstance.Instance?.taskTarget : GameGUIInstance.Instance?.scoreTarget;

    public override void CollectedByEnemy(NavagationEnemy enemy) => enemy.CollectItem(isCoin: false, value, gpeType);

    protected override void CollectionAction()
    {
        var gain = value;
        if (GameData.Instance is { } run)
        {
            gain = GameData.CalculateFloatScore(isDoubleScale ? value * 2 : value);
            if (gpeType is CollectableGPEType.ScoreSmall3 or CollectableGPEType.ScoreMedium3)
                gain += run.DataSource.GetFloatParameter(ModifyDataType.CollectDrumstickExtraScore);
            run.Score += gain;
        }

        if (gpeType is >= CollectableGPEType.ScoreMedium1 and <= CollectableGPEType.ScoreFly) ScoreAddController.Instance?.AddScoreItem((int)MathF.Floor(gain));
        PlaySound(AudioName.CollectCoin);
        DoSplineMove();
    }
}
