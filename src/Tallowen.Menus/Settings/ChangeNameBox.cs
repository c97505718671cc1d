namespace Tallowen.Menus.Settings;

/// <summary>A new name is written in the field and set in type above it.</summary>
public sealed class ChangeNameBox : ScreenDefinition<ChangeNameViewModel>
{
    public override string Name => ScreenStates.PlayerChangeNameMessageBox;

    public override Widget Build() => new Panel("Change")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "怎么称呼",
                Model.At(m => m.CancelCommand),
                Place.Center(1180, 640),
                new TypeTray("Tray") { Text = Model.At(m => m.NewName), Refused = Model.At(m => m.RefusedEvent), Place = Place.UpperLeft(16, 8, 1100, 206) },
                new InputField("Name")
                {
                    Text = Model.At(m => m.NewName), Size = 46, CharacterLimit = ChangeNameViewModel.LongestName,
                    Submit = Model.At(m => m.ConfirmCommand), Place = Place.UpperLeft(32, 248, 700, 100),
                },
                new Button("Random")
                {
                    Skin = Skin.Violet,
                    Radius = 32,
                    Click = Model.At(m => m.RandomNameCommand),
                    Place = Place.UpperLeft(760, 248, 340, 100),
                    Children =
                    [
                        new Picture("Dice") { Sprite = "Ui_Dice", Place = Place.UpperLeft(22, 10, 80, 80) },
                        new Label("Caption") { Text = "换一个", Size = 46, Place = Place.Fill(110, 10, 16, 4) },
                    ],
                },
                new Label("Advice")
                {
                    Text = "二到八个字", Size = 36, Ink = Ink.Quiet, Align = TextAlign.Left,
                    Visible = Model.At(m => m.IsNameError).Is(false), Place = Place.UpperLeft(36, 412, 300, 60),
                },
                new Label("Missing")
                {
                    Text = "二到八个字", Size = 36, Ink = Ink.Red, Align = TextAlign.Left,
                    Visible = Model.At(m => m.IsNameError), Place = Place.UpperLeft(36, 412, 300, 60),
                },
                new Label("Needs")
                {
                    Text = "改名得连上网", Size = 36, Ink = Ink.Plain, Align = TextAlign.Right, Place = Place.UpperLeft(780, 412, 316, 60),
                },
                Parts.Action("Confirm", "就叫这个", Skin.Gold, Model.At(m => m.ConfirmCommand), Place.UpperLeft(386, 388, 360, 110))),
        ],
    };
}
