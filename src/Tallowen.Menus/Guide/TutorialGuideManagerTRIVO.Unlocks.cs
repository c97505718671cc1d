namespace Tallowen.Menus.Guide;

/// <content>Which features are open.</content>
public sealed partial class TutorialGuideManagerTRIVO
{
    public bool CheckIsUnlocked(ConditionTutorialStage system)
    {
        if (disableForceTutorial) return true;
        foreach (var row in unlockSystemData)
            if (row.systemType == system && (Has(system) || row.targetLevel <= WonLevels)) return true;
        return false;
    }

    public bool SystemWillUnlock(ConditionTutorialStage system)
    {
        if (Has(system)) return false;
        foreach (var row in unlockSystemData)
            if (row.systemType == system && (row.extraCondition || row.targetLevel <= WonLevels)) return true;
        return false;
    }

    public int GetUnlockCondition(ConditionTutorialStage system) => unlockSystemData.Find(row => row.systemType == system)?.targetLevel ?? 0;

    public void ForceEnableCondition(ConditionTutorialStage system)
    {
        foreach (var row in unlockSystemData)
            if (row.systemType == system) row.extraCondition = true;
    }

    public bool CheckTutorialEnabled()
    {
        if (disableForceTutorial) return false;
        foreach (var row in unlockSystemData)
        {
            if (row.targetLevel > WonLevels) continue;
            if (!Has(row.systemType) || (conditionStageDictionary.ContainsKey(row.relateCondition) && !Has(row.relateCondition))) return true;
        }

        return currentStage < GuideStageType.MaxCount;
    }
}
