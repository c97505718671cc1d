namespace Tallowen.Engine.Collisions;

/// <summary>Asks what a thing that was met is called by the rules.</summary>
public static class Tag
{
    /// <summary>Whether the collider's own object carries one of the tags.</summary>
    public static bool CheckTag(Collider other, IReadOnlyList<string> targetTags)
    {
        for (var i = 0; i < targetTags.Count; i++)
            if (other.Owner.Tag == targetTags[i]) return true;
        return false;
    }
}
