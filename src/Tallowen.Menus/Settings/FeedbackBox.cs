namespace Tallowen.Menus.Settings;

/// <summary>A lined slip for the keeper of the teahouse.</summary>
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
                Place.Center(1080, 812),
                new Label("Where") { Text = Model.At(m => m.PhoneNumber), Size = 36, Ink = Ink.Quiet, Place = Place.UpperLeft(10, 0, 1012, 48) },
                new InputField("Message") { Text = Model.At(m => m.MessageText), IsMultiline = true, Size = 42, CharacterLimit = 500, Placeholder = "这里写……", Place = Place.UpperLeft(10, 57, 1012, 360) },
                new InputField("Contact") { Text = Model.At(m => m.ContactText), Size = 39, CharacterLimit = 60, Placeholder = "怎么找到你（可以不写）", Place = Place.UpperLeft(10, 438, 1012, 90) },
                Parts.MainButton("Submit", "递过去", Place.At(0.5f, 0, 0, 12, 420, 132), Model.At(m => m.SubmitCommand))),
        ],
    };
}
