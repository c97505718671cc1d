namespace Tallowen.Run.Hud;

/// <content>What ends a run without menus.</content>
public static partial class RunHud
{
    private static Panel[] Windows() => [Result()];

    private static Panel Result() => new("Result")
    {
        Visible = Hud.At(m => m.Result).As(static text => text.Length > 0),
        Children =
        [
            Parts.Shade(),
            new Label("ResultTitle") { Text = Hud.At(m => m.Result), Size = 150, Ink = Ink.Hot, Place = Place.Center(1200, 200, y: 150) },
            new Label("ResultDistance") { Text = Hud.At(m => m.Distance, "跑了 {0:#,0} 米"), Size = 66, Place = Place.Center(900, 90, y: 10) },
            new Label("ResultGold")
            {
                Text = Hud.At(m => m.Gold, "<quad name=Icon_jinbi /> {0:#,0}"), Size = 66, Ink = Ink.Gold, Place = Place.Center(900, 90, y: -90),
            },
        ],
    };
}
