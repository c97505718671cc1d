/*
 * Groups tagged objects for look-up by tag; those with an empty tag are left out.
 */
namespace Tallowen.Engine.Objects;

/// <summary>The objects of each tag.</summary>
internal sealed class TagIndex
{
    private readonly Dictionary<string, List<SceneObject>> byTag = [];

    public void Add(SceneObject owner)
    {
        if (owner.Tag.Length == 0) return;
        if (!byTag.TryGetValue(owner.Tag, out var list)) byTag[owner.Tag] = list = [];
        list.Add(owner);
    }

    public void Remove(SceneObject owner)
    {
        // Looks under the tag the owner has now, so Remove must come before a change of tag and
        // Add after it.
        if (owner.Tag.Length > 0 && byTag.TryGetValue(owner.Tag, out var list)) list.Remove(owner);
    }

    public SceneObject? OldestActive(string tag)
    {
        SceneObject? oldest = null;
        if (!byTag.TryGetValue(tag, out var list)) return null;
        // The list follows the order of Add, which need not be that of age, so every entry is
        // checked.
        foreach (var owner in list)
            if (owner.ActiveInScene && (oldest is null || owner.Age < oldest.Age)) oldest = owner;
        return oldest;
    }
}
