/*
 * Reports an offer to the guide as a tutorial step and completes that step when the guide enables
 * it. The first update registers it, later activations register it again, and deactivation takes
 * it out. While it is registered, relateItems are hidden. Much of ITutorialItem has no meaning
 * here, so those setters ignore their value and the getters return constants.
 */
namespace Tallowen.Menus.Guide;

/// <summary>Sits on an offer that pops up by itself: its step is done once the player has seen it.</summary>
public sealed class PackageTutorialBinder : Component, ITutorialItem
{
    public GuideStageType stage;
    public GuideStepType step;
    public bool isConditionTutorial;
    public ConditionTutorialStage conditionStage;
    public ContentPosition contentPosition;
    public PackageCategoryFlag packageType;
    public PopupCondition Condition = PopupCondition.Other;

    /// <summary>Hidden while the guide needs the offer.</summary>
    public SceneObject[] relateItems = [];

    /// <summary>
    /// Set in the first update; until then OnActivate does nothing, so registration waits for that
    /// update.
    /// </summary>
    private bool isInit;
    /// <summary>
    /// True only between an accepted registration and the next deactivation; it guards against
    /// registering twice.
    /// </summary>
    private bool registerSuccess;
    private bool isShown;

    public ContentPosition ContentPosition => contentPosition;

    public GuideStageType Stage => stage;

    public GuideStepType Step => step;

    /// <summary>How often it was shown.</summary>
    public int CurrentValue { get; set; }

    public bool EnableTutorial
    {
        get => isShown;
        set
        {
            // Only a change from false to true counts as a showing, so setting true twice adds 1
            // to CurrentValue, not 2.
            if (isShown == value) return;
            isShown = value;
            if (!value) return;
            CurrentValue++;
            Guide?.CompleteTutorialStageState(this, force: false);
        }
    }

    public string Content
    {
        get => "";
        set
        {
        }
    }

    public int ExtraConditionValue
    {
        set
        {
        }
    }

    public KPICompleteFunction CompleteFunction
    {
        set
        {
        }
    }

    public bool IsConditionTutorial => isConditionTutorial;

    public ConditionTutorialStage ConditionStage => conditionStage;

    public bool DisableView => true;

    public bool EnableHightLight
    {
        get => false;
        set
        {
        }
    }

    public bool UseTransparentMask { get; set; }

    private static TutorialGuideManagerTRIVO? Guide => Scene.Find<TutorialGuideManagerTRIVO>();

    public bool IsSameExtraCondition(int value) => true;

    protected override void OnActivate()
    {
        if (!isInit) return;
        Register();
        // If the guide refuses this time, the items that an earlier registration hid come back.
        foreach (var item in relateItems) item.Active = !registerSuccess;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (isInit) return;
        isInit = true;
        Register();
        if (!registerSuccess) return;
        foreach (var item in relateItems) item.Active = false;
    }

    protected override void OnDeactivate()
    {
        if (registerSuccess) Guide?.UnRegisterTutorialChildNode(this);
        registerSuccess = false;
    }

    private void Register()
    {
        // Without a guide in the scene the result is null, which counts as refused; the next try
        // comes with the next activation.
        if (!registerSuccess) registerSuccess = Guide?.RegisterTutorialChildNode(this) == true;
    }
}
