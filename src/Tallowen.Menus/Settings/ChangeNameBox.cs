namespace Tallowen.Menus.Settings;

/// <summary>A tea tag to write a new name on.</summary>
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
                "换个名字",
                Model.At(m => m.CancelCommand),
                Place.Center(900, 540),
                new InputField("Name") { Text = Model.At(m => m.NewName), Size = 54, CharacterLimit = 12, Place = Place.At(0.5f, 1, -60, -60, 600, 120) },
                new Button("Random") { Skin = Skin.Violet, Radius = 33, Click = Model.At(m => m.RandomNameCommand), Icon = "Icon_BK_Clap", Place = Place.At(0.5f, 1, 318, -60, 120, 120) },
                new Label("Missing") { Text = "名字不能空着", Size = 39, Ink = Ink.Red, Visible = Model.At(m => m.IsNameError), Place = Place.At(0.5f, 1, 0, -195, 700, 60) },
                Parts.MainButton("Confirm", "就叫这个", Place.At(0.5f, 0, 0, 24, 450, 138), Model.At(m => m.ConfirmCommand))),
        ],
    };
}
