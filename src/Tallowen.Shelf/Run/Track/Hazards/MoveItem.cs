namespace Tallowen.Run.Track.Hazards;

/// <summary>Sets off when the runner comes near, and bobs as it travels.</summary>
public sealed class MoveItem : Component
{
    public SensorController? sensor;

    /// <summary>Metres a second; y is the speed of the bobbing at its middle.</summary>
    public Vector3 moveSpeed;
    public float bobAcceleration = 10;

    private Vector3 place;
    private Vector3 currentSpeed;
    private float acceleration;
    private float centerLine;
    private bool startMove;

    protected override void OnCreate()
    {
        place = Owner.Position;
        if (sensor is not null) sensor.TriggerEnter += SetOff;
    }

    // Each time its piece of track is laid it waits at its place again.
    protected override void OnActivate()
    {
        (Owner.Position, startMove, acceleration) = (place, false, 0);
        centerLine = Owner.WorldPosition.Y;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!startMove) return;
        if (currentSpeed.Y < -moveSpeed.Y) acceleration = bobAcceleration;
        else if (currentSpeed.Y >= moveSpeed.Y) acceleration = -bobAcceleration;
        var before = Owner.WorldPosition;
        var next = before + (currentSpeed * time.Delta);
        currentSpeed.Y += acceleration * time.Delta;
        if (before.Y > centerLine && next.Y < centerLine) currentSpeed.Y = -moveSpeed.Y;
        else if (before.Y < centerLine && next.Y > centerLine) currentSpeed.Y = moveSpeed.Y;
        Owner.WorldPosition = next;
    }

    private void SetOff(Collider other)
    {
        if (other.Owner.Tag == Tags.Player) (currentSpeed, startMove) = (moveSpeed, true);
    }
}
