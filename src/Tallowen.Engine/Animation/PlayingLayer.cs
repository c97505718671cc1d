/*
 * Runs the state machine of one layer: current is the state being played, next the one it fades
 * to. Step takes an open transition, moves the time on, sends due events and ends a completed
 * fade; Write mixes the clips by the fade's share. Changes of state go through the private Play or
 * Change, which raise version so that Step notices them. Restart or Play has to come before the
 * first Step, which reads the current state's speed.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Animation;

/// <summary>What one animator does in one of its layers at this moment.</summary>
internal sealed class PlayingLayer(Animator animator, AnimatorLayer layer)
{
    private PlayingState current;
    private PlayingState next;
    private float fadeTime;
    private float fadeLength;
    private int version;

    public ref readonly PlayingState Current => ref current;

    public ref readonly PlayingState Next => ref next;

    public bool IsFading { get; private set; }

    /// <summary>How much of the body the next state has already.</summary>
    public float Fade => IsFading ? Maths.Clamp01(fadeTime / fadeLength) : 0;

    public void Restart() => Play(0, 0);

    public bool Play(string state, float time)
    {
        var index = layer.IndexOf(state);
        if (index >= 0) Play(index, time);
        return index >= 0;
    }

    public bool CrossFade(string state, float seconds, float time)
    {
        var index = layer.IndexOf(state);
        if (index >= 0) Change(index, seconds, time);
        return index >= 0;
    }

    /// <summary>First a transition that is open, then the time; events are sent on the way.</summary>
    public void Step(float seconds, AnimatorValues values)
    {
        if (!IsFading) TakeTransition(values);
        // Read after the transition, so that only a change made while an event is sent cuts this
        // step short.
        var began = version;
        current.Advance(seconds * SpeedOf(current, values));
        while (began == version && current.TakeEvent(out var due)) animator.Send(due);
        if (began != version || !IsFading) return;

        next.Advance(seconds * SpeedOf(next, values));
        while (began == version && next.TakeEvent(out var due)) animator.Send(due);
        if (began != version) return;

        fadeTime += seconds;
        if (fadeTime < fadeLength) return;
        // Copies the whole struct, so the state keeps its time and doesn't send its events again.
        current = next;
        IsFading = false;
    }

    /// <summary>Moves the bones that the layers above have left.</summary>
    public void Write(Pose pose)
    {
        if (current.Clip is { } clip) pose.Mix(clip, current.Seconds, 1 - Fade);
        if (IsFading && next.Clip is { } other) pose.Mix(other, next.Seconds, Fade);
        pose.EndLayer();
    }

    /// <summary>
    /// Held at 0 or above, so time doesn't run backwards; a speed of 2 with a value of 0.5 gives 1.
    /// </summary>
    private static float SpeedOf(in PlayingState playing, AnimatorValues values) =>
        MathF.Max(0, playing.State.Speed * values.Factor(playing.State.SpeedValue));

    private void TakeTransition(AnimatorValues values)
    {
        // Stays true for a looping clip after its first pass, as its time runs on past 1.
        var hasEnded = current.NormalizedTime >= 1;
        foreach (var transition in layer.Transitions)
        {
            if (!transition.IsOpen(current.Index, hasEnded, values)) continue;
            values.Triggers.Remove(transition.Trigger);
            Change(transition.To, transition.Fade, 0);
            return;
        }
    }

    private void Change(int state, float fade, float time)
    {
        // Only a positive length starts a fade, so Fade doesn't divide by zero.
        if (fade <= 0)
        {
            Play(state, time);
            return;
        }

        version++;
        next = Begin(state, time);
        (fadeTime, fadeLength, IsFading) = (0, fade, true);
    }

    private void Play(int state, float time)
    {
        version++;
        current = Begin(state, time);
        IsFading = false;
    }

    /// <summary>
    /// The time is a share of the clip: 0.5 of a 2 second clip begins at 1 second.
    /// </summary>
    private PlayingState Begin(int state, float time) => new(state, layer.States[state], animator.ClipFor(layer.States[state]), time);
}
