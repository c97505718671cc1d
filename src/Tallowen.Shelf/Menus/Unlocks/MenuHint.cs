namespace Tallowen.Menus.Unlocks;

/// <summary>A badge with a picture and a number, for a while.</summary>
public sealed class MenuHint(float duration) : BindableObject
{
    public Timer timer = new(duration);

    public string IconName { get; set => SetProperty(ref field, value); } = "";

    public int Number { get; set => SetProperty(ref field, value); }
}
