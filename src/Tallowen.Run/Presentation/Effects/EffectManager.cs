namespace Tallowen.Run.Presentation.Effects;

/// <summary>Plays the named effects of a menu stage, such as the sparkle where an accessory is put on.</summary>
public sealed class EffectManager : StageEffects
{
    public const string Head = "Head";
    public const string Body = "Body";
    public const string Shoes = "Shoes";
    public const string Bag = "Bag";

    private readonly List<Trail> trails = [];
    private readonly List<AnimationPlayHelper> animations = [];

    public static EffectManager? Instance => Scene.Find<EffectManager>();

    /// <summary>Brings it to the target first.</summary>
    public void SetEffectActive(string name, bool enable, SceneObject? target)
    {
        if (Find(name) is not { } item) return;
        if (target is not null) item.fx.WorldPosition = target.WorldPosition;
        SetActive(item, enable);
    }

    /// <summary>Plays it with all trails and animations anew, for its own duration. One effect at a time: the next one cancels the end of the last.</summary>
    public void SetEffectActiveDelayStop(string name, bool enable)
    {
        if (Find(name) is not { fxParticle: not null } item) return;
        if (!enable)
        {
            SetActive(item, false);
            return;
        }

        ParticleSystemPlayHelper.PlayFx(item.fxParticle, true);
        item.isPlaying = true;
        trails.Clear();
        item.fxParticle.Owner.GetAllBelow(trails);
        foreach (var trail in trails) trail.Clear();
        animations.Clear();
        item.fxParticle.Owner.GetAllBelow(animations);
        foreach (var animation in animations) animation.ResetAnimation();
        StopRoutines();
        StartRoutine(StopLater(item));
    }

    /// <summary>Hangs it on a target, or back where it belongs.</summary>
    public void SetEffectPosition(string name, SceneObject? target)
    {
        if (Find(name) is not { } item) return;
        if (target is null)
        {
            if (item.parent is not null) item.fx.SetParent(item.parent, keepWorldPose: true);
            return;
        }

        item.fx.SetParent(target, keepWorldPose: false);
        (item.fx.Position, item.fx.Rotation, item.fx.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    protected override void SetActive(EffectItem item, bool enable)
    {
        if (item.fxParticle is not null) base.SetActive(item, enable);
    }

    private IEnumerator<Wait> StopLater(EffectItem item)
    {
        yield return Wait.Seconds(item.duration);
        SetActive(item, false);
    }
}
