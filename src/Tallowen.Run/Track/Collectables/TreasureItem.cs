namespace Tallowen.Run.Track.Collectables;

/// <summary>A prop box full of things; it always flies to the screen, with a trail behind it.</summary>
public sealed class TreasureItem : CollectableItem
{
    public Template? flyFxTemplate;

    private readonly Action arrive;
    private SceneObject? flyFxInstance;

    public TreasureItem() => arrive = SplineMoveEnd;

    protected override bool IsCollectPop => true;

    protected override SceneObject? Target => GameGUIInstance.Instance?.treasureTarget;

    public override void Kill()
    {
        GameElementController.Instance?.StopParticle(flyFxInstance);
        flyFxInstance = null;
        base.Kill();
    }

    protected override void CollectionAction()
    {
        if (GameData.Instance is { } run) run.TreasureCount++;
        DoSplineMove();
        if (LevelManager.IsEndless) IRunTutorial.Instance?.SetEndlessTutorial(TutorialTrigger.TreasureGotHint);
        PlaySound(AudioName.Acquire);
    }

    protected override void DoSplineMove()
    {
        splineMove = true;
        if (GameElementSplineMove.Instance is not { } flights || !flights.CanFlying())
        {
            Kill();
            return;
        }

        flights.OnCollectItem(Owner, arrive, Target, ignoreMaxCount: true);
        flyFxInstance = GameElementController.Instance?.PlayParticle(flyFxTemplate, Owner);
    }

    private void SplineMoveEnd()
    {
        if (GameData.Instance is { } run) run.EnableTreasureIcon = true;
        Kill();
    }
}
