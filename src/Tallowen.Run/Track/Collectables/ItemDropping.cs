namespace Tallowen.Run.Track.Collectables;

/// <summary>Throws the thing beside it up and lets it hop towards the runner.</summary>
public sealed class ItemDropping : Component
{
    /// <summary>Degrees by which the throw leans to the side and forwards.</summary>
    public Vector2 forwardAngle = new(-30, 30);
    public Vector2 horizontalAngle = new(-15, 15);
    public float linearForce = 2;
    public float linearForceRandom = 0.5f;
    public float fallAcceleration = -10;

    /// <summary>The part of the road's width that it keeps to.</summary>
    public Vector2 range = new(-2.5f, 2.5f);

    /// <summary>Along the road after the first hop.</summary>
    public float moveSpeed = -5;

    /// <summary>Up again at each hop.</summary>
    public float[] upSpeed = [];

    /// <summary>Least and most degrees a second.</summary>
    public Vector2 animationSpeed = new(3, 10);
    public SceneObject? rotatePivot;

    /// <summary>Drifts to the lane of the runner.</summary>
    public bool enableClosePlayer;
    public float closeSpeed = 10;

    /// <summary>Half its height: where it rests.</summary>
    public float floor = 0.5f;

    private Vector3 currentVelocity;
    private int currentBounceCount;
    private float rotateSpeed;

    /// <summary>The parts of a throw.</summary>
    public enum MoveState
    {
        Explode,
        Down,
        Bounce,
        Roll,
    }

    public MoveState State { get; private set; }

    public void Init()
    {
        rotateSpeed = Rng.Run.Between(animationSpeed.X, animationSpeed.Y);
        currentBounceCount = 0;
        State = MoveState.Explode;
        var speed = linearForce + Rng.Run.Between(-linearForceRandom, linearForceRandom);
        var lean = Maths.Rotation(Rng.Run.Between(horizontalAngle.X, horizontalAngle.Y), 0, Rng.Run.Between(forwardAngle.X, forwardAngle.Y));
        currentVelocity = Vector3.Transform(Vector3.UnitY, lean) * speed;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        var at = Owner.WorldPosition + (currentVelocity * time.Delta);
        if (at.X > range.Y || at.X < range.X)
        {
            at.X = Math.Clamp(at.X, range.X, range.Y);
            currentVelocity.X = 0;
        }

        currentVelocity.Y += fallAcceleration * time.Delta;
        if (at.Y <= floor && currentVelocity.Y < 0)
        {
            at.Y = floor;
            TouchGround();
        }

        if (enableClosePlayer && PlayerController.Instance is { } runner) at.X = Maths.Lerp(at.X, runner.Owner.WorldPosition.X, closeSpeed * time.Delta);
        Owner.WorldPosition = at;
        if (rotatePivot is not null) rotatePivot.Rotation = Quaternion.Normalize(rotatePivot.Rotation * Maths.Rotation(0, rotateSpeed * time.Delta, 0));
    }

    private void TouchGround()
    {
        if (State is MoveState.Explode or MoveState.Down)
        {
            State = MoveState.Bounce;
            currentVelocity = new(0, currentVelocity.Y, moveSpeed);
        }

        if (State == MoveState.Bounce && currentBounceCount < upSpeed.Length)
        {
            currentVelocity.Y = upSpeed[currentBounceCount++];
            return;
        }

        State = MoveState.Roll;
        currentVelocity.Y = 0;
    }
}
