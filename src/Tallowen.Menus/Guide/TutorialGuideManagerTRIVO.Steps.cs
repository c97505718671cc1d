namespace Tallowen.Menus.Guide;

/// <content>From step to step.</content>
public sealed partial class TutorialGuideManagerTRIVO
{
    /// <summary>Real seconds after a press that changed nothing; then he lets go: nobody is held at a button that can't work.</summary>
    public float patience = 1.5f;

    /// <summary>Widgets whose turn comes when nothing else is shown.</summary>
    private readonly List<ITutorialItem> waiting = [];
    private ITutorialItem? pointed;
    private float pressedFor = -1;

    /// <summary>A widget has appeared; true when a step waits for it.</summary>
    public bool RegisterTutorialChildNode(ITutorialItem item)
    {
        if (unlockingSystem)
        {
            if (StepOf(item, takesLast: true) is null) return false;
            if (!waiting.Contains(item)) waiting.Add(item);
            return true;
        }

        if (StepOf(item, takesLast: !item.IsConditionTutorial) is not { } step) return false;
        step.tutorialItem = item;
        item.Content = step.content;
        item.EnableTutorial = false;
        item.ExtraConditionValue = step.extraValue;
        item.CompleteFunction = step.completeFunction;
        item.UseTransparentMask = step.transparentMask;
        Refresh(item);
        return true;
    }

    /// <summary>A widget has gone; its step waits for the next one.</summary>
    public void UnRegisterTutorialChildNode(ITutorialItem item)
    {
        waiting.Remove(item);
        if (pointed == item) pointed = null;
        if (currentProcessingItem == item) HideContent();
        if (item.IsConditionTutorial) conditionStageDictionary.GetValueOrDefault(item.ConditionStage)?.Release(item);
        else stageDictionary.GetValueOrDefault(item.Stage)?.Release(item);
    }

    /// <summary>The widget was used; its step is done if its value says so.</summary>
    /// <param name="item">The widget.</param>
    /// <param name="force">Whatever the value says.</param>
    public void CompleteTutorialStageState(ITutorialItem item, bool force)
    {
        if (item.IsConditionTutorial) CompleteCondition(item, force);
        else if (item.Stage == currentStage && Current is { currentStepInfo: { } step } stage && CanEnd(step, item, force)) Complete(stage, step, item);
    }

    public void RefreshTutorialStageState(ITutorialItem item)
    {
        if (item.Stage != currentStage || Current is not { currentStepInfo: { } step } stage || !Serves(item, step)) return;
        if (!step.IsSatisfied)
        {
            Apply(step);
            return;
        }

        stage.Complete(stage.currentIndex, step.autoSkipCount + 1);
        stage.currentIndex += step.autoSkipCount;
        item.EnableTutorial = false;
        Advance(stage);
    }

    public void RefreshConditionTutorialState(ITutorialItem item)
    {
        if (conditionStageDictionary.GetValueOrDefault(item.ConditionStage) is not { currentStepInfo: { } step } stage || !Serves(item, step)) return;
        if (!step.IsSatisfied)
        {
            Apply(step);
            return;
        }

        stage.currentIndex += step.autoSkipCount;
        item.EnableTutorial = false;
        Advance(stage);
    }

    public void ReplaceWithOverrideConfig(ConditionTutorialStage stage)
    {
        if (Has(stage)) return;
        foreach (var other in conditionOverriderConfig)
        {
            if (other.conditionStage != stage) continue;
            if (!conditionStageDictionary.TryGetValue(stage, out var steps)) return;
            steps.stepList = other.stepList;
            steps.BeginAt(0);
        }
    }

    // The run that the first stage leads to is left: where it can be chosen again he points again.
    public void ResetToLevelPanel() => Rewind(GuideStepType.LevelNode);

    public void ResetToLevelNodePanel() => Rewind(GuideStepType.LevelNodePanel);

    public void ResetToChallengeButton() => Rewind(GuideStepType.ChallengeButton);

    public void MoveToLevelNodePanel()
    {
        if (currentStage == GuideStageType.ChallengeLevel1) Current?.BeginAt((int)(GuideStepType.LevelNodePanel - GuideStepType.PlayIntroduce));
    }

    public void ForceCompleteChallengeTutorial()
    {
        if (Current is not { currentStepInfo: { stepType: GuideStepType.ChallengeButton or GuideStepType.ContinueChallenge } step } stage) return;
        step.State = MissionState.Completed;
        if (stage.State == MissionState.Completed) Rules?.SetTutorialState((int)currentStage + 1);
        else Advance(stage);
    }

    /// <summary>The player has pressed what the hand points at.</summary>
    public void OnPressed(ITutorialItem item)
    {
        if (pointed == item && item.EnableTutorial) pressedFor = 0;
    }

    public void OnBackKey()
    {
        if (currentProcessingItem is not null) DelayExitContentPanel();
        else if (pointed is TutorialItemBinder { EnableTutorial: true, Target: { Name: "Back" } back }) back.Get<ButtonControl>()?.Click();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        GuideTargets.Attach();
        if (pressedFor >= 0 && pointed is { EnableTutorial: true } stuck)
        {
            pressedFor += time.RealDelta;
            if (pressedFor > patience)
            {
                pressedFor = -1;
                Log.Info($"{stuck.Step} doesn't go on: passed over");
                CompleteTutorialStageState(stuck, force: true);
            }
        }

        // A box came up in front of it: that first.
        if (pointed is { EnableTutorial: true } hidden && IsCovered(hidden))
        {
            hidden.EnableTutorial = false;
            if (!waiting.Contains(hidden)) waiting.Add(hidden);
        }

        if (waiting.Count == 0 || unlockingSystem) return;
        var next = waiting[0];
        foreach (var item in waiting)
            if (TurnOf(item) < TurnOf(next)) next = item;
        if (IsBusyFor(next)) return;
        waiting.Remove(next);
        if (!RegisterTutorialChildNode(next)) Refresh(next);
    }

    private static bool Serves(ITutorialItem item, TutorialGuideStepItem step) => step.stepType == item.Step && item.IsSameExtraCondition(step.extraValue);

    private bool CanEnd(TutorialGuideStepItem step, ITutorialItem item, bool force)
    {
        if (step.stepType != item.Step) return false;
        var isDone = force || step.IsSatisfied;
        if (!enableDebug) return isDone;
        var stage = item.IsConditionTutorial ? item.ConditionStage.ToString() : item.Stage.ToString();
        Log.Info(isDone ? $"{stage}/{item.Step} completed " : $"{stage}/{item.Step} completed , but other condition not satisfied ");
        return isDone;
    }

    private TutorialGuideStepItem? StepOf(ITutorialItem item, bool takesLast) => item.IsConditionTutorial
        ? conditionStageDictionary.GetValueOrDefault(item.ConditionStage)?.FreeStepOf(item, takesLast)
        : stageDictionary.GetValueOrDefault(item.Stage)?.FreeStepOf(item, takesLast);

    private void Refresh(ITutorialItem item)
    {
        if (item.IsConditionTutorial) RefreshConditionTutorialState(item);
        else RefreshTutorialStageState(item);
    }

    private void Complete(TutorialStageState stage, TutorialGuideStepItem step, ITutorialItem item)
    {
        item.EnableTutorial = false;
        step.State = MissionState.Completed;
        if (stage.RealState != MissionState.Completed) Advance(stage);
        if (step.stepImportance != StepImportance.Low && stage.State == MissionState.Completed)
        {
            Rules?.SetTutorialState((int)currentStage + 1);
        }
        else if (stage is { currentStepInfo.stepImportance: StepImportance.Low, RealState: MissionState.Completed })
        {
            currentStage++;
            RefreshStages(isInit: false);
        }
    }

    private void CompleteCondition(ITutorialItem item, bool force)
    {
        if (conditionStageDictionary.GetValueOrDefault(item.ConditionStage) is not { currentStepInfo: { } step } stage || !CanEnd(step, item, force)) return;
        item.EnableTutorial = false;
        step.State = MissionState.Completed;
        if (step.savePoint) SaveConditonTutorialState(step.ralateConditionStage);
        Advance(stage);
    }

    private void Advance(TutorialStageState stage)
    {
        stage.MoveTo(stage.currentIndex + 1);
        while (stage.currentStepInfo is { } step)
        {
            if (!step.IsSatisfied)
            {
                Apply(step);
                return;
            }

            stage.Complete(stage.currentIndex, step.autoSkipCount + 1);
            stage.MoveTo(stage.currentIndex + step.autoSkipCount + 1);
        }
    }

    private void Advance(ConditionTutorialStageState stage)
    {
        var goesOn = stage.currentStepInfo is { autoMoveNext: true };
        do stage.MoveTo(stage.currentIndex + 1);
        while (stage.currentStepInfo is { State: MissionState.Completed });
        if (goesOn && stage.currentStepInfo is { tutorialItem: { } item } next && item.IsSameExtraCondition(next.extraValue)) Apply(next);
    }

    private void Rewind(GuideStepType to)
    {
        if (Current is { currentStepInfo.stepType: GuideStepType.ContinueChallenge } stage) stage.BeginAt((int)(to - GuideStepType.PlayIntroduce));
    }

    /// <summary>Shows the player what a step wants of him, once its widget is there.</summary>
    private void Apply(TutorialGuideStepItem step)
    {
        if (step.tutorialItem is not { } item) return;
        if (unlockingSystem || IsBusyFor(item))
        {
            if (!waiting.Contains(item)) waiting.Add(item);
            return;
        }

        if (item.Content.Length > 0 && !step.disableContent)
        {
            EnableContentPanel(item);
            return;
        }

        Point(item);
        if (item.EnableTutorial && !item.DisableView) ShowSlip(item.Content);
        if (!item.DisableView) return;
        CompleteTutorialStageState(item, force: false);
        item.EnableTutorial = false;
    }

    private void Point(ITutorialItem item)
    {
        (pointed, pressedFor) = (item, -1);
        item.EnableTutorial = true;
    }

    /// <summary>Everybody's stages first, then features in the order of the content.</summary>
    private int TurnOf(ITutorialItem item)
    {
        if (!item.IsConditionTutorial) return -1;
        for (var i = 0; i < conditionTutorialConfig.Count; i++)
            if (conditionTutorialConfig[i].stage == item.ConditionStage) return i;
        return int.MaxValue;
    }

    private bool IsBusyFor(ITutorialItem item) =>
        (pointed is { EnableTutorial: true } other && other != item) || (currentProcessingItem is not null && currentProcessingItem != item) || IsCovered(item);

    /// <summary>A box that the widget isn't part of lies over it.</summary>
    private static bool IsCovered(ITutorialItem item)
    {
        if (item is not TutorialItemBinder { HomeScreen: { } at } || Scene.Find<MessageBoxManager>() is not { IsShowing: true } boxes) return false;
        var box = ScreenManagerEx.Instance?.GetPanel(boxes.TopBox);
        for (var node = at; node is not null; node = node.Parent)
            if (node == box) return false;
        return true;
    }

    /// <summary>Lets go of everything.</summary>
    private void Rest()
    {
        waiting.Clear();
        if (pointed is { } item) item.EnableTutorial = false;
        pointed = null;
        HideContent();
    }
}
