namespace Tallowen.Run.Track.Collectables;

/// <summary>Flies the thing beside it in an arc over the screen to a counter.</summary>
[Order(FrameOrder.HudFlights)]
public sealed class SplineMoveItem : Component
{
    /// <summary>Metres before the eye at which it arrives.</summary>
    private const float ArrivalDepth = 4;

    private GameElementSplineMove? owner;
    private Ref<SceneObject> target;
    private Action? moveOver;
    private Curve side = Curve.Linear(0, 0, 1, 1);
    private Vector3 start;
    private Vector3 fromScale;
    private Vector3 toScale;
    private float lerpTimer;
    private bool isCounted;
    private int? layerBefore;

    /// <summary>Begins at a point of the canvas; z is the distance from the eye.</summary>
    public void Fly(GameElementSplineMove flights, Vector3 from, SceneObject? counter, Curve sideCurve, Action? over, bool counts)
    {
        (owner, start, target, side, moveOver) = (flights, from, counter is null ? default : new(counter), sideCurve, over);
        (fromScale, toScale) = (Owner.Scale * flights.startScale, Owner.Scale * flights.targetScale);
        lerpTimer = 0;
        isCounted = counts;
        Enabled = true;
        flights.currentSplineMoveItemCount += counts ? 1 : 0;
        layerBefore ??= Owner.Layer;
        Owner.SetLayer(GameElementSplineMove.Layer);
        Place(0);
    }

    /// <summary>Ends the flight on the way; nothing arrives.</summary>
    public void Cancel()
    {
        if (isCounted && owner is not null) owner.currentSplineMoveItemCount--;
        if (layerBefore is { } layer) Owner.SetLayer(layer);
        (isCounted, layerBefore) = (false, null);
        moveOver = null;
        Enabled = false;
    }

    protected override void OnDeactivate() => Cancel();

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (owner is null || Scene.Find<LevelStateMachine>() is { IsPaused: true }) return;
        lerpTimer += owner.ignoreTimeScale ? time.RealDelta : time.Delta;
        Place(Maths.Clamp01(lerpTimer / owner.lerpTime));
        if (lerpTimer <= owner.lerpTime) return;
        var over = moveOver;
        Cancel();
        over?.Invoke();
    }

    private void Place(float share)
    {
        if (owner?.TrailCamera is not { } camera) return;
        var end = target.Value is not { } counter ? Vector3.Zero : counter.Rect is { } rect ? new(rect.Area.Center, 0) : counter.WorldPosition;
        var at = Maths.Slerp(start with { Z = 0 }, end with { Z = 0 }, share);
        at.X = Maths.Lerp(start.X, end.X, side.At(share));
        var depth = Maths.Lerp(MathF.Max(start.Z, ArrivalDepth), ArrivalDepth, share);
        Owner.WorldPosition = camera.ToWorld(new(at.X, at.Y), depth);
        Owner.Scale = Vector3.Lerp(fromScale, toScale, share);
    }
}
