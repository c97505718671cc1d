namespace Tallowen.Engine.Splines;

/// <summary>A point that a spline runs through, on a child of the spline's object; what lies beside it belongs to the way from here on.</summary>
public sealed class ControlPoint : Component
{
    /// <summary>Rounds the way at this point.</summary>
    public bool smooth;

    private Connection? own;

    public Spline? Spline => Owner.Parent?.Get<Spline>();

    /// <summary>Its number among the points of the spline.</summary>
    public int Index => Measured().Index;

    /// <summary>Metres from the start of the spline.</summary>
    public float Distance => Measured().Distance;

    public float Tf => Measured().Tf;

    /// <summary>Where the way can lead on from here, or null.</summary>
    public Connection? Connection { get; private set; }

    /// <summary>As the spline last measured it.</summary>
    internal SplinePlace Place { get; set; }

    /// <summary>What lies beside the point, or null.</summary>
    public T? Get<T>()
        where T : class => Owner.Get<T>();

    /// <summary>Lets travellers lead on from one point to the other. Two points that have other joints already stay apart.</summary>
    public void Join(ControlPoint other)
    {
        if (other == this || (Connection is not null && other.Connection is not null)) return;
        var joint = Connection ?? other.Connection ?? Spare();
        if (Connection is null) Enter(joint);
        if (other.Connection is null) other.Enter(joint);
    }

    /// <summary>Ends the joint for this point, and for the last one that would stay behind alone.</summary>
    public void Leave()
    {
        if (Connection is not { } joint) return;
        joint.Remove(this);
        Connection = null;
        if (joint.Points.Count == 1) joint.Points[0].Leave();
    }

    protected override void OnDestroy() => Leave();

    private SplinePlace Measured()
    {
        Spline?.Measure();
        return Place;
    }

    private void Enter(Connection joint)
    {
        joint.Add(this);
        Connection = joint;
    }

    /// <summary>Track pieces are joined again and again: each point keeps the joint it has made.</summary>
    private Connection Spare() => own is { Points.Count: 0 } ? own : own = new Connection();
}
