namespace Tallowen.Run.Presentation.Effects;

/// <summary>Effects that stand ready on a stage and are switched on and off by their names.</summary>
public abstract class StageEffects : Component
{
    public List<EffectItem> effectItems = [];

    private readonly Dictionary<string, EffectItem> effectItemDic = [];
    private readonly MissingNames missing;

    protected StageEffects() => missing = new(new Log(GetType()), "stage effect");

    public void SetEffectActive(string name, bool enable)
    {
        if (Find(name) is { } item) SetActive(item, enable);
    }

    protected override void OnActivate()
    {
        effectItemDic.Clear();
        foreach (var item in effectItems)
        {
            effectItemDic.Add(item.name, item);
            item.fx.Active = false;
        }
    }

    protected virtual void SetActive(EffectItem item, bool enable)
    {
        item.isPlaying = enable;
        if (!enable) item.fxParticle?.Stop();
        item.fx.Active = enable;
        if (!enable) return;
        item.fxParticle?.Clear();
        item.fxParticle?.Play();
    }

    protected EffectItem? Find(string name)
    {
        if (effectItemDic.TryGetValue(name, out var item)) return item;
        missing.Tell(name);
        return null;
    }

    /// <summary>A named effect of the stage.</summary>
    public sealed class EffectItem
    {
        public required string name;
        public required SceneObject fx;
        public ParticleEffect? fxParticle;
        public SceneObject? parent;
        public float duration = 1;
        public bool isPlaying;
    }
}
