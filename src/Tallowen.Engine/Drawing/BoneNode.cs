namespace Tallowen.Engine.Drawing;

/// <summary>
/// Hangs its object, and all below it, on a bone of the figure above: weapons, hats, packs. Place it where the bone rests;
/// only what is drawn follows the pose, for the rules the object stays there.
/// </summary>
public sealed class BoneNode : Component
{
    public required string bone;

    private Skeleton? figure;
    private SceneObject? hungOn;
    private int index = -1;

    /// <summary>Where a thing is drawn: its place in the world, moved along with the bone that it hangs on.</summary>
    public static Matrix4x4 Drawn(SceneObject thing)
    {
        var at = thing.WorldMatrix;
        for (var node = thing.GetAbove<BoneNode>(); node is not null; node = node.figure?.Owner.Parent?.GetAbove<BoneNode>())
            if (node.TryFind() && Matrix4x4.Invert(node.figure!.Owner.WorldMatrix, out var toFigure))
                at = at * toFigure * node.figure.Pose().Bones[node.index] * node.figure.Owner.WorldMatrix;
        return at;
    }

    private bool TryFind()
    {
        if (figure is null || figure.IsDestroyed || hungOn != Owner.Parent)
        {
            hungOn = Owner.Parent;
            figure = Owner.GetAbove<Skeleton>();
            index = figure?.Find(bone) ?? -1;
        }

        return index >= 0;
    }
}
