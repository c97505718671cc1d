namespace Tallowen.Menus.Settings;

/// <summary>A ruled slip for the keeper of the teahouse.</summary>
public sealed class FeedbackBox : ScreenDefinition<FeedbackViewModel>
{
    public override string Name => ScreenStates.FeedbackMessageBox;

    public override Widget Build() => new Panel("Feedback")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "给掌柜递条子",
                Model.At(m => m.ExitCommand),
                Place.Center(1080, 812, y: -40),
                new Panel("Slip")
                {
                    Skin = Skin.Cream,
                    Radius = 22,
                    Place = Place.UpperLeft(10, 10, 1012, 380),
                    Children =
                    [
                        new Panel("Lines")
                        {
                            Masks = true, Place = Place.Fill(44, 20, 44, 10),
                            Children = [new Picture("Ruled") { Sprite = "Ui_Lines", KeepsAspect = false, Place = Place.UpperLeft(0, 13, 924, 504) }],
                        },
                        new InputField("Message")
                        {
                            Text = Model.At(m => m.MessageText), IsMultiline = true, HasPlate = false,
                            Size = 42, CharacterLimit = 500, Placeholder = Model.At(m => m.PhoneNumber),
                            Place = Place.UpperLeft(24, 14, 964, 356),
                        },
                    ],
                },
                new Label("Where") { Text = "怎么找你", Size = 40, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(24, 414, 210, 80) },
                new InputField("Contact")
                {
                    Text = Model.At(m => m.ContactText), Size = 40, CharacterLimit = 60,
                    Submit = Model.At(m => m.SubmitCommand), Placeholder = "可以不写", Place = Place.UpperLeft(240, 410, 782, 90),
                },
                Parts.Action("Wait", "再想想", Skin.Violet, Model.At(m => m.ExitCommand), Place.UpperLeft(190, 562, 260, 98)),
                Parts.Action("Submit", "递过去", Skin.Gold, Model.At(m => m.SubmitCommand), Place.UpperLeft(480, 548, 380, 124))),
        ],
    };
}
