namespace Tallowen.Run.Player;

/// <summary>A ride along a spline that a bumper or a ramp offers.</summary>
public sealed class SplineMoveData
{
    public required Spline splineData;

    /// <summary>He rolls into it instead of flying.</summary>
    public bool enalbleRoll;
    public bool disableSwitchLane;

    /// <summary>Where along the track it ends.</summary>
    public float distance2Start;
    public Quaternion playerRotation = Quaternion.Identity;

    /// <summary>Where on the spline he is.</summary>
    internal SplineCursor cursor;

    /// <summary>Ready for the next ride.</summary>
    public void ResetSplineTF() => cursor = new SplineCursor(splineData, 0);
}
