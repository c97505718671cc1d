namespace Tallowen.Run.Powers;

/// <summary>Works the moment it is touched: it heals, or shows coins that were hidden. It comes back with its piece of road.</summary>
public sealed class ImmediatelyEffect : Component
{
    /// <summary>Hearts that it gives back.</summary>
    public int value = 1;
    public EffectType effectType;
    public SceneObject? coinGroupRoot;
    public Template? collectFxTemplate;

    /// <summary>Flies to the hearts on the screen.</summary>
    public Template? flyMoveTemplate;
    public Template? moveOverFx;

    /// <summary>Goes when it is taken.</summary>
    public SceneObject? look;

    private static readonly Log Log = new(typeof(ImmediatelyEffect));

    private bool isTaken;

    /// <summary>What it does.</summary>
    public enum EffectType
    {
        CoinGroupActivator,
        HPRecoverEffect,
    }

    protected override void OnActivate()
    {
        isTaken = false;
        look?.Active = true;
        coinGroupRoot?.Active = false;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (isTaken || other.Owner.Tag != Tags.Player) return;
        isTaken = true;
        look?.Active = false;
        if (effectType == EffectType.HPRecoverEffect) Heal();
        else if (coinGroupRoot is null) Log.Error("Coin group root not set yet");
        else coinGroupRoot.Active = true;

        if (collectFxTemplate is not null) ParticlePool.Instance?.CreateFx(collectFxTemplate, Owner.WorldPosition, Owner.WorldRotation);
        if (flyMoveTemplate is not null && GameGUIInstance.Instance?.hpTarget is { } hearts && Camera.Main is { } eye)
            GameElementSplineMove.Instance?.CreateSplineMoveItemInGUISpace(flyMoveTemplate, eye.ToCanvas(Owner.WorldPosition), hearts, null, moveOverFx);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Acquire);
    }

    private void Heal()
    {
        var more = (int)(GameData.Instance?.DataSource.GetFloatParameter(ModifyDataType.ResumeHpExtraValue) ?? 0);
        if (PlayerController.Instance is { attributeConfig: var hearts }) hearts.HP += value + more;
    }
}
