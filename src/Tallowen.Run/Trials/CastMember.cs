using Tallowen.Engine.Art;

namespace Tallowen.Run.Trials;

/// <summary>Moves an extra's bones, each one at a time of its own.</summary>
public sealed class CastMember : Component, IPoseSource
{
    public float start;

    public void Write(Pose pose) => pose.Mix(CrowdMoves.Idle, start + (float)Clock.Time);
}
