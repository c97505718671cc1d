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
                new Panel("Sheet")
                {
                    Skin = Skin.Cream,
                    Radius = 24,
                    Place = Place.Fill(10, 10, 10, 10),
                    Children =
                    [
                        new Label("Text")
                        {
                            Text = Settings.At(m => m.AboutContext), Size = 48, Ink = Ink.Brown, Wraps = true, Place = Place.Fill(30, 30, 30, 30),
                        },
                        new Picture("Seal") { Sprite = "Ui_Wax", Place = Place.At(1, 0, -24, 20, 100, 100), Components = [new StampIn { delay = 0.2f }] },
                    ],
                }),
        ],
    };
}
