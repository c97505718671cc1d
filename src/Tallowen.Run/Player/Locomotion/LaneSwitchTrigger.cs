/*
 * Writes the locked sides into the player's triggerOverrideControl when its sensor is entered and
 * clears them on exit; LaneLocomotion's switchable properties read that field, so a change already
 * under way runs on.
 */
namespace Tallowen.Run.Player.Locomotion;

/// <summary>Keeps the runner in his lane while he is inside.</summary>
public sealed class LaneSwitchTrigger : Component
{
    /// <summary>The sides that are locked.</summary>
    public LaneSegment.SegmentType overrideType;
    public required SensorController lockSwitchSensor;

    private LaneSegment.SegmentType? savedType;

    protected override void OnStart()
    {
        lockSwitchSensor.TriggerEnter += LockSwitch;
        lockSwitchSensor.TriggerExit += ResumeSwitch;
    }

    /// <summary>
    /// The first activation saves the configured sides, and later ones restore them.
    /// </summary>
    protected override void OnActivate() => overrideType = savedType ??= overrideType;

    private void LockSwitch(Collider other) => SetLock(overrideType);

    private void ResumeSwitch(Collider other) => SetLock(LaneSegment.SegmentType.None);

    private static void SetLock(LaneSegment.SegmentType sides)
    {
        if (PlayerController.Instance is { } player) player.locomotion.triggerOverrideControl = sides;
    }
}
