namespace Tallowen.Run.Player;

/// <summary>Keeps double taps from counting for a while.</summary>
public sealed class PlayerInputExtention
{
    private float disableTapDuration;
    private bool disableDoubleTap;

    public void Update()
    {
        if (!disableDoubleTap) return;
        disableTapDuration -= Clock.Delta;
        disableDoubleTap = disableTapDuration >= 0;
    }

    public void DisableDoubleTap(float duration) => (disableTapDuration, disableDoubleTap) = (duration, true);

    public bool IsDoubleTapValid() => !disableDoubleTap;
}
