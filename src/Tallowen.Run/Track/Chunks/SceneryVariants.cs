namespace Tallowen.Run.Track.Chunks;

/// <summary>Gives a piece of track another look each time it is laid, so that no scenery follows itself.</summary>
public sealed class SceneryVariants : Component
{
    public required Landscape place;
    public required ModelRenderer scenery;
    public required ModelRenderer ground;

    /// <param name="turn">Counts the pieces that were laid.</param>
    public void Show(int turn)
    {
        scenery.model = place.Scenery[turn % place.Scenery.Length];
        ground.model = place.Ground[turn % place.Ground.Length];
    }
}
