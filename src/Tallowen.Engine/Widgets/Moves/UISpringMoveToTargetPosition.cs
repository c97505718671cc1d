namespace Tallowen.Engine.Widgets.Moves;

/// <summary>Lets a thing hop and then fly into its slot, shrinking on the way.</summary>
public sealed class UISpringMoveToTargetPosition : Component
{
    // The end of the curve is too slow to be worth waiting for.
    private const float CutOff = 0.2f;
    private const float EndScale = 0.4f;

    /// <summary>What moves; the widget itself when not set.</summary>
    public SceneObject? self;

    /// <summary>Hidden while it flies.</summary>
    public SceneObject? needHiddenObj;

    /// <summary>In the world.</summary>
    public Vector3 targetPosition;

    /// <summary>Seconds of the flight.</summary>
    public float duration;

    /// <summary>The way of the hop, and its seconds.</summary>
    public Vector3 spring;
    public float springTime;
    public bool isDisappear = true;

    /// <summary>Writes where the thing is, each frame.</summary>
    public bool debug;

    private static readonly Log Log = new(typeof(UISpringMoveToTargetPosition));

    private Vector3 springPosition;
    private float springTimer;
    private float timer;
    private bool canMove;

    protected override void OnActivate()
    {
        self ??= Owner;
        (timer, springTimer, canMove) = (0, 0, true);
        springPosition = self.WorldPosition + spring;
        if (needHiddenObj is not null) needHiddenObj.Active = false;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (debug && self is { IsDestroyed: false }) Log.Debug($"position: {self.WorldPosition}");
        if (!canMove || self is null || self.IsDestroyed) return;
        if (springTimer <= springTime)
        {
            springTimer += time.Delta;
            self.WorldPosition = Maths.Lerp(self.WorldPosition, springPosition, springTime <= 0 ? 1 : springTimer / springTime);
            return;
        }

        timer += time.Delta;
        var share = duration <= 0 ? 1 : timer / duration;
        self.WorldPosition = Maths.Lerp(self.WorldPosition, targetPosition, share);
        self.Scale = Maths.Lerp(self.Scale, new Vector3(EndScale), share);
        if (timer <= duration - CutOff) return;
        canMove = false;
        self.Active = !isDisappear;
    }
}
