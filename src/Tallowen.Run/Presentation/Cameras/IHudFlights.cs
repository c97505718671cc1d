namespace Tallowen.Run.Presentation.Cameras;

/// <summary>What flies from the track to the counters on the screen, drawn by a camera of its own.</summary>
public interface IHudFlights
{
    Camera? TrailCamera { get; }
}
