/*
 * Drives the hero screen of a headless game and checks the view model, the player's purse and what
 * the scene shows. Each test starts its own HeadlessGame from a prepared save, pushes RolePanel,
 * lets a second pass and then chooses a hero. Bag and Player read singletons, so the tests start
 * the game before they use either.
 */
namespace Tallowen.Menus.Tests.Heroes;

public sealed class HeroMenuTests
{
    private static BagManager Bag => BagManager.Instance;

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg!;

    [Fact]
    public void A_new_hero_is_paid_once_comes_on_stage_and_learns()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        ScreenManagerEx.Instance!.PushState(ScreenStates.RolePanel);
        game.Seconds(1);
        var menu = Scene.Find<RoleViewModel>()!;
        var hero = Bag.CharacterItemList.First(static hero => hero.IsLock);
        var before = Bag.CurrentCharacterItem;

        // Choosing a locked hero only shows him: CommandState turns to Buy while the bag keeps the
        // hero noted before. The level text gives the maximum twice, so a MaxLevel of 30 reads
        // "30/30".
        hero.SelectCommand!.Execute();
        game.Frames(10);
        Assert.Equal(RoleViewModel.SelectCommandState.Buy, menu.CommandState);
        Assert.Same(before, Bag.CurrentCharacterItem);
        Assert.Equal($"{hero.MaxLevel}/{hero.MaxLevel}", menu.LevelInfo);

        // What he can do in the end is called so, and no level is promised.
        Assert.StartsWith("满级冷却", game.See("CoolDown"));
        Assert.Equal("", game.See("Level"));
        Assert.False(game.IsVisible("Progress"));

        var money = Player.Diamond;
        // Bought twice, by command and by button, with no frames run in between. The exact drop in
        // diamonds below holds only if one of the two is charged.
        menu.BuyCommand.Execute();
        game.Click("Buy");
        game.Frames(10);
        Assert.Equal(money - hero.BuyCostPrice, Player.Diamond);
        Assert.Same(hero, Bag.CurrentCharacterItem);
        Assert.Equal(hero.ItemID, Player.SelectedCharacter);
        Assert.True(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.CollectionMessageBox));
        GeneralRewardPopViewModel.Instance!.ConfirmCommand.Execute();
        game.Frames(30);

        // The price is noted before the click, as the hero may ask another one at his new level.
        var (level, gold, price) = (hero.Level, Player.Gold, hero.UpgradeLevelCost);
        game.Click("Upgrade");
        game.Frames(5);
        Assert.Equal((level + 1, gold - price), (hero.Level, Player.Gold));
        Assert.Equal($"{level + 1}/{hero.MaxLevel}级", game.See("Level"));

        // Levels without a heart say which one brings it.
        var (hearts, hint) = (hero.HP, menu.HPCaption);
        // Upgrades until the next level would bring a heart. The hint was read before the loop and
        // has to name that level already: if the loop stops at level 4, it said 5.
        while (hero.NextHP == hearts)
        {
            game.Click("Upgrade");
            game.Frames(5);
        }

        Assert.Equal($"红心，{hero.Level + 1}级+1", hint);
        game.AssertClean();
    }

    [Fact]
    public void Who_cant_pay_is_told_so_and_keeps_his_hero()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        ScreenManagerEx.Instance!.PushState(ScreenStates.RolePanel);
        game.Seconds(1);
        var hero = Bag.CharacterItemList.First(static hero => hero is { IsLock: true, BuyCostPrice: > 0 });
        hero.SelectCommand!.Execute();
        game.Frames(5);
        game.Click("Buy");
        game.Frames(5);
        // The refusal is told in one place only: the currency box opens and the toast stays empty.
        Assert.True(hero.IsLock);
        Assert.True(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.CurrencyMessagebox));
        Assert.Empty(Scene.Find<ToastViewModel>()!.GeneralText);
        game.AssertClean();
    }

    [Fact]
    public void Who_isnt_hired_yet_shows_himself_how_he_will_fight_in_the_end()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        // Worn before the panel opens, so that the last check can tell the player's own weapon
        // from the WP_Page_3 of the preview.
        ClientService.Instance.ServerService!.SelectWeapon("WP_Spout");
        ScreenManagerEx.Instance!.PushState(ScreenStates.RolePanel);
        game.Seconds(1);
        var menu = Scene.Find<RoleViewModel>()!;
        // She has to be female because the figure examined below is the stage's femaleBuilder.
        var (before, hero) = (Bag.CurrentCharacterItem, Bag.CharacterItemList.First(static hero => hero is { IsLock: true, IsFemale: true }));
        hero.SelectCommand!.Execute();
        game.Frames(5);

        game.Click("PreviewAttack");
        game.Seconds(4.5f);
        var stage = SkillPreviewController.Instance!;
        var figure = stage.femaleBuilder;
        Assert.True(figure.Owner.ActiveInScene);
        Assert.Equal(
            [hero.AssetName, "WP_Page_3"],
            new[] { CharacterElementType.Body, CharacterElementType.WeaponDR }.Select(part => figure.GetInstance(part)!.loadedModelName));
        Assert.All(stage.enemyPoint, static extra => Assert.False(extra.Owner.Active));

        // Leaving the preview keeps the hero chosen in the menu, but neither the current hero nor
        // the weapon may have changed.
        game.Press(Key.Escape);
        game.Seconds(1);
        Assert.False(stage.previewCamera.Owner.Active);
        Assert.Equal((hero, before, "WP_Spout"), (menu.SelectedItem, Bag.CurrentCharacterItem, Bag.CurrentWeaponItem!.ItemID));
        game.AssertClean();
    }
}
