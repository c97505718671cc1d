namespace Tallowen.Menus.Guide;

/// <summary>A widget that the guide can point at. Widgets report when they appear; the guide binds them to its steps.</summary>
public interface ITutorialItem
{
    ContentPosition ContentPosition { get; }

    GuideStageType Stage { get; }

    GuideStepType Step { get; }

    /// <summary>The step is done once this reaches its target.</summary>
    int CurrentValue { get; }

    /// <summary>The hand points at it.</summary>
    bool EnableTutorial { get; set; }

    string Content { get; set; }

    int ExtraConditionValue { set; }

    KPICompleteFunction CompleteFunction { set; }

    /// <summary>It belongs to a guide that comes with a feature, not to the stages of every new player.</summary>
    bool IsConditionTutorial { get; }

    ConditionTutorialStage ConditionStage { get; }

    /// <summary>Only its text is shown; read, the step is done.</summary>
    bool DisableView { get; }

    /// <summary>It is raised over the texts, for those it can be; read, whether it can.</summary>
    bool EnableHightLight { get; set; }

    bool UseTransparentMask { get; set; }

    /// <summary>Of several like it, this is the one that a step means.</summary>
    bool IsSameExtraCondition(int value);
}
