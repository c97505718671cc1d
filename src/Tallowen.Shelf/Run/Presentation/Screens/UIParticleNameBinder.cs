/*
 * Turns a bound name into one effect instance under this object. A changed StringValue first gives
 * the current instance back, then looks up the template in fxList and takes a new instance from
 * the pool. A name that matches no template leaves nothing shown.
 */
namespace Tallowen.Run.Presentation.Screens;

/// <summary>Shows the effect that a property names, taken from the pool of the scene.</summary>
public sealed class UIParticleNameBinder : Binder
{
    public SourcePath? sourcePath;
    public Quaternion quaternion = Quaternion.Identity;
    public Vector3 localScale = new(120);
    public Template[] fxList = [];

    private SceneObject? currentItem;
    private string stringValue = "";

    public string StringValue
    {
        get => stringValue;
        set
        {
            // Binding the same name again neither restarts nor replaces the running effect.
            if (stringValue == value) return;
            stringValue = value;
            PlayParticleItem();
        }
    }

    protected override void OnBind() => Bind(sourcePath, this, nameof(StringValue));

    protected override void OnDestroy()
    {
        TakeBack();
        base.OnDestroy();
    }

    private void PlayParticleItem()
    {
        TakeBack();
        if (Array.Find(fxList, fx => fx.Name == stringValue) is not { } template) return;
        currentItem = ParticlePool.Instance?.CreateFx(Owner, template);
        if (currentItem is not null) (currentItem.Scale, currentItem.Rotation) = (localScale, quaternion);
    }

    private void TakeBack()
    {
        // An instance that was destroyed elsewhere must not go back to the pool, so it is only
        // forgotten.
        if (currentItem is { IsDestroyed: false }) Scene.Find<ParticlePool>()?.RecycleFx(currentItem);
        currentItem = null;
    }
}
