namespace Tallowen.Engine.Sound;

/// <summary>All that is heard: one pause for everybody, and the mixer that the loudspeakers listen to.</summary>
public static class Audio
{
    /// <summary>Holds every source that doesn't play in the pause.</summary>
    public static bool Paused
    {
        get => State.IsPaused;
        set => State.IsPaused = value;
    }

    /// <summary>Of the game that runs now; whoever owns the loudspeakers takes it once and asks it from his own thread.</summary>
    public static AudioMixer Mixer => State.Mixer;

    internal static AudioState State => RunningGame.Get<AudioState>();
}
