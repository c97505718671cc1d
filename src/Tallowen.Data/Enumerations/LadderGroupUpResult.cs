namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of claiming the reward of a ladder promotion.</summary>
public enum LadderGroupUpResult
{
    Success,
    Failed,
}
