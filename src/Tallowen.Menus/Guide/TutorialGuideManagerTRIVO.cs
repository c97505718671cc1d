namespace Tallowen.Menus.Guide;

/// <summary>
/// The storyteller who leads new players by the hand: he lifts the next widget over a dark mask, points at it and says why.
/// He stays from scene to scene. How far somebody is lies with the game's rules.
/// </summary>
public sealed partial class TutorialGuideManagerTRIVO : Component, IMenuGuide
{
    public List<TutorialStageState> tutorialConfigData = [];
    public List<UnlockSystemConfig> unlockSystemData = [];
    public List<ConditionTutorialStageState> conditionTutorialConfig = [];
    public List<TutorialStepOverrider> overriderConfig = [];
    public List<ConditionTutorialOverrider> conditionOverriderConfig = [];
    public bool enableDebug;

    private static readonly Log Log = new(typeof(TutorialGuideManagerTRIVO));

    private readonly Dictionary<GuideStageType, TutorialStageState> stageDictionary = [];
    private readonly Dictionary<ConditionTutorialStage, ConditionTutorialStageState> conditionStageDictionary = [];
    private GuideStageType currentStage;
    private uint conditionTutorialFlag;

    /// <summary>Sent, but not yet confirmed.</summary>
    private uint pendingFlag;
    private bool disableForceTutorial;

    /// <summary>He has nothing to show, and all features are open.</summary>
    public bool DisableForceTutorial
    {
        get => disableForceTutorial;
        set
        {
            disableForceTutorial = value;
            if (!value) return;
            Rest();
            tutorialConfigData = [];
            conditionTutorialConfig = [];
            unlockSystemData = [];
            stageDictionary.Clear();
            conditionStageDictionary.Clear();
        }
    }

    public GuideStageType CurrentStage => currentStage;

    public bool IsFirstVisit => currentStage == GuideStageType.ChallengeLevel1 && WonLevels == 0 && !Has(ConditionTutorialStage.PlayCartoon);

    private static Tallowen.Server.IServerService? Rules => ClientService.Instance.ServerService;

    /// <summary>Episodes that were won.</summary>
    private static int WonLevels => GameStateManager.Instance.StateMsg.UnlockedLevels - 1;

    private TutorialStageState? Current => stageDictionary.GetValueOrDefault(currentStage);

    public void Init()
    {
        stageDictionary.Clear();
        conditionStageDictionary.Clear();
        foreach (var stage in tutorialConfigData) stageDictionary[stage.stage] = stage;
        foreach (var stage in conditionTutorialConfig) conditionStageDictionary[stage.stage] = stage;
        Rules?.GetTutorialState();
        Rules?.GetTriggerTutorialState();
    }

    public bool CheckSatgeStateComplete(GuideStageType stage) => stage < currentStage;

    public bool CheckConditionStageStateComplete(ConditionTutorialStage stage) => Has(stage);

    public void SaveConditonTutorialState(ConditionTutorialStage stage)
    {
        Log.Info($"Save stage info {stage}");
        pendingFlag |= (uint)stage;
        Rules?.SetTriggerTutorialState(conditionTutorialFlag | pendingFlag);
    }

    public bool BeginFirstEndlessRun()
    {
        const ConditionTutorialStage First = ConditionTutorialStage.FirstPlayEndless;
        if (Has(First) || (pendingFlag & (uint)First) != 0) return false;
        SaveConditonTutorialState(First);
        return true;
    }

    protected override void OnCreate()
    {
        Scene.Keep(Owner);
        originalMaskColor = mask.Color;
        if (disableForceTutorial) DisableForceTutorial = true;
        var client = ClientService.Instance;
        client.ReplySetTutorialStateEvent += OnStageSaved;
        client.ReplyGetTutorialStateEvent += OnStageRead;
        client.ReplySetTriggerTutorialStateEvent += OnFlagSaved;
        client.ReplyGetTriggerTutorialStateEvent += OnFlagRead;
    }

    protected override void OnDestroy()
    {
        var client = ClientService.Instance;
        client.ReplySetTutorialStateEvent -= OnStageSaved;
        client.ReplyGetTutorialStateEvent -= OnStageRead;
        client.ReplySetTriggerTutorialStateEvent -= OnFlagSaved;
        client.ReplyGetTriggerTutorialStateEvent -= OnFlagRead;
    }

    /// <summary>Who has run in the serial needs nobody to lead him there.</summary>
    private bool Has(ConditionTutorialStage stage) =>
        (conditionTutorialFlag & (uint)stage) != 0 || (stage == ConditionTutorialStage.EndlessMode && Has(ConditionTutorialStage.FirstPlayEndless));

    private void OnStageRead(TutorialResult result, int stage)
    {
        currentStage = (GuideStageType)stage;
        RefreshStages(isInit: true);
        if (enableDebug) Log.Info($"Current stage is {currentStage}");

        // He won the first episode, but left before he was told so: he needn't win it again.
        if (WonLevels == 0 || currentStage != GuideStageType.ChallengeLevel1 || Current is not { } first) return;
        first.Complete(0, first.stepList.Count);
        Rules?.SetTutorialState(stage + 1);
    }

    private void OnStageSaved(TutorialResult result, int stage)
    {
        if (result != TutorialResult.Success) return;
        var next = (GuideStageType)stage;
        if (enableDebug) Log.Info($"Current stage change from {currentStage} to {next}");
        if (Current is not { State: MissionState.Completed } done || done.currentStepInfo is { stepImportance: StepImportance.Low }) return;
        currentStage = next;
        RefreshStages(isInit: false);
    }

    private void RefreshStages(bool isInit)
    {
        foreach (var stage in tutorialConfigData)
        {
            if (stage.stepList.Count == 0) continue;
            stage.BeginAt(0);
            if (stage.stage < currentStage) stage.Complete(0, stage.stepList.Count);
            if (!isInit || stage.stage != currentStage) continue;
            foreach (var other in overriderConfig)
            {
                if (other.stageType != currentStage) continue;
                stage.stepList = other.stepList;
                stage.BeginAt(0);
            }
        }

        if (Current?.currentStepInfo is { } step) Apply(step);
    }

    private void OnFlagRead(uint flag)
    {
        conditionTutorialFlag = flag;
        pendingFlag &= ~flag;
        foreach (var stage in conditionTutorialConfig)
        {
            foreach (var step in stage.stepList) step.State = Has(step.ralateConditionStage) ? MissionState.Completed : MissionState.Uncompleted;
            stage.MoveTo(0);
            if (stage.currentStepInfo is { State: MissionState.Completed }) Advance(stage);
        }

        foreach (var row in unlockSystemData) row.unlocked = Has(row.systemType);

        // Whoever will be led sees hand and fan together with the menu, not a moment later.
        if (Owner.Get<Canvas>() is { } layer) layer.preparesHidden = CheckTutorialEnabled();
    }

    private void OnFlagSaved(TutorialResult result, uint flag)
    {
        if (result != TutorialResult.Success) return;
        conditionTutorialFlag = flag;
        pendingFlag &= ~flag;
        foreach (var row in unlockSystemData) row.unlocked = Has(row.systemType);

        // He may have found the way by himself.
        foreach (var stage in conditionTutorialConfig)
        {
            if (stage is not { stepList: [{ State: not MissionState.Completed } only] } || !Has(only.ralateConditionStage)) continue;
            only.State = MissionState.Completed;
            Advance(stage);
        }
    }
}
