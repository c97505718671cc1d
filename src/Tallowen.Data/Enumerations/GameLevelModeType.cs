namespace Tallowen.Data.Enumerations;

/// <summary>What kind of run the last one was. None is not 0 here.</summary>
public enum GameLevelModeType
{
    StoryMode,
    EndlessMode,
    TutorialModel,
    None,
}
