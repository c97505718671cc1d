namespace Tallowen.Run.Powers.Changes;

/// <summary>What a state effect does to the runner when it begins and when it ends.</summary>
internal class RunnerChange
{
    private static readonly Dictionary<StateEffectType, RunnerChange> All = new()
    {
        [StateEffectType.None] = new(),
        [StateEffectType.Invincible] = new InvincibleChange(),
        [StateEffectType.Boost] = new BoostChange(),
        [StateEffectType.Perfect] = new PerfectChange(),
        [StateEffectType.Gaint] = new GiantChange(),
        [StateEffectType.Driving] = new DrivingChange(),
        [StateEffectType.Flying] = new FlyingChange(),
        [StateEffectType.Spring] = new SpringChange(),
        [StateEffectType.DeadBoost] = new DeadBoostChange(),
    };

    /// <summary>He can't use his skill meanwhile.</summary>
    public virtual bool LocksSkill => true;

    public static RunnerChange Of(StateEffectType type) => All[type];

    public virtual void Begin(PlayerController runner, BaseEffect effect)
    {
    }

    /// <summary>Also for one who is dead or has won.</summary>
    public virtual void End(PlayerController runner)
    {
    }
}
