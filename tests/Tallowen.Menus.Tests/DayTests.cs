namespace Tallowen.Menus.Tests;

/// <summary>What brings a player back each day.</summary>
public sealed class DayTests
{
    [Fact]
    public void The_tea_card_gets_one_stamp_a_day()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        var gold = PlayerCharacter.Instance.Gold;
        game.Click("SignButton");
        game.Seconds(0.5f);
        game.Click("Sign");
        Scene.Find<SignInViewModel>()!.SignCommand.Execute();
        game.Seconds(1.5f);
        Assert.Equal((1, gold + 600), (PlayerCharacter.Instance.PlayerMsg!.SignDays, PlayerCharacter.Instance.Gold));
        Assert.False(Scene.Find<SignInViewModel>()!.CanGetAward);
    }

    [Fact]
    public void Sound_settings_survive_a_new_scene()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        game.Click("Settings");
        game.Seconds(0.5f);
        game.Click("LessMusic");
        game.Click("Switch");
        game.Frames(2);
        game.LoadScene(ScreenStack.MainMenu);
        game.Frames(2);
        Assert.Equal(0.9f, Scene.Find<SettingMenu>()!.MusicVolume, 0.01f);
        Assert.False(Scene.Find<GameSettingViewModel>()!.SoundSwitch);
        Assert.False(Scene.Find<SettingMenu>()!.MusicVolumeIncrease.CanExecute());
    }
}
