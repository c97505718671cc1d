/*
 * Carries each frame's touches, pointer moves and wheel turns to whatever lies beneath them. Step
 * calls Serve, which looks for a PointerInput first and, finding none, drops presses and hover.
 * Otherwise Follow hands each touch to the PointerTrack of its id, with a target from HitAt, or
 * from ModelAt where no graphic was hit. Hover and wheel are served after the touches.
 */
using Tallowen.Engine.Objects;

namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>Brings clicks and drags to widgets and models, in step 5 of a frame.</summary>
internal sealed class PointerSystem
{
    private readonly List<Canvas> canvases = [];
    private readonly List<Camera> cameras = [];
    private readonly List<PointerTrack> tracks = [];
    private Ref<Selectable> hovered;
    private Vector2 lastPointer;

    public static PointerSystem Instance => RunningGame.Get<PointerSystem>();

    /// <summary>The field that takes the keys.</summary>
    public Ref<InputControl> Focus { get; set; }

    public void Step(in FrameTime time)
    {
        // An exception is swallowed only if Faults.Report returns true; the touches left in this
        // frame are then skipped.
        try
        {
            Serve(time);
        }
        catch (Exception exception) when (Faults.Report(exception, "A handler of the pointer"))
        {
        }
    }

    /// <summary>The topmost graphic of all canvases that takes the pointer at this point.</summary>
    public Graphic? HitAt(Vector2 point)
    {
        canvases.Clear();
        Scene.FindAll(canvases);
        Graphic? hit = null;
        var depth = float.NegativeInfinity;
        foreach (var canvas in canvases)
        {
            // Later ones are on top when depths are equal.
            if (canvas.inWorld || canvas.depth < depth || canvas.HitAt(point) is not { } found) continue;
            (hit, depth) = (found, canvas.depth);
        }

        return hit;
    }

    private void Serve(in FrameTime time)
    {
        if (Scene.Find<PointerInput>() is null)
        {
            // Runs in each frame without the gate; a press in progress gets neither an up, a click
            // nor a drag end.
            foreach (var track in tracks) track.Forget();
            Hover(null);
            return;
        }

        var touches = Input.Touches;
        for (var i = 0; i < touches.Count; i++) Follow(touches[i], time);
        // Hover is worked out anew only when the pointer has moved, so a widget sliding under a
        // resting pointer isn't noticed until then.
        if (touches.Count == 0 && Input.Pointer != lastPointer) Hover(HitAt(Input.Pointer)?.Owner.GetAbove<Selectable>());
        lastPointer = Input.Pointer;
        if (Input.Wheel != 0) HitAt(Input.Pointer)?.Owner.GetAbove<ScrollControl>()?.Scroll(Input.Wheel);
    }

    /// <summary>The nearest thing with a collider in the picture of the topmost camera that picks models.</summary>
    private SceneObject? ModelAt(Vector2 point)
    {
        cameras.Clear();
        Scene.FindAll(cameras);
        SceneObject? picked = null;
        var depth = float.NegativeInfinity;
        foreach (var camera in cameras)
        {
            // Depth rises only with a hit. With cameras at depths 0 and 5, a miss at 5 leaves the
            // model found at 0.
            if (!camera.picksModels || camera.target is not null || camera.depth < depth) continue;
            var ray = camera.RayAt(point);
            if (!Physics.RayCast(ray.Origin, ray.Direction, camera.far, camera.mask, out var hit)) continue;
            (picked, depth) = (hit.Collider.Owner, camera.depth);
        }

        return picked;
    }

    private void Follow(in Touch touch, in FrameTime time)
    {
        var track = TrackOf(touch.Id);
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                Hover(null);
                track.Press(touch, HitAt(touch.Position)?.Owner ?? ModelAt(touch.Position), time.RealTime);
                // Has to follow Press, which sets Target and runs the OnPointerDown handlers, so a
                // focus they have changed is the one compared here.
                if (Focus.Value is { } field && track.Target?.GetAbove<InputControl>() != field) field.EndEdit();
                break;
            case TouchPhase.Moved or TouchPhase.Stationary:
                track.Move(touch);
                break;
            case TouchPhase.Ended:
                track.Release(touch, HitAt(touch.Position)?.Owner ?? ModelAt(touch.Position));
                break;
            case TouchPhase.Cancelled:
                track.Forget();
                break;
        }
    }

    /// <summary>
    /// Ids serve as list indexes: id 3 with one track present adds tracks 1 to 3. Tracks are kept
    /// after release, which lets them count double clicks.
    /// </summary>
    private PointerTrack TrackOf(int id)
    {
        while (tracks.Count <= id) tracks.Add(new PointerTrack(tracks.Count));
        return tracks[id];
    }

    private void Hover(Selectable? over)
    {
        if (hovered.Value == over) return;
        hovered.Value?.Hover(false);
        hovered = over;
        over?.Hover(true);
    }
}
