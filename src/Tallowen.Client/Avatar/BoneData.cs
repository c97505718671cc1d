namespace Tallowen.Client.Avatar;

/// <summary>Names the bones that a part of a figure was made for.</summary>
public sealed class BoneData : Component
{
    public string rootBoneName = "";

    /// <summary>In the order of the model, each by its path or its name.</summary>
    public IReadOnlyList<string> boneNames = [];

    private static readonly Log Log = new(typeof(BoneData));

    /// <summary>Binds the part to a figure; when a bone is missing it stays as it is.</summary>
    public void Apply(SceneObject? targetRootNode)
    {
        if (targetRootNode is null)
        {
            Log.Error("targetRootNode is null");
            return;
        }

        if (Owner.Get<SkinnedPart>() is not { } part || targetRootNode.Get<Skeleton>() is not { } figure)
        {
            Log.Error($"{Owner.Name} has no skinned model, or {targetRootNode.Name} no bones");
            return;
        }

        foreach (var name in boneNames)
            if (IsMissing(figure, name)) return;
        if (IsMissing(figure, rootBoneName)) return;
        if (!part.Attach(figure, out var missing)) Log.Error($"Failed to find bone {missing}");
    }

    private static bool IsMissing(Skeleton figure, string name)
    {
        if (figure.Find(name) >= 0) return false;
        Log.Error($"Failed to find bone {name}");
        return true;
    }
}
