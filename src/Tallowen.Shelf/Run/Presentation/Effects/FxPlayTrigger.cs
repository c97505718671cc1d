/*
 * Starts an effect and its attack box together when something with a fitting tag enters, then
 * counts down in OnUpdate until the box goes off again. ActiveInstance begins a use with both off.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Presentation.Effects;

/// <summary>A trap that breaks out when somebody steps in, and hurts for as long as it does.</summary>
public sealed class FxPlayTrigger : Component, IRecyclableInstance
{
    public ParticleEffect? fx;
    public ISwitchedAttack? attackBox;
    public float fxDuration = 1;
    public string[] tagetTags = [];

    private bool attackEnabled;
    private float timer;

    public SceneObject SceneObject => Owner;

    public void ActiveInstance()
    {
        attackBox?.SetEnable(false);
        ParticleSystemPlayHelper.PlayFx(fx, false);
    }

    public void DeActiveInstance()
    {
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Tag.CheckTag(other, tagetTags)) return;
        // Another entry sets the full time again: with 1 second and a second entry after 0.6, it
        // hurts until 1.6.
        timer = fxDuration;
        ParticleSystemPlayHelper.PlayFx(fx, true);
        attackEnabled = true;
        attackBox?.SetEnable(true);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        // Lets the ending run once for each outbreak.
        if (!attackEnabled) return;
        timer -= time.Delta;
        if (timer >= 0) return;
        attackEnabled = false;
        if (attackBox is null) return;
        ParticleSystemPlayHelper.PlayFx(fx, false);
        attackBox.SetEnable(false);
    }
}
