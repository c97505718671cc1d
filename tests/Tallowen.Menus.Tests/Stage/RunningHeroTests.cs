namespace Tallowen.Menus.Tests.Stage;

public sealed class RunningHeroTests
{
    [Fact]
    public void The_hero_of_the_menu_runs_and_a_second_one_takes_over_when_he_falls()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var bag = BagManager.Instance;
        var first = bag.CurrentCharacterItem!;
        var second = bag.CharacterItemList.First(hero => hero.IsFemale != first.IsFemale);
        ClientService.Instance.ServerService.BuyItem(ItemType.Character, second.ItemID, 0);
        game.Frames(3);
        bag.SecondaryCharacterItem = second;
        var looks = Run(game);
        var body = looks.Body;
        Assert.Equal(bag.CurrentPetItem!.AssetName, looks.GetModel(CustomizationPosition.PetLeft)!.Name);
        Assert.Equal(bag.CurrentWeaponItem!.AssetName, looks.characterBuilder.GetInstance(CharacterElementType.WeaponDR)!.loadedModelName);

        var runner = PlayerController.Instance!;
        Fall(game, runner);
        game.Seconds(4);

        Assert.False(runner.IsDead);
        Assert.NotSame(body, looks.Body);
        Assert.False(body.ActiveInScene);
        Assert.Equal(second.HP, runner.attributeConfig.HPConfig);

        looks.ChangeBack();
        Assert.Same(body, looks.Body);
        Assert.Equal(first.HP, runner.attributeConfig.HPConfig);
    }

    /// <summary>In the second one, where perfect hits count, nobody is too strong.</summary>
    [Theory]
    [InlineData("Story01", false)]
    [InlineData("Story08", true)]
    public void A_relay_hero_keeps_his_own_figures_when_a_power_ends(string scene, bool isLimited)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var bag = BagManager.Instance;
        var hero = bag.SecondaryCharacterItem = bag.CharacterItemDic.Values.Last(hero => hero.IsOwnItem && hero != bag.CurrentCharacterItem);
        var weapon = bag.WeaponItemDic.Values.MaxBy(static weapon => weapon.Attack)!;
        hero.NestCharacterItemMsg.SelectedWeapon = weapon.ItemID;
        GameStateManager.Instance.SelectedLevelNode = null;
        game.LoadScene(scene);
        while (PlayerController.Instance!.Distance < 1) game.Frames(1);
        var (runner, first) = (PlayerController.Instance, PlayerController.Instance.attributeConfig.AttackPoint);
        runner.ForceChangeState(PlayerControllerStateName.CrashState);
        game.Seconds(6);
        var (own, all) = (runner.attributeConfig.AttackPoint, weapon.Attack + weapon.EvolveAttack);
        Assert.Equal((isLimited, true), (own < all, own <= all));
        Try(nameof(EffectType.AttackPointModifyEffect), own * 1.5f, hero.HP);
        Try(nameof(EffectType.HPModifyEffect), own, hero.HP + 1);
        runner.customization.ChangeBack();
        Assert.Equal(first, runner.attributeConfig.AttackPoint);

        void Try(string power, float attack, int hearts)
        {
            var effect = ItemEffectManager.Instance!.AddEffect(power, EffectDisplayType.Collected, force: false)!;
            Assert.Equal((attack, hearts), (runner.attributeConfig.AttackPoint, runner.attributeConfig.HPConfig));
            ItemEffectManager.Instance.RemoveEffect(effect);
            Assert.Equal((own, hero.HP), (runner.attributeConfig.AttackPoint, runner.attributeConfig.HPConfig));
        }
    }

    [Fact]
    public void A_reviving_pet_brings_him_back_with_the_hearts_it_has()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var helper = BagManager.Instance.PetItemList.First(static pet => pet.PetSkillModel.IsReviveSkill);
        PlayerCharacter.Instance.PlayerMsg!.SelectedPet = helper.ItemID;
        BagManager.Instance.UpdateEquipedPetItem();
        var looks = Run(game);
        var runner = PlayerController.Instance!;

        Fall(game, runner);
        game.Seconds(3);

        Assert.False(runner.IsDead);
        Assert.Equal(helper.PetSkillModel.CoolDownTime, looks.ReviveHearts);
        Assert.InRange(runner.attributeConfig.HP, 1, looks.ReviveHearts);
    }

    private static CustomizationController Run(HeadlessGame game)
    {
        game.LoadScene(nameof(ForestScene));
        for (var i = 0; i < 20 && PlayerController.Instance!.Hsm.CurrentStateName != PlayerControllerStateName.IdleState; i++) game.Seconds(0.5f);
        return PlayerController.Instance!.customization;
    }

    private static void Fall(HeadlessGame game, PlayerController runner)
    {
        for (var i = 0; i < 20 && !runner.IsDead; i++)
        {
            runner.Damage(new DamageArgs { damagePoint = 99 });
            game.Seconds(0.5f);
        }

        Assert.True(runner.IsDead);
    }
}
