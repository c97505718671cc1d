namespace Tallowen.Run.Track.Collectables;

/// <summary>Tips that the listeners have thrown on the road.</summary>
public sealed class CoinItem : CollectableItem
{
    public int value = 1;

    /// <summary>Breaks into a burst of small coins.</summary>
    public bool bursts;
    public Vector3 offset;

    /// <summary>Shows its value near the runner.</summary>
    public bool enableCoinPop;

    /// <summary>A power-up can double it.</summary>
    public bool effectByDoubleEffect = true;

    /// <summary>The power-up has: it pays twice.</summary>
    public bool paysDouble;

    private int ownValue;

    protected override bool IsCollectPop => true;

    protected override SceneObject? Target => GameGUIInstance.Instance?.goldTarget;

    public override void Kill()
    {
        paysDouble = false;
        value = ownValue;
        base.Kill();
    }

    public override void CollectedByEnemy(NavagationEnemy enemy) => enemy.CollectItem(isCoin: true, value, gpeType);

    /// <summary>Makes it worth so many times as much, until it is collected.</summary>
    public void Upgrade(int factor, Color shine)
    {
        value *= factor;
        if (model?.Get<ModelRenderer>() is { } look) look.tint = shine;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        ownValue = value;
    }

    protected override void CollectionAction()
    {
        var shown = isDoubleScale || paysDouble ? value * 2 : value;
        if (GameData.Instance is { } run)
        {
            run.GoldNumber += GameData.CalculateFloatGold(paysDouble ? value * 2 : value);
            if (gpeType == CollectableGPEType.CoinSilver) run.Score += MathF.Round(run.DataSource.GetFloatParameter(ModifyDataType.CollectSilverExtraScore));
        }

        TaskViewModel.Instance?.AddData(1, KPIType.CollectCoin);
        if (enableCoinPop) ScoreAddController.Instance?.AddCoinItem(shown);
        PlaySound(AudioName.CollectCoin);
        if (bursts && GameElementSplineMove.Instance is { } flights)
        {
            flights.ApplyCoinExplode(offset, Player.PlayerController.Instance?.Owner, ignoreTimeScale: false, moveToTrackTarget: false);
            Kill();
        }
        else
        {
            DoSplineMove();
        }
    }
}
