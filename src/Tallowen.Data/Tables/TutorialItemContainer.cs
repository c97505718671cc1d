/*
 * Holds two sets of hints, one looked up by trigger and the other by a string key.
 */
namespace Tallowen.Data.Tables;

/// <summary>Hints inside a run.</summary>
public sealed class TutorialItemContainer
{
    public Dictionary<TutorialTrigger, TutorialItemData> TutorialItems { get; init; } = [];

    public Dictionary<string, LevelTutorialData> LevelTutorialItems { get; init; } = [];
}
