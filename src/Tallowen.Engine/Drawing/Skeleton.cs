using Tallowen.Engine.Art;

namespace Tallowen.Engine.Drawing;

/// <summary>
/// The bones of a figure. Their pose is only looks: it comes from the <see cref="IPoseSource"/> on the same object, the animator
/// as a rule, when the figure is drawn. What hangs on a bone carries a <see cref="BoneNode"/>.
/// </summary>
public sealed class Skeleton : Component
{
    public required Rig rig;

    /// <summary>Bones that lag behind when the figure moves: hair, scarf, cape.</summary>
    public string[] loose = ["tailA", "tailB", "capeA", "capeB"];

    private const float LargestSway = 28;
    private const float LongestStep = 0.05f;
    private const float DegreesForSpeed = 3;

    private Pose? pose;
    private long posedAt = -1;
    private Vector3 posedPlace;

    /// <summary>The bone's number by its path ("hips/spine/chest") or its name, or -1.</summary>
    public int Find(string bone)
    {
        var index = rig.IndexOf(bone[(bone.LastIndexOf('/') + 1)..]);
        if (index < 0 || !bone.Contains('/')) return index;
        var path = bone.AsSpan();
        for (var at = index; path.Length > 0; at = rig.Parents[at])
        {
            if (at < 0) return -1;
            var cut = path.LastIndexOf('/');
            if (!path[(cut + 1)..].SequenceEqual(rig.Names[at])) return -1;
            path = cut < 0 ? default : path[..cut];
        }

        return index;
    }

    /// <summary>The pose of this frame, made when the first part of the figure is drawn.</summary>
    public Pose Pose()
    {
        pose ??= new Pose(rig);
        if (posedAt == Clock.Frame) return pose;
        var frames = posedAt < 0 ? 0 : Clock.Frame - posedAt;
        posedAt = Clock.Frame;
        pose.Clear();
        Owner.Get<IPoseSource>()?.Write(pose);
        Sway(pose, frames);
        return pose.Solve();
    }

    /// <summary>Loose bones stay back when the figure steps aside, and fly up when it falls.</summary>
    private void Sway(Pose pose, long frames)
    {
        var way = Owner.WorldPosition - posedPlace;
        posedPlace = Owner.WorldPosition;
        if (frames == 0) return;
        var speed = Vector3.Transform(way, Quaternion.Conjugate(Owner.WorldRotation)) / (frames * Clock.FrameSeconds);
        var target = Vector2.Clamp(new Vector2(-speed.Y, -speed.X) * DegreesForSpeed, new(-LargestSway / 3, -LargestSway), new(LargestSway));
        foreach (var bone in loose)
        {
            var index = rig.IndexOf(bone);
            if (index >= 0) pose.Loose(index, target, MathF.Min(frames * Clock.FrameSeconds, LongestStep));
        }
    }
}
