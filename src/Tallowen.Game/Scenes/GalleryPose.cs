/*
 * Mixes the wave over the idle move, both timed by the real-time clock.
 */
using Tallowen.Engine.Art;
using Tallowen.Game.Art;

namespace Tallowen.Game.Scenes;

/// <summary>Lets a figure wave.</summary>
public sealed class GalleryPose : Component, IPoseSource
{
    public void Write(Pose pose) => pose.Mix(Moves.Idle, (float)Clock.RealTime).Mix(Moves.Wave, (float)Clock.RealTime);
}
