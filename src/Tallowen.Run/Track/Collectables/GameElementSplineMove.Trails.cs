namespace Tallowen.Run.Track.Collectables;

/// <content>Glowing trails from the track to the screen: for what pets and arrows bring.</content>
public sealed partial class GameElementSplineMove
{
    private readonly Queue<SceneObject> aliveTrailList = new();
    private int currentActivedTrailFx;

    /// <summary>Null when all are in flight.</summary>
    public SceneObject? GetTrailFx()
    {
        if (currentActivedTrailFx >= maxTrailFxNumber || !aliveTrailList.TryDequeue(out var trail)) return null;
        currentActivedTrailFx++;
        return trail;
    }

    public void RecycleTrail(SceneObject trail)
    {
        trail.Active = false;
        trail.SetParent(Owner, keepWorldPose: false);
        aliveTrailList.Enqueue(trail);
        currentActivedTrailFx--;
    }

    /// <summary>A pet has found something; shown only if its place can be seen.</summary>
    public void OnPetCreateEffect(Vector3 sourcePosition)
    {
        if (Camera.Main?.ToViewport(sourcePosition) is not { X: >= 0 and <= 1, Y: >= 0 and <= 1 } || GameGUIInstance.Instance is not { effectRoot: { } root } hud) return;
        FlyTrail(sourcePosition, root, AnyCurve(), hud.PlayPetSkillEffectFx);
    }

    /// <summary>An arrow has hit.</summary>
    public void OnKilledFpsEnemy(Vector3 sourcePosition, Action? moveOver)
    {
        if (GameGUIInstance.Instance is not { fpsTarget: { } mark } hud) return;
        FlyTrail(sourcePosition, mark, xAxisCurve[2], () =>
        {
            ParticleSystemPlayHelper.PlayFx(hud.fpsTargetDown, true);
            moveOver?.Invoke();
        });
    }

    protected override void OnStart()
    {
        Owner.Reserve(maxTrailFxNumber + bigExplodeCoinNumber + maxSplineMoveCount);
        if (trailFxTemplate is null) return;
        for (var i = 0; i < maxTrailFxNumber; i++) aliveTrailList.Enqueue(trailFxTemplate.Make(active: false, Owner));
    }

    private void FlyTrail(Vector3 from, SceneObject to, Curve side, Action arrived)
    {
        if (Camera.Main is not { } eye || GetTrailFx() is not { } trail) return;
        trail.GetBelow<Trail>()?.Clear();
        trail.Active = true;
        Mover(trail).Fly(this, eye.ToCanvas(from), to, side, Arrived, counts: false);

        void Arrived()
        {
            RecycleTrail(trail);
            arrived();
        }
    }
}
