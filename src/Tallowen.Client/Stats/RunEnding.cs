namespace Tallowen.Client.Stats;

/// <summary>How far a run came, for the advice on the screen of its results.</summary>
/// <param name="Cause">What ended it.</param>
/// <param name="Rest">What was left to do when he fell: "离末页只剩109米".</param>
/// <param name="Done">Share of the way, or of the boss, that was done.</param>
public readonly record struct RunEnding(RunEndCause Cause, string? Rest, float Done);
