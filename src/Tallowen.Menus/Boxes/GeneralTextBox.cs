namespace Tallowen.Menus.Boxes;

/// <summary>Says something, with one button or two.</summary>
public sealed class GeneralTextBox : StackScreen
{
    public override string Name => ScreenStates.GeneralTextMessagebox;

    public override IReadOnlyList<string> Scenes => [ScreenStack.MainMenu, StartupScene.SceneName];

    public override Widget Build() => Parts.Question(
        "Question",
        Box.At(m => m.TitleText),
        Box.At(m => m.MessageText),
        new Button("No") { Caption = Box.At(m => m.NoText), Skin = Skin.Pink, Click = Box.At(m => m.NoCommand), Visible = Box.At(m => m.NoText).As(static text => !string.IsNullOrEmpty(text)), Place = Place.Center(225, 78) },
        new Button("Yes") { Caption = Box.At(m => m.YesText).As(static text => text ?? GameDataSet.GetHintText("Btn_Text_Confirm")), Click = Box.At(m => m.YesCommand), Place = Place.Center(225, 78) });
}
