namespace Tallowen.Client.Avatar;

/// <summary>Shows one of the things below it, another each time.</summary>
public sealed class AppearanceController : Component
{
    public void Init()
    {
        var chosen = Rng.Looks.Next(Owner.Children.Count);
        for (var i = 0; i < Owner.Children.Count; i++) Owner.Children[i].Active = i == chosen;
    }

    protected override void OnCreate() => Init();
}
