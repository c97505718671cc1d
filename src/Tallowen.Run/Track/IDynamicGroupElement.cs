namespace Tallowen.Run.Track;

/// <summary>Something that lives on a piece of track and goes when that piece is taken away.</summary>
public interface IDynamicGroupElement
{
    /// <summary>Takes it out of play and back to its pool.</summary>
    void Kill();
}
