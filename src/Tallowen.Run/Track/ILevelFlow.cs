namespace Tallowen.Run.Track;

/// <summary>Knows whether the level is being played or paused.</summary>
public interface ILevelFlow
{
    bool IsPaused { get; }
}
