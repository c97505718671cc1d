namespace Tallowen.Run.Track.Collectables;

/// <summary>A rune of the place; it looks different in each.</summary>
public sealed class Energy : CollectableItem
{
    /// <summary>Flies to the picture of the task in its place.</summary>
    public Template? flyMoveTemplate;
    public Template? moveOverFx;

    /// <summary>One for each style, in their order.</summary>
    public SceneObject[] models = [];

    public void SetModel(ChunkStyle style)
    {
        for (var i = 0; i < models.Length; i++) models[i].Active = i == (int)style;
    }

    protected override void CollectionAction()
    {
        TaskViewModel.Instance?.AddData(1, KPIType.CollectRunes);
        PlaySound(AudioName.LevelTarget);
        if (GameGUIInstance.Instance?.taskTarget is { } counter && flyMoveTemplate is not null && CameraEffectManager.GetInstance()?.mainCamera is { } camera)
            GameElementSplineMove.Instance?.CreateSplineMoveItemInGUISpace(
                flyMoveTemplate, camera.ToCanvas(Owner.WorldPosition), counter, GameGUIInstance.Instance.OnCollectEnergyDone, moveOverFx);
        Kill();
    }
}
