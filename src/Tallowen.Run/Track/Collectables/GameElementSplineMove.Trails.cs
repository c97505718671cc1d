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
        if (!IsSeen(sourcePosition) || GameGUIInstance.Instance is not { effectRoot: { } root } hud) return;
        FlyTrail(sourcePosition, root, AnyCurve(), hud.PlayPetSkillEffectFx);
    }

    /// <summary>An arrow has hit; out of sight it doesn't count, and with all trails in flight it counts at once.</summary>
    public void OnKilledFpsEnemy(Vector3 sourcePosition, Action? moveOver)
    {
        if (!IsSeen(sourcePosition)) return;
        if (GameGUIInstance.Instance is not { fpsTarget: { } mark } hud || !FlyTrail(sourcePosition, mark, xAxisCurve[2], Arrived)) moveOver?.Invoke();

        void Arrived()
        {
            ParticleSystemPlayHelper.PlayFx(hud.fpsTargetDown, true);
            moveOver?.Invoke();
        }
    }

    protected override void OnStart()
    {
        Owner.Reserve(maxTrailFxNumber + bigExplodeCoinNumber + maxSplineMoveCount);
        if (trailFxTemplate is null) return;
        for (var i = 0; i < maxTrailFxNumber; i++) aliveTrailList.Enqueue(trailFxTemplate.Make(active: false, Owner));
    }

    private static bool IsSeen(Vector3 place) => Camera.Main?.ToViewport(place) is { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: > 0 };

    private bool FlyTrail(Vector3 from, SceneObject to, Curve side, Action arrived)
    {
        if (Camera.Main is not { } eye || GetTrailFx() is not { } trail) return false;
        trail.GetBelow<Trail>()?.Clear();
        trail.Active = true;
        Mover(trail).Fly(this, eye.ToCanvas(from), to, side, Arrived, counts: false);
        return true;

        void Arrived()
        {
            RecycleTrail(trail);
            arrived();
        }
    }
}
