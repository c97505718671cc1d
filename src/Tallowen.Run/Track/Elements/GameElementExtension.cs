namespace Tallowen.Run.Track.Elements;

/// <summary>The sides of lanes that are free again once the thing on this point is gone.</summary>
public sealed class GameElementExtension : Component
{
    public LaneSwitchItem[] laneSwitchItems = [];

    /// <summary>One closed side: of a trigger or else of a segment.</summary>
    public sealed record LaneSwitchItem(
        LaneSegment.SegmentType OverrideType, LaneSwitchTrigger? OverrideLaneSwitch = null, LaneSegment? OverrideSegment = null);
}
