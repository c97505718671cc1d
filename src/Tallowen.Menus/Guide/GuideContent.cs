namespace Tallowen.Menus.Guide;

/// <summary>What the guide shows and when features open, as content gives it.</summary>
public sealed class GuideContent
{
    public List<Forced> forced = [];
    public List<Condition> conditions = [];
    public List<Unlock> unlock = [];

    public List<TutorialGuideManagerTRIVO.TutorialStageState> Stages() =>
        [.. forced.Select(static stage => new TutorialGuideManagerTRIVO.TutorialStageState(stage.stage)
        {
            stepList = [.. stage.steps.Select(static step => step.Fill(new TutorialGuideManagerTRIVO.TutorialGuideStepItem()))],
        })];

    public List<TutorialGuideManagerTRIVO.ConditionTutorialStageState> ConditionStages() =>
        [.. conditions.Select(static stage => new TutorialGuideManagerTRIVO.ConditionTutorialStageState(stage.stage)
        {
            stepList = [.. stage.steps.Select(static step => step.ForFeature())],
        })];

    public List<TutorialGuideManagerTRIVO.UnlockSystemConfig> Unlocks() =>
        [.. unlock.Select(static row => new TutorialGuideManagerTRIVO.UnlockSystemConfig
        {
            systemType = row.system, relateCondition = row.relate, targetLevel = row.targetLevel,
        })];

    /// <summary>A stage of every new player.</summary>
    public sealed class Forced
    {
        public GuideStageType stage;
        public List<Line> steps = [];
    }

    /// <summary>The guide to a feature.</summary>
    public sealed class Condition
    {
        public ConditionTutorialStage stage;
        public List<Line> steps = [];
    }

    /// <summary>A feature, the guide to it, and the episodes to win before.</summary>
    public sealed class Unlock
    {
        public ConditionTutorialStage system;
        public ConditionTutorialStage relate;
        public int targetLevel;
    }

    /// <summary>One step.</summary>
    public sealed class Line
    {
        public GuideStepType step;
        public int target = 1;
        public int extra;

        /// <summary>How the widget's own number is compared with <see cref="extra"/>.</summary>
        public KPICompleteFunction compare = KPICompleteFunction.Equal;
        public string text = "";
        public StepImportance importance;

        /// <summary>All else can still be seen, only not pressed.</summary>
        public bool transparentMask;
        public bool savePoint;
        public ConditionTutorialStage relate;

        /// <summary>Only a greeting is read first; everything else is said beside the hand.</summary>
        private bool IsGreeting => step == GuideStepType.PlayIntroduce;

        public TutorialGuideManagerTRIVO.ConditionTutorialStepItem ForFeature() =>
            Fill(new TutorialGuideManagerTRIVO.ConditionTutorialStepItem { savePoint = savePoint, ralateConditionStage = relate, autoMoveNext = true });

        public T Fill<T>(T item)
            where T : TutorialGuideManagerTRIVO.TutorialGuideStepItem
        {
            (item.stepType, item.targetValue, item.extraValue, item.content, item.stepImportance, item.disableContent) = (
                step, target, extra, text, importance, !IsGreeting);
            (item.completeFunction, item.transparentMask) = (compare, transparentMask);
            return item;
        }
    }
}
