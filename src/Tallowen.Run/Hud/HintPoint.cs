namespace Tallowen.Run.Hud;

/// <summary>A place on the track that the map leads to.</summary>
public sealed class HintPoint
{
    public string Icon { get; init; } = "";

    public Spline? Spline { get; init; }

    public Vector3 Position { get; init; }

    /// <summary>Metres before the runner when it was measured.</summary>
    public float Distance { get; private set; }

    /// <summary>It has been measured.</summary>
    public bool init { get; private set; }

    /// <summary>Metres before the runner now.</summary>
    public float Remaining => Position.Z - (PlayerController.Instance?.Owner.WorldPosition.Z ?? 0);

    public void InitDistance() => (init, Distance) = (true, Remaining);
}
