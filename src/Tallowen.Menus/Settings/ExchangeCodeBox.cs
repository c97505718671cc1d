namespace Tallowen.Menus.Settings;

/// <summary>A gift code is set in type, letter by letter.</summary>
public sealed class ExchangeCodeBox : ScreenDefinition<ExchangeCodeViewModel>
{
    public override string Name => ScreenStates.ExchangeCodeMessageBox;

    public override Widget Build() => new Panel("Exchange")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "兑换码",
                Model.At(m => m.ExitCommand),
                Place.Center(1080, 592),
                new Label("Advice") { Text = "把活字排进盘里，一个字都别倒着放", Size = 38, Ink = Ink.Plain, Place = Place.UpperLeft(0, 6, 1032, 60) },
                new TypeTray("Code")
                {
                    Text = Model.At(m => m.ExchangeCodeString), CharacterLimit = ExchangeCodeViewModel.LongestCode,
                    Submit = Model.At(m => m.ConfrimCommand), Refused = Model.At(m => m.RefusedEvent), Place = Place.UpperLeft(10, 82, 1012, 190),
                },
                Parts.Action("Paste", "贴上", Skin.Blue, Model.At(m => m.PasteCommand), Place.UpperLeft(190, 336, 260, 98)),
                Parts.MainButton("Redeem", "兑换", Place.UpperLeft(480, 322, 380, 124), Model.At(m => m.ConfrimCommand))),
        ],
    };
}
