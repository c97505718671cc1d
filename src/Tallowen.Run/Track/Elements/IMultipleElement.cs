namespace Tallowen.Run.Track.Elements;

/// <summary>Counts as several when it is broken.</summary>
public interface IMultipleElement
{
    int ElementCount { get; }
}
