namespace Tallowen.Run.Hud;

/// <content>What holds the run or ends it.</content>
public static partial class RunHud
{
    private static Panel[] Windows() => [Paused(), Result()];

    private static Panel Paused() => new("Paused")
    {
        Visible = Hud.At(m => m.IsPaused),
        Children =
        [
            Parts.Shade(),
            Parts.Window(
                "PauseWindow",
                "茶还没凉",
                Place.Center(620, 430),
                new Button("Resume")
                {
                    Skin = Skin.Gold, Caption = "继续跑", CaptionSize = 54, Radius = 48, Click = Hud.At(m => m.ResumeCommand), Place = Place.Center(420, 120, y: 76),
                },
                new Button("Restart")
                {
                    Skin = Skin.Violet, Caption = "重新开场", CaptionSize = 40, Radius = 36, Click = Hud.At(m => m.RestartCommand), Place = Place.Center(320, 92, y: -60),
                }),
        ],
    };

    private static Panel Result() => new("Result")
    {
        Visible = Hud.At(m => m.Result).As(static text => text.Length > 0),
        Children =
        [
            Parts.Shade(),
            new Label("ResultTitle") { Text = Hud.At(m => m.Result), Size = 150, Ink = Ink.Hot, Place = Place.Center(1200, 200, y: 150) },
            new Label("ResultDistance") { Text = Hud.At(m => m.Distance, "跑了 {0:#,0} 米"), Size = 66, Place = Place.Center(900, 90, y: 10) },
            new Label("ResultGold") { Text = Hud.At(m => m.Gold, "<quad name=Icon_jinbi /> {0:#,0}"), Size = 66, Ink = Ink.Gold, Place = Place.Center(900, 90, y: -90) },
        ],
    };
}
