namespace Tallowen.Run.Presentation.Effects;

/// <summary>The one way to switch an effect on and off; as a component it plays the effect beside it with its object.</summary>
public sealed class ParticleSystemPlayHelper : Component
{
    public PlayTrigger playTrigger;

    private ParticleEffect? fx;

    public enum PlayTrigger
    {
        Enable,
    }

    /// <summary>Shows and plays it anew, or clears and hides it.</summary>
    public static void PlayFx(ParticleEffect? fx, bool play)
    {
        if (fx is null) return;
        if (play)
        {
            fx.Owner.Active = true;
            fx.Clear();
            fx.Play();
        }
        else
        {
            fx.Stop();
            fx.Clear();
            fx.Owner.Active = false;
        }
    }

    /// <summary>Does nothing with an object that carries no effect itself.</summary>
    public static void PlayFx(SceneObject? owner, bool play) => PlayFx(owner?.Get<ParticleEffect>(), play);

    protected override void OnActivate()
    {
        if (playTrigger == PlayTrigger.Enable) PlayFx(fx ??= Owner.Get<ParticleEffect>(), true);
    }
}
