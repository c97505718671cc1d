using Tallowen.Engine.Art;

namespace Tallowen.Engine.Drawing;

/// <summary>A model whose points follow the bones of the figure it was attached to.</summary>
public sealed class SkinnedPart : ModelRenderer
{
    private readonly List<SkinnedPart> merged = [];

    /// <summary>The bones that the model was made for, in its own order.</summary>
    public Rig? rig;

    /// <summary>The figure whose pose it takes; null keeps the rest pose.</summary>
    public Skeleton? Skeleton { get; private set; }

    /// <summary>For each bone of the model its number in the figure.</summary>
    public IReadOnlyList<int> Bones { get; private set; } = [];

    /// <summary>What this part was merged from; empty for a part of its own.</summary>
    public IReadOnlyList<SkinnedPart> Merged => merged;

    /// <summary>A part built below a figure belongs to it from the start.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        if (Skeleton is null && Owner.GetAbove<Skeleton>() is { } figure) Attach(figure);
    }

    /// <summary>Binds each bone by its full path, else by its name. False, with nothing changed, when the figure lacks one.</summary>
    public bool Attach(Skeleton figure, out string missing)
    {
        missing = "";
        var names = rig?.Names ?? figure.rig.Names;
        var found = new int[names.Count];
        for (var i = 0; i < found.Length; i++)
        {
            found[i] = figure.Find(names[i]);
            if (found[i] >= 0) continue;
            missing = names[i];
            return false;
        }

        (Skeleton, Bones) = (figure, found);
        return true;
    }

    public bool Attach(Skeleton figure) => Attach(figure, out _);

    /// <summary>
    /// Makes one part of several, to be hung on an object of the same figure. Each keeps its material; as long as those are plain,
    /// all go out in one call, and the picture is the same.
    /// </summary>
    public static SkinnedPart Merge(IReadOnlyList<SkinnedPart> parts)
    {
        var whole = new SkinnedPart { rig = parts[0].rig, detail = parts[0].detail, size = parts[0].size };
        foreach (var part in parts)
        {
            whole.merged.AddRange(part.merged.Count > 0 ? part.merged : [part]);
            whole.materials = [.. whole.materials, .. part.materials.Length > 0 ? part.materials : [Material.Plain]];
            whole.size = new(Vector3.Min(whole.size.Min, part.size.Min), Vector3.Max(whole.size.Max, part.size.Max));
        }

        whole.model = MergedModels.Of([.. whole.merged.Select(part => part.model!)]);
        (whole.Skeleton, whole.Bones) = (parts[0].Skeleton, parts[0].Bones);
        return whole;
    }
}
