namespace Tallowen.Run.Presentation.Effects;

/// <summary>Lets an effect and all below it run at normal speed while the game is slowed or stopped.</summary>
public sealed class RealTimeFxSimulator : Component
{
    /// <summary>By default the effect on the same object.</summary>
    public ParticleEffect? fx;

    private readonly List<ParticleEffect> effects = [];

    protected override void OnActivate()
    {
        fx ??= Owner.Get<ParticleEffect>();
        if (fx is null) return;
        effects.Clear();
        fx.Owner.GetAllBelow(effects);
        foreach (var effect in effects) effect.useRealTime = true;
    }
}
