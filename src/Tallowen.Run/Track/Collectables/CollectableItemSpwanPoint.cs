namespace Tallowen.Run.Track.Collectables;

/// <summary>A pattern of things to collect, one at each of its children; whoever takes them all gets a bonus.</summary>
public sealed class CollectableItemSpwanPoint : Component
{
    public CollectableGPEType gpeType;

    /// <summary>Its children are the places; null is a single thing at the point itself.</summary>
    public SceneObject? groupNode;

    /// <summary>The runner cheers when he has them all.</summary>
    public bool isNeedHappyAnimation;

    /// <summary>Several patterns that belong together.</summary>
    public PerfectCollectGroup? groupOwner;

    /// <summary>Placed and not collected yet.</summary>
    public int spwanItemCount;

    /// <summary>The spawner's volume has filled it already.</summary>
    public bool triggered;

    public float SectionScore { get; private set; }

    public bool IsSpwanItemEmpty() => spwanItemCount < 1;

    public void ResetSectionParam()
    {
        SectionScore = 0;
        spwanItemCount = 0;
    }

    /// <summary>One of its things was collected.</summary>
    public void SpwanItemCountDecrease(int itemScore)
    {
        if (spwanItemCount < 1) return;
        SectionScore += itemScore;
        if (--spwanItemCount > 0) return;

        var run = GameData.Instance;
        if (run is not null) run.Score += GameData.CalculateFloatScore(SectionScore);
        if (isNeedHappyAnimation) PlayerController.Instance?.PlayerHappy();
        groupOwner?.SpwanItemCountDecrease(SectionScore);
        TaskViewModel.Instance?.AddData(1, KPIType.PerfectCollection);
        if (gpeType is CollectableGPEType.CoinIron or CollectableGPEType.CoinSilver or CollectableGPEType.CoinGold or CollectableGPEType.CoinBigGold
            or CollectableGPEType.CoinFly or CollectableGPEType.CoinDoll
            && run is not null && run.DataSource.CheckHasAbility(ModifyDataType.PerfectColloectSkillCoolDown, out var seconds))
            SkillManager.Instance?.CharacterSkill?.ApplyCoolDownTime(seconds);

        var bonus = run?.DataSource.GetFloatParameter(ModifyDataType.SmallScoreCollectExtraScore) ?? 0;
        var shown = MathF.Round(bonus);
        if (run is not null && shown != 0) run.Score += bonus;
        ScoreAddController.Instance?.AddScoreItem(GameData.CalculateIntegerScore(SectionScore), shown == 0 ? "" : $"+{shown}");
        PowerUpItemCreator.Instance?.AddCharacterSkillConditionNumber(1, PowerUpItemCreator.ConditionType.PerfectCollection);
    }

    protected override void OnActivate()
    {
        triggered = false;
        ResetSectionParam();
    }
}
