namespace Tallowen.Run.Powers;

/// <summary>The timed effects that the runner starts himself.</summary>
public static class ItemEffectNames
{
    public const string Magnet = nameof(EffectType.MagnetEffect);
    public const string FuryAttack = nameof(EffectType.FuryAttackEffect);
}
