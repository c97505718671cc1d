namespace Tallowen.Engine.Collisions;

/// <summary>Two colliders that touch, the older one first, as they were switched on at that time.</summary>
/// <param name="First">The older one.</param>
/// <param name="FirstSwitches">Its count of switches.</param>
/// <param name="Second">The younger one.</param>
/// <param name="SecondSwitches">Its count of switches.</param>
/// <param name="Time">When they met in this step, from 0 to 1.</param>
/// <param name="IsNew">Met on the way of the last step: they may have parted again.</param>
internal readonly record struct Meeting(Presence First, int FirstSwitches, Presence Second, int SecondSwitches, float Time = 0, bool IsNew = true)
{
    /// <summary>Neither side was switched off since.</summary>
    public bool IsValid => First.Switches == FirstSwitches && Second.Switches == SecondSwitches;

    public (long, long) Key => (First.Collider.Age, Second.Collider.Age);

    public static Meeting Of(Presence a, Presence b) =>
        a.Collider.Age < b.Collider.Age ? new(a, a.Switches, b, b.Switches) : new(b, b.Switches, a, a.Switches);

    /// <summary>In the order met on the way, then by age.</summary>
    public static int Compare(Meeting a, Meeting b)
    {
        var order = a.Time.CompareTo(b.Time);
        return order != 0 ? order : a.Key.CompareTo(b.Key);
    }
}
