namespace Tallowen.Engine.Collisions;

/// <summary>What a cast looks for.</summary>
internal readonly record struct CastFilter(int Mask, bool SolidOnly = false, Body? Except = null)
{
    public bool Takes(Presence found) =>
        Layers.Contains(Mask, found.Collider.Owner.Layer) && found.IsIn
        && (!SolidOnly || !found.Collider.isTrigger) && (Except is null || found.Body != Except);
}
