/*
 * Moves moveModel to and fro while the owner stays put. ActiveInstance centres the model, draws
 * the first side by lot and lets it walk at once only with alwaysRun; otherwise it waits for
 * OnTriggered. StopMove halts it where it is.
 */
namespace Tallowen.Run.Track.Obstacles;

/// <summary>Walks to and fro across the lanes.</summary>
public sealed class PatrolDog : Obstacle, ITriggeredGameElement, IMoveGameElement
{
    public float moveSpeed = 2;

    /// <summary>From the leftmost to the rightmost place of the model.</summary>
    public Vector2 moveRange = new(-2.5f, 2.5f);
    public required SceneObject moveModel;

    /// <summary>Walks as soon as it is there.</summary>
    public bool alwaysRun;

    private Life life;

    public SceneObject Trigger => Owner;

    public bool IgoreKillEvent
    {
        set => IgnoreKillEvent = value;
    }

    public void OnTriggered() => life.enableMove = true;

    public void StopMove() => life.enableMove = false;

    public override void ActiveInstance()
    {
        base.ActiveInstance();
        moveModel.Position = Vector3.Zero;
        Turn(Rng.Run.Between(0, 1) < 0.5f ? 1 : -1);
        life.enableMove = alwaysRun;
    }

    protected override void OnReuse()
    {
        base.OnReuse();
        life = default;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!life.enableMove) return;
        // The side follows from the limit that was passed, not from flipping the present one. A
        // model still outside in the next frame therefore keeps heading back in.
        if (moveModel.Position.X < moveRange.X) Turn(1);
        else if (moveModel.Position.X > moveRange.Y) Turn(-1);
        moveModel.Position += new Vector3(life.currentSpeed * time.Delta, 0, 0);
    }

    private void Turn(int side)
    {
        // With moveSpeed 2, side -1 gives a speed of -2 and a facing of -90 degrees.
        life.currentSpeed = side * moveSpeed;
        moveModel.Angles = new(0, side * 90, 0);
    }

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public float currentSpeed;
        public bool enableMove;
    }
}
