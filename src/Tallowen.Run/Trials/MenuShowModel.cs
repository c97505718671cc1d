namespace Tallowen.Run.Trials;

/// <summary>What the show of menu parts tells about its player.</summary>
public sealed class MenuShowModel : BindableComponent
{
    public int Stars => 2;

    public int WeaponNews => 2;

    public int ShopNews => 1;

    protected override void OnCreate() => BindingManager.Instance.AddSource(this, nameof(MenuShowModel));

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);
}
