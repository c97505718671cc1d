namespace Tallowen.Run.Track.Elements;

/// <summary>Moves along the track by itself.</summary>
public interface IMoveGameElement
{
    /// <summary>Killing it does nothing meanwhile: it flies off the road.</summary>
    bool IgoreKillEvent { set; }

    void StopMove();
}
