/*
 * Mixes idle and then wave into the pose, both timed by real time.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Run.Trials;

/// <summary>Lets a figure wave.</summary>
public sealed class GalleryPose : Component, IPoseSource
{
    public void Write(Pose pose) => pose.Mix(Moves.Idle, (float)Clock.RealTime).Mix(Moves.Wave, (float)Clock.RealTime);
}
