namespace Tallowen.Menus.Settings;

/// <summary>Sound, volumes, and four ways on.</summary>
public sealed class SettingBox : ScreenDefinition<GameSettingViewModel>
{
    private static readonly Source<SettingMenu> Volumes = new(nameof(SettingMenu));
    private static readonly Source<MainMenuViewModel> Hub = new(nameof(MainMenuViewModel));

    public override string Name => ScreenStates.SettingMessageBox;

    public override Widget Build() => new Panel("Settings")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "设置",
                Model.At(m => m.CloseCommand),
                Place.Center(1020, 956),
                Row("Sound", "Icon_BK_Clap", "声音", 6, Switch()),
                Row("Music", "Icon_WP_Suona", "配乐", 142, [.. Level(
                    "Music", Volumes.At(m => m.MusicVolume), Volumes.At(m => m.MusicVolumeDecrease), Volumes.At(m => m.MusicVolumeIncrease))]),
                Row("Effects", "Icon_PowerUp_0", "音效", 278, [.. Level(
                    "Effects", Volumes.At(m => m.EffectsVolume), Volumes.At(m => m.EffectsVolumeDecrease), Volumes.At(m => m.EffectsVolumeIncrease))]),
                Way("PlayerInfo", "Icon_juese_touxiang_1", "茶牌", Skin.Green, Model.At(m => m.PlayerInfoCommand), 0),
                Way("ExchangeCode", "Icon_PG_New", "兑换码", Skin.Pink, Model.At(m => m.ExchangeCodeCommand), 1),
                Way("Feedback", "Icon_attack_2", "递条子", Skin.Blue, Hub.At(m => m.FeedbackCommand), 2),
                Way("About", "Icon_chapter_1", "关于", Skin.Violet, Model.At(m => m.AboutUsCommand), 3),
                new Label("PlayerID")
                {
                    Text = Model.At(m => m.PlayerID).As(static number => $"茶牌号 {PlayerCharacter.NumberOrNone(number)}"),
                    Size = 32, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.UpperLeft(10, 632, 560, 48),
                },
                new Label("Version")
                {
                    Text = Model.At(m => m.Version), Size = 32, Ink = Ink.Quiet, Align = TextAlign.Right, Place = Place.UpperLeft(500, 632, 462, 48),
                },
                new Label("Keys") { Text = "方向键跑跳 · 空格出招 · E 绝活 · Esc 暂停 · F11 全屏", Size = 36, Ink = Ink.Plain, Place = Place.UpperLeft(10, 684, 952, 52) },
                new Label("Terms")
                {
                    Text = Model.At(m => m.ServiceText), Size = 32, Ink = Ink.Quiet, Wraps = true, Place = Place.UpperLeft(10, 740, 952, 96),
                }),
        ],
    };

    private static Panel Row(string name, string icon, string caption, float y, params Widget[] right) => new(name)
    {
        Skin = Skin.Pale,
        Radius = 36,
        Place = Place.UpperLeft(10, y, 952, 122),
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.UpperLeft(24, 8, 104, 104) },
            new Label("Caption") { Text = caption, Size = 48, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(150, 28, 240, 64) },
            .. right,
        ],
    };

    private static Button Switch() => new("Switch")
    {
        Click = Model.At(m => m.SwitchSoundCommand),
        Place = Place.UpperLeft(728, 18, 200, 86),
        Children =
        [
            Side("On", "开", Skin.Green, isOn: true),
            Side("Off", "关", Skin.Grey, isOn: false),
        ],
    };

    private static Panel Side(string name, string text, Skin skin, bool isOn) => new(name)
    {
        Skin = skin,
        Radius = 0,
        Visible = Model.At(m => m.SoundSwitch).Is(isOn),
        Children =
        [
            new Label("Text") { Text = text, Size = 45, Place = Place.UpperLeft(isOn ? 20 : 96, 10, 90, 62) },
            new Panel("Knob") { Skin = Skin.Paper, Radius = 38, Place = Place.UpperLeft(isOn ? 114 : 8, 4, 78, 74) },
        ],
    };

    private static Widget[] Level(string name, SourcePath<float> value, SourcePath less, SourcePath more) =>
    [
        new Button("Less" + name) { Skin = Skin.Blue, Radius = 27, Click = less, Icon = "Ui_Minus", Place = Place.UpperLeft(402, 20, 84, 80) },
        new Bar("Level") { Value = value, Place = Place.UpperLeft(510, 38, 300, 44) },
        new Button("More" + name) { Skin = Skin.Blue, Radius = 27, Click = more, Icon = "Ui_Plus", Place = Place.UpperLeft(834, 20, 84, 80) },
    ];

    private static Button Way(string name, string icon, string caption, Skin skin, SourcePath click, int index) => new(name)
    {
        Skin = skin,
        Radius = 40,
        Click = click,
        Place = Place.UpperLeft(10 + (index * 244), 432, 220, 180),
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.UpperLeft(45, -8, 130, 130) },
            new Label("Caption") { Text = caption, Size = 42, Place = Place.Bottom(58, 10) },
        ],
    };
}
