namespace Tallowen.Run.Track.Chunks;

/// <summary>Gives a piece of track another look each time it is laid, so that no scenery follows itself.</summary>
public sealed class SceneryVariants : Component
{
    public required Landscape place;
    public required ModelRenderer scenery;
    public required ModelRenderer ground;

    /// <param name="turn">Counts the pieces that were laid.</param>
    /// <param name="face">What the road looks like today.</param>
    public void Show(int turn, RoadFace face)
    {
        (scenery.model, ground.model) = face.Piece(place, turn);

        // Where a party is, its own lamps burn.
        if (ground.lightmap is null || ground.lightmap == LampLight.OnRoad) ground.lightmap = face.HasLamps ? LampLight.OnRoad : null;
    }
}
