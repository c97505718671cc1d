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
