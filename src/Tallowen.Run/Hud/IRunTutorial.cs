namespace Tallowen.Run.Hud;

/// <summary>Explains things when they are met for the first time.</summary>
public interface IRunTutorial
{
    static IRunTutorial? Instance => Scene.Find<IRunTutorial>();

    /// <summary>Shows the hint unless the player has seen it before.</summary>
    void SetEndlessTutorial(TutorialTrigger trigger);
}
