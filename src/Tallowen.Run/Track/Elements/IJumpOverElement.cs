namespace Tallowen.Run.Track.Elements;

/// <summary>Something on the road that a jump can clear.</summary>
public interface IJumpOverElement
{
    /// <summary>Whether jumping over it counts.</summary>
    bool CanJumpOver { get; }
}
