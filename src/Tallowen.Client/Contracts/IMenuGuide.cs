namespace Tallowen.Client.Contracts;

/// <summary>Leads new players through the menus, and knows which features are open to them.</summary>
public interface IMenuGuide
{
    static IMenuGuide? Instance => Scene.Find<IMenuGuide>();

    /// <summary>The player needs nobody to lead him.</summary>
    bool DisableForceTutorial { get; set; }

    /// <summary>The mask hides all behind what is lifted.</summary>
    bool UseOpaqueMask { get; set; }

    /// <summary>An unlocking is being shown: others wait.</summary>
    bool UnlockingSystem { get; set; }

    /// <summary>He is showing something: the way back is closed, unless he points at it.</summary>
    bool IsTutorialViewEnabled => false;

    /// <summary>The player has seen nothing of the game yet.</summary>
    bool IsFirstVisit => false;

    /// <summary>The player's key for the way back, while he is showing something.</summary>
    void OnBackKey()
    {
    }

    /// <summary>Begins, and asks the game's rules how far the player has come.</summary>
    void Init();

    /// <summary>Notes that the player runs without end; true for the first time.</summary>
    bool BeginFirstEndlessRun() => false;

    /// <summary>The feature is open, and the player has seen it open.</summary>
    bool CheckIsUnlocked(ConditionTutorialStage system);

    /// <summary>The feature opens now: its button has to show it.</summary>
    bool SystemWillUnlock(ConditionTutorialStage system);

    /// <summary>Somebody is still being led, or will be soon: greetings and offers keep quiet.</summary>
    bool CheckTutorialEnabled() => false;

    void SaveConditonTutorialState(ConditionTutorialStage stage);

    void EnableTransparenMask(bool enable);

    /// <summary>From a place seen by a camera to the same place on the guide's own layer.</summary>
    Vector3 TransformPosition(Vector3 position, Camera? camera);

    /// <summary>Puts a widget on the guide's layer, or moves it there.</summary>
    void SetPositionIgnoreHand(Vector3 position, SceneObject item, bool beforeContent, bool updateSibling);

    /// <summary>The run that he leads to was left: he begins again where it is chosen.</summary>
    void ResetToLevelNodePanel()
    {
    }

    void ResetToLevelPanel()
    {
    }
}
