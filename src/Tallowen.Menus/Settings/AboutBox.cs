namespace Tallowen.Menus.Settings;

/// <summary>Who made this, on a letter's sheet.</summary>
public sealed class AboutBox : StackScreen
{
    private static readonly Source<GameSettingViewModel> Settings = new(nameof(GameSettingViewModel));

    public override string Name => ScreenStates.AboutUsMessageBox;

    public override Widget Build() => new Panel("About")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "关于",
                Settings.At(m => m.CloseAboutUsCommand),
                Place.Center(960, 600),
                new Label("Text") { Text = Settings.At(m => m.AboutContext), Size = 48, Ink = Ink.Plain, Wraps = true, Place = Place.Fill(30, 30, 30, 30) }),
        ],
    };
}
