namespace Tallowen.Menus.Guide;

/// <content>What the guide is told to do.</content>
public sealed partial class TutorialGuideManagerTRIVO
{
    /// <summary>One thing that the player is shown.</summary>
    public class TutorialGuideStepItem
    {
        public GuideStepType stepType;
        public string content = "";

        /// <summary>The widget's value that ends the step.</summary>
        public int targetValue = 1;

        /// <summary>Tells like widgets apart.</summary>
        public int extraValue;
        public KPICompleteFunction completeFunction = KPICompleteFunction.Equal;

        /// <summary>Steps after this one that are passed over with it when it is done already.</summary>
        public int autoSkipCount;

        /// <summary>No text to be read and tapped away first: it lies beside the hand.</summary>
        public bool disableContent;
        public bool transparentMask;
        public StepImportance stepImportance;
        public ITutorialItem? tutorialItem;

        public MissionState State { get; set; }

        public bool IsSatisfied => tutorialItem is { } item && item.CurrentValue >= targetValue;
    }

    /// <summary>The same in a guide that comes with a feature.</summary>
    public sealed class ConditionTutorialStepItem : TutorialGuideStepItem
    {
        /// <summary>What is kept of it.</summary>
        public ConditionTutorialStage ralateConditionStage;

        /// <summary>The next step is shown at once.</summary>
        public bool autoMoveNext;

        /// <summary>Done, it is never shown again.</summary>
        public bool savePoint;
    }

    /// <summary>Steps in their order, and how far the player is.</summary>
    public abstract class StageSteps<TStep>
        where TStep : TutorialGuideStepItem
    {
        public List<TStep> stepList = [];

        public TStep? currentStepInfo;

        public int currentIndex;

        /// <summary>What is left doesn't matter.</summary>
        public MissionState State => stepList.Find(static step => step.State == MissionState.Uncompleted) is null or { stepImportance: StepImportance.Low }
            ? MissionState.Completed
            : MissionState.Uncompleted;

        /// <summary>Nothing is left.</summary>
        public MissionState RealState =>
            stepList.TrueForAll(static step => step.State == MissionState.Completed) ? MissionState.Completed : MissionState.Uncompleted;

        /// <summary>Begins at a step, with those before it done.</summary>
        internal void BeginAt(int index)
        {
            for (var i = 0; i < stepList.Count; i++) stepList[i].State = i < index ? MissionState.Completed : MissionState.Uncompleted;
            MoveTo(index);
        }

        internal void MoveTo(int index) => (currentIndex, currentStepInfo) = (index, index < stepList.Count ? stepList[index] : null);

        internal void Complete(int from, int count)
        {
            for (var i = from; i < Math.Min(from + count, stepList.Count); i++) stepList[i].State = MissionState.Completed;
        }

        /// <summary>A widget that has gone waits no longer, whichever step it was bound to.</summary>
        internal void Release(ITutorialItem item)
        {
            foreach (var step in stepList)
                if (step.tutorialItem == item) step.tutorialItem = null;
        }

        /// <summary>The free step that a widget serves; null when it was done or another one serves it.</summary>
        internal TStep? FreeStepOf(ITutorialItem item, bool takesLast)
        {
            TStep? found = null;
            foreach (var step in stepList)
            {
                if (step.stepType != item.Step) continue;
                if (step.State == MissionState.Completed) return null;
                if (item.IsSameExtraCondition(step.extraValue) && (found is null || takesLast)) found = step;
            }

            return found is { tutorialItem: null } ? found : null;
        }
    }

    /// <summary>A stage of every new player.</summary>
    public sealed class TutorialStageState(GuideStageType stage = GuideStageType.None) : StageSteps<TutorialGuideStepItem>
    {
        public GuideStageType stage = stage;
    }

    /// <summary>The guide to a feature.</summary>
    public sealed class ConditionTutorialStageState(ConditionTutorialStage stage = ConditionTutorialStage.None) : StageSteps<ConditionTutorialStepItem>
    {
        public ConditionTutorialStage stage = stage;
    }

    /// <summary>A feature that opens after so many episodes.</summary>
    public sealed class UnlockSystemConfig
    {
        public ConditionTutorialStage systemType;

        /// <summary>The guide to it.</summary>
        public ConditionTutorialStage relateCondition;
        public int targetLevel;

        /// <summary>The player has seen it open.</summary>
        public bool unlocked;

        /// <summary>It opens before its time.</summary>
        public bool extraCondition;
    }

    /// <summary>Other steps for a player who comes back to an unfinished stage.</summary>
    public sealed class TutorialStepOverrider
    {
        public GuideStageType stageType;
        public List<TutorialGuideStepItem> stepList = [];
    }

    /// <summary>Other steps for the guide to a feature.</summary>
    public sealed class ConditionTutorialOverrider
    {
        public ConditionTutorialStage conditionStage;
        public List<ConditionTutorialStepItem> stepList = [];
    }
}
