using Tallowen.Engine.Art;

namespace Tallowen.Engine.Animation;

/// <summary>A state that is being played: how far it is and which of its clip's events have been sent.</summary>
internal struct PlayingState(int index, AnimatorState state, Clip? clip, float normalizedTime)
{
    private double seconds = clip is null ? 0 : normalizedTime * (double)clip.Seconds;
    private int nextEvent = -1;
    private long pass;

    /// <summary>Its number in the layer.</summary>
    public readonly int Index => index;

    public readonly AnimatorState State => state;

    public readonly Clip? Clip => clip;

    public readonly float Seconds => (float)seconds;

    /// <summary>1 for each pass; it stops there unless the clip loops. A state without a clip has always ended.</summary>
    public readonly float NormalizedTime => clip is null || clip.Seconds <= 0 ? 1 : (float)(seconds / clip.Seconds);

    public void Advance(float by)
    {
        if (clip is null) return;
        if (nextEvent < 0) SkipEarlierEvents();
        seconds += by;
        if (!clip.Loops) seconds = Math.Min(seconds, clip.Seconds);
    }

    /// <summary>Gives the next event that its time has come for; each is due once a pass.</summary>
    public bool TakeEvent(out ClipEvent due)
    {
        due = default;
        if (clip is null || clip.Events.Length == 0 || nextEvent < 0) return false;
        if (nextEvent == clip.Events.Length)
        {
            if (!clip.Loops || seconds < (pass + 1) * (double)clip.Seconds) return false;
            pass++;
            nextEvent = 0;
        }

        due = clip.Events[nextEvent];
        if ((pass * (double)clip.Seconds) + due.Time > seconds) return false;
        nextEvent++;
        return true;
    }

    private void SkipEarlierEvents()
    {
        pass = clip!.Seconds > 0 ? (long)(seconds / clip.Seconds) : 0;
        var time = seconds - (pass * (double)clip.Seconds);
        for (nextEvent = 0; nextEvent < clip.Events.Length && clip.Events[nextEvent].Time < time;) nextEvent++;
    }
}
