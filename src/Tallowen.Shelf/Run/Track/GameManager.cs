/*
 * Serves a simple menu and a row of figures. The static methods reload the scene, leave for the
 * main menu or revive the player, and need no instance. PauseGame shows the menu and also moves
 * the level's state machine to Pause, while the Update methods pass the number they are given to
 * Show and keep none of it.
 */
namespace Tallowen.Run.Track;

/// <summary>What the buttons and figures of a bare test screen over a level are bound to.</summary>
public sealed class GameManager : Component
{
    public const string hpHeader = "HP: ";
    public const string scoreHeader = "Score: ";
    public const string goldHeader = "Gold: ";
    public const string comboHeader = "Combo: ";
    public const string perfectComboHeader = "PerfectCombo: ";

    public required SceneObject pauseMenu;
    public TextGraphic? hpText;
    public TextGraphic? scoreText;
    public TextGraphic? goldText;
    public TextGraphic? comboText;
    public TextGraphic? perfectComboText;

    private static readonly Log Log = new(typeof(GameManager));

    public static GameManager? Instance => Scene.Find<GameManager>(Log, "Can not find GameManager instance");

    /// <summary>
    /// Loads the running scene by its own name, so the level is built anew instead of being set
    /// back piece by piece.
    /// </summary>
    public static void ResetGame() => Scene.Load(Scene.Name);

    public static void ToMainMenu() => Scene.Load("MainMenu");

    public static void Revive() => PlayerController.Instance?.Revive();

    public void PauseGame()
    {
        pauseMenu.Active = true;
        LevelStateMachine.GetInstance()?.ChangeState(LevelStateMachine.Pause);
    }

    /// <summary>Only hides the menu: the level goes on when its own flow says so.</summary>
    public void ResumeGame() => pauseMenu.Active = false;

    public void UpdateHpText(int hp) => Show(hpText, hpHeader, hp);

    public void UpdateScoreText(int score) => Show(scoreText, scoreHeader, score);

    public void UpdateGoldText(int goldNumber) => Show(goldText, goldHeader, goldNumber);

    public void UpdateComboText(int comboNumber) => Show(comboText, comboHeader, comboNumber);

    public void UpdatePerfectComboText(int perfectComboNumber) => Show(perfectComboText, perfectComboHeader, perfectComboNumber);

    /// <summary>
    /// Clock is reached statically, so factors set earlier could otherwise carry over into a newly
    /// loaded scene.
    /// </summary>
    protected override void OnCreate() => Clock.ClearFactors();

    /// <summary>
    /// A figure without a text is skipped, so a screen may leave out those it doesn't need; 250
    /// under the gold header reads "Gold: 250".
    /// </summary>
    private static void Show(TextGraphic? text, string header, int number) => text?.Write($"{header}{number}");
}
