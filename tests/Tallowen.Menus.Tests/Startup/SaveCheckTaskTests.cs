/*
 * Runs the login and save checks as task components in headless scenes. Each test prepares a game
 * or save files, calls StartTask, and then either advances frames or answers the message box by
 * invoking its callback. The results are read from process-wide state such as DatabaseService,
 * Application and Scene, so each test holds its game in a using declaration.
 */
using Tallowen.Data.Saves;

namespace Tallowen.Menus.Tests.Startup;

public sealed class SaveCheckTaskTests
{
    [Fact]
    public void A_second_login_finds_the_player_as_he_is()
    {
        using var game = LoginGame.Begun();
        // Hearts are spent before the second login, so a login that set the player up anew would
        // show in the last amount.
        game.Ask(rules => rules.UseHeart(5));
        var hearts = DatabaseService.Instance.FindPlayer().Heart.Amount;
        var again = game.Add(new GameLogin());
        again.StartTask();
        game.Frames(10);
        Assert.True(again.IsDone);
        game.Ask(rules => rules.UseHeart(1));
        Assert.Equal(hearts - 1, DatabaseService.Instance.FindPlayer().Heart.Amount);
    }

    [Fact]
    public void Without_its_tables_the_game_says_so_and_ends()
    {
        using var game = new LoginGame();
        game.Expect("CurrencyItemData is not found");
        // This has to come before StartTask: the folder of saves holds no tables, which provokes
        // the message.
        DataManager.Instance.ContentFolder = game.DataFolder;
        game.Login.StartTask();
        game.Frames(2);
        Assert.Contains("CurrencyItemData", game.Boxes.Shown!.messageText);
        game.Boxes.Shown.resultCallback!(MessageBoxResult.Yes);
        Assert.True(Application.IsQuitting);
    }

    [Theory]
    [InlineData("1.0.0", true)]
    [InlineData("1.0.1", false)]
    public void Saves_of_a_later_version_end_the_game(string version, bool goesOn)
    {
        using var game = new HeadlessScene();
        var boxes = game.Add(new MessageBoxes());
        var files = new SaveFolder(game.DataFolder);
        files.Version.Put(new Data.Documents.Version { saveVersion = version });
        files.Write();

        var task = game.Add(new VerifyGameDoc());
        task.StartTask();
        Assert.Equal(goesOn, task.IsDone);
        // The callback runs only if a box is shown; for 1.0.0 the game must not be quitting
        // afterwards, for 1.0.1 the Yes must end it.
        boxes.Shown?.resultCallback!(MessageBoxResult.Yes);
        Assert.Equal(!goesOn, Application.IsQuitting);

        // Who begins behind the title doesn't come by that check.
        if (!goesOn) Assert.Throws<InvalidDataException>(static () => ScreenTrial.Enter(ScreenStack.MainMenu));
    }
}
