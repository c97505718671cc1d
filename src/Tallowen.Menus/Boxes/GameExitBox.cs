/*
 * Opens a yes-or-no box whose callback quits the game on Yes. AskToLeave hands over title, message
 * and callback, while the buttons take captions and commands from the box's model. Texts come from
 * the loaded hint table, or straight from the data file while that table is empty.
 */
namespace Tallowen.Menus.Boxes;

/// <summary>Asks before the player leaves, or gives something up: yes goes, no stays.</summary>
public sealed class GameExitBox : QuestionBox
{
    public override string Name => ScreenStates.GameExitMessageBox;

    public override IReadOnlyList<string> Scenes => [ScreenStack.MainMenu, StartupScene.SceneName, EndlessStatisticScene.SceneName];

    /// <summary>
    /// Whoever opens the box may leave YesText and NoText out, as AskToLeave does; the literal
    /// captions need no hint table.
    /// </summary>
    protected override Widget[] Buttons =>
    [
        Answer("Yes", Box.At(m => m.YesText).As(static text => string.IsNullOrEmpty(text) ? "走" : text), Skin.Pink, Box.At(m => m.YesCommand)),
        Answer("No", Box.At(m => m.NoText).As(static text => string.IsNullOrEmpty(text) ? "再跑一回" : text), Skin.Green, Box.At(m => m.NoCommand)),
    ];

    /// <summary>Asks whether to leave the game.</summary>
    public static void AskToLeave() => MessageBoxManager.Instance?.Open(ScreenStates.GameExitMessageBox, new()
    {
        titleText = Text("GameExit_Title_Text"),
        messageText = Text("GameExit_Message"),
        resultCallback = static answer =>
        {
            // Any answer but Yes leaves the game running.
            if (answer == MessageBoxResult.Yes) Application.Quit();
        },
    });

    public override void Try() => AskToLeave();

    /// <summary>On the title the game's tables aren't read yet.</summary>
    private static string? Text(string key) =>
        GameDataSet.Instance.hintTextItemDataDictionary.Count > 0
            ? GameDataSet.GetHintText(key)
            : DataManager.Instance.Load<HintTextItemContainer>("Client/HintTextItemData")?.HintTextItems.GetValueOrDefault(key)?.ItemText;
}
