/*
 * Shows a message with a green button and, on request, a pink one to its left.
 */
namespace Tallowen.Menus.Boxes;

/// <summary>Says something; whoever opened it decides whether there is a choice.</summary>
public sealed class GeneralTextBox : QuestionBox
{
    public override string Name => ScreenStates.GeneralTextMessagebox;

    public override IReadOnlyList<string> Scenes => [ScreenStack.MainMenu, StartupScene.SceneName, StatisticScene.SceneName, EndlessStatisticScene.SceneName];

    /// <summary>
    /// No is seen only when NoText is filled, so that text alone turns a notice into a choice. An
    /// empty YesText falls back to the confirm hint.
    /// </summary>
    protected override Widget[] Buttons =>
    [
        Answer("No", Box.At(m => m.NoText), Skin.Pink, Box.At(m => m.NoCommand), Box.At(m => m.NoText).As(static text => !string.IsNullOrEmpty(text))),
        Answer(
            "Yes", Box.At(m => m.YesText).As(static text => string.IsNullOrEmpty(text) ? GameDataSet.GetHintText("Btn_Text_Confirm") : text),
            Skin.Green, Box.At(m => m.YesCommand)),
    ];
}
