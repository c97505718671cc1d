namespace Tallowen.Run.Player.States;

/// <summary>What can happen to the runner while he is in a state; each state says it itself.</summary>
[Flags]
internal enum Allowed
{
    Nothing = 0,

    /// <summary>Blows hurt him.</summary>
    Hits = 1,

    /// <summary>A blow makes him stagger, and a fall off the road counts.</summary>
    Falls = 2,

    /// <summary>Power-ups, the track and bosses may send him into another state.</summary>
    Wishes = 4,

    /// <summary>He can begin his own skill.</summary>
    Skill = 8,

    /// <summary>The automatic weapon shoots.</summary>
    Shots = 16,

    Usual = Hits | Falls | Wishes,
}
