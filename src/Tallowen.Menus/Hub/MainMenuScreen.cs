namespace Tallowen.Menus.Hub;

/// <summary>The street before the teahouse, where every way begins.</summary>
public sealed class MainMenuScreen : StackScreen
{
    public override string Name => ScreenStates.MainMenuPanel;

    public override Widget Build() => new Picture("Street") { Texture = new Texture(Parts.Backdrop) };
}
