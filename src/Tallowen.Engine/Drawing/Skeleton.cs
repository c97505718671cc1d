using Tallowen.Engine.Art;

namespace Tallowen.Engine.Drawing;

/// <summary>
/// The bones of a figure. Their pose is only looks: it comes from the <see cref="IPoseSource"/> on the same object, the animator
/// as a rule, when the figure is drawn. What hangs on a bone carries a <see cref="BoneNode"/>.
/// </summary>
public sealed class Skeleton : Component
{
    public required Rig rig;

    private Pose? pose;
    private long posedAt = -1;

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
        posedAt = Clock.Frame;
        pose.Clear();
        Owner.Get<IPoseSource>()?.Write(pose);
        return pose.Solve();
    }
}
