namespace Tallowen.Run.Track.Obstacles;

/// <summary>What the run gains when something on the road is broken.</summary>
internal static class ElementReward
{
    /// <summary>The thing's own score grows with the scales of the run; what heroes and weapons add doesn't.</summary>
    public static void Pay(float score, bool showsAll)
    {
        if (GameData.Instance is not { } run) return;
        var extra = run.DataSource.GetFloatParameter(ModifyDataType.DamageObstacleExtraScore);
        var gold = run.DataSource.GetFloatParameter(ModifyDataType.DamageObstacleExtraCoin);
        var own = GameData.CalculateFloatScore(score);
        run.Score += own + extra;
        run.GoldNumber += gold;
        ScoreAddController.Instance?.AddScoreItem(showsAll ? (int)MathF.Round(own + extra) : (int)extra);
        if (!showsAll) ScoreAddController.Instance?.AddCoinItem((int)gold);
    }

    /// <summary>Opens the sides that a thing has closed.</summary>
    public static void FreeLanes(GameElementExtension? extension)
    {
        foreach (var item in extension?.laneSwitchItems ?? [])
            PlayerController.OverrideLaneSwitch(item.OverrideLaneSwitch, item.OverrideSegment, item.OverrideType);
    }

    /// <summary>Some hits shake coins out of what they break.</summary>
    public static void DropCoins(DamageArgs hit, int number)
    {
        if (hit.additionalEffect == AdditionalEffect.DropCoinAttack)
            GameElementSplineMove.Instance?.StartInstantiateModel(hit.overridedNumber ?? number, ignoreTimeScale: false);
    }
}
