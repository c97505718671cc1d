namespace Tallowen.Run.Combat.Hits;

/// <summary>Something that the runner can aim at.</summary>
public interface ISlicableTarget
{
    /// <summary>Where he strikes, in the world.</summary>
    Vector3 CurrentPosition { get; }

    bool IsValidTarget { get; }

    LaneLocomotion? Locomotion { get; }

    /// <summary>Counts that a strike has killed it.</summary>
    void UpdateSliceDeadTask();
}
