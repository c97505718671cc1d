namespace Tallowen.Run.Presentation.Effects;

/// <summary>Lets a clip play the effects of its model by their names.</summary>
public sealed class AnimationEnentPlayFx : Component
{
    public List<ParticleEffect> fxs = [];

    /// <summary>Every event plays them all.</summary>
    public bool ignoreMessage;

    [Message]
    public void PlayFx(string message)
    {
        foreach (var fx in fxs)
            if (ignoreMessage || fx.Owner.Name == message) ParticleSystemPlayHelper.PlayFx(fx, true);
    }
}
