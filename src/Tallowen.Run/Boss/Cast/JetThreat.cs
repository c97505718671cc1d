namespace Tallowen.Run.Boss.Cast;

/// <summary>Shows on the road where the jet is now.</summary>
public sealed class JetThreat : Component, IBossThreat
{
    public required RoadMark mark;

    /// <summary>Where it crosses the runner's way.</summary>
    public Vector3 Place
    {
        get
        {
            var back = -Owner.Forward;
            var ahead = Owner.WorldPosition.Z - (PlayerController.Instance?.Owner.WorldPosition.Z ?? 0);
            return Owner.WorldPosition + (back * (ahead / MathF.Max(0.1f, -back.Z)));
        }
    }

    public float HalfWidth => 0.35f;

    public bool IsSettled => true;

    public bool IsLow => true;

    protected override void OnLateUpdate(in FrameTime time) => mark.IsOn = true;
}
