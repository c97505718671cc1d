namespace Tallowen.Run.Combat.Guide;

/// <summary>An arrow at the lower edge of the screen: there, outside the picture, comes something.</summary>
public sealed class DirectionGuider : Component, IDirectionGuide
{
    /// <summary>Slides along the edge.</summary>
    public required Rect arrow;

    /// <summary>Replaced by the picture's own when the scene begins.</summary>
    public Camera? cameraInstance;

    /// <summary>Whom it shows; with nobody it takes the next in the queue.</summary>
    public SceneObject? mTarget;
    public SceneObject? source;

    /// <summary>Of the arrow, above the lower edge.</summary>
    public float height = 10;

    /// <summary>Free at both sides, where the buttons are.</summary>
    public float margin = 440;

    /// <summary>Metres before the lens where ways are cut.</summary>
    public float distanceOffset = 1;

    /// <summary>Seconds from the start of a search to the arrow.</summary>
    public float delayTime = 2;

    private readonly Queue<Ref<SceneObject>> targetQueue = new();
    private readonly List<Renderer> renderers = [];
    private Ref<SceneObject> current;
    private bool enableTargetSearch;
    private bool prepare;
    private float timer;

    public static DirectionGuider? Instance => Scene.Find<DirectionGuider>();

    public void StartSearch() => (prepare, timer) = (true, delayTime);

    /// <summary>A start that is still delayed comes all the same.</summary>
    public void EndSearch()
    {
        enableTargetSearch = false;
        arrow.Owner.Active = false;
    }

    public void SetDirectionTarget(SceneObject target) => targetQueue.Enqueue(target);

    protected override void OnCreate()
    {
        cameraInstance = Camera.Main ?? cameraInstance;
        source = PlayerController.Instance?.Owner ?? source;
        current = mTarget;
        arrow.Owner.Active = false;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (prepare && !enableTargetSearch)
        {
            timer -= time.Delta;
            if (timer < 0) (enableTargetSearch, prepare) = (true, false);
        }

        if (!enableTargetSearch || cameraInstance is not { } eye || source is null) return;
        if (current.Value is not { ActiveInScene: true } target)
        {
            arrow.Owner.Active = false;
            current = targetQueue.TryDequeue(out var next) ? next : default;
            return;
        }

        if (IsSeen(eye, target))
        {
            current = default;
            arrow.Owner.Active = false;
            return;
        }

        arrow.Owner.Active = true;
        Place(eye, target.WorldPosition);
    }

    private bool IsSeen(Camera eye, SceneObject target)
    {
        renderers.Clear();
        target.GetAllBelow(renderers);
        return renderers.Count > 0 && eye.Sees(renderers[0].Bounds);
    }

    /// <summary>Where the way from the target to the runner comes into the picture.</summary>
    private void Place(Camera eye, Vector3 from)
    {
        var ahead = eye.Owner.Forward;
        var way = source!.WorldPosition - from;
        var along = Vector3.Dot(way, ahead);
        if (MathF.Abs(along) < 1E-5f) return;
        var share = Vector3.Dot(eye.Owner.WorldPosition + (ahead * distanceOffset) - from, ahead) / along;
        if (share < 0) return;
        var x = eye.ToCanvas(from + (way * share)).X;
        var edge = arrow.Owner.Parent!.Rect!.Area;
        arrow.Owner.WorldPosition = new(Math.Clamp(x, edge.X + margin, edge.X + edge.Width - margin), edge.Y + height, 0);
    }
}
