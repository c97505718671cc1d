namespace Tallowen.Run.Player.Locomotion;

/// <summary>A piece of track: the middle lanes of its sections, in driving order.</summary>
public interface ILaneSections
{
    SceneObject Owner { get; }

    Lane CenterLane { get; }

    /// <summary>The sections after the first.</summary>
    IReadOnlyList<Lane> ExtraLanes { get; }
}
