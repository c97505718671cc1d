namespace Tallowen.Engine.Animation;

/// <summary>A way from one state of a layer to another; -1 starts anywhere.</summary>
internal sealed record AnimatorTransition(int From, int To, float Fade, string Trigger = "", Func<AnimatorValues, bool>? Condition = null)
{
    /// <summary>Whether it can start now. Without a trigger, what starts anywhere doesn't lead back into its own state.</summary>
    public bool IsOpen(int state, bool hasEnded, AnimatorValues values)
    {
        if (From >= 0 ? From != state : Trigger.Length == 0 && To == state) return false;
        if (Trigger.Length > 0) return values.Triggers.Contains(Trigger);
        return Condition?.Invoke(values) ?? hasEnded;
    }
}
