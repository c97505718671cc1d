/*
 * Covers feeding, buying and equipping pets, through the pet screen and the boxes it opens. A test
 * starts a headless game, changes the stored inventory first if it needs to, and then opens the
 * panel. It acts by commands or by button clicks and runs some frames before it reads the result.
 * Commands that cost something are executed twice in places, to show that the second one does
 * nothing.
 */
namespace Tallowen.Menus.Tests.Heroes;

public sealed class PetMenuTests
{
    private static BagManager Bag => BagManager.Instance;

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg!;

    [Fact]
    public void The_menu_promises_what_a_meal_then_does()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var menu = Open(game);
        var pet = menu.CurrentSelectPet!;
        Assert.Same(Bag.CurrentPetItem, pet);
        Assert.Equal("选择材料", menu.UpgradeCostDesc);

        // Without food the button chooses it.
        game.Click("Feed");
        game.Frames(2);
        Assert.True(menu.IsPreviewState);
        // The food chosen may fill what is missing but not go beyond it: with a MaxExp of 7500 and
        // a TotalExp of 7310, it gives 190 at the most.
        Assert.True(menu.ExpProvided <= pet.NestPetItemUpgradeData.MaxExp - pet.NestPetItemMsg.TotalExp);
        // The promise is noted before the meal, with the gold already lowered by the cost, so that
        // it can be compared directly with the pet and the purse afterwards.
        var (level, exp, gold, score) = (menu.TargetLevel, menu.PreviewExp, Player.Gold - menu.GoldCost, menu.TargetScoreScale);
        // The second call comes before any frame has run. If it fed the pet again, gold or level
        // would miss the promise.
        menu.UpgradeCommond.Execute();
        menu.UpgradeCommond.Execute();
        game.Frames(5);
        Assert.Equal((level, gold, score), (pet.Level, Player.Gold, pet.ScoreScale));
        // Exp is compared only below the last level; at the last level the preview and the pet may
        // differ.
        if (!pet.IsMaxLevel) Assert.Equal(exp, pet.Exp);
        Assert.False(menu.IsPreviewState);

        // The food is on its way into its mouth.
        Assert.NotNull(Scene.Find<ViewFlyItem>());
        game.Seconds(2);
        Assert.Null(Scene.Find<ViewFlyItem>());
        game.AssertClean();
    }

    [Fact]
    public void The_players_card_knows_how_far_a_pet_was_fed()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        // The card is visited before the feeding as well, so that a level kept from the first
        // visit would show up as a wrong text on the second.
        Visit(ScreenStates.PlayerDetailPanel, "PetTab");
        // The first click on Feed chooses the food, the second one feeds it.
        Visit(ScreenStates.PetPanel, "Feed", "Feed");
        Visit(ScreenStates.PlayerDetailPanel, "PetTab");
        var texts = new List<TextGraphic>();
        // Hidden texts are left out, so the level must really be on show.
        Scene.Named("Pets")!.GetAllBelow(texts, activeOnly: true);
        Assert.Contains($"{Bag.CurrentPetItem!.Level}级", texts.Select(static text => text.Text));

        void Visit(string screen, params ReadOnlySpan<string> buttons)
        {
            ScreenManagerEx.Instance!.ChangeState(screen);
            game.Seconds(1);
            foreach (var button in buttons)
            {
                game.Click(button);
                game.Seconds(0.5f);
            }
        }
    }

    /// <summary>
    /// One row starts from nothing, the other partway, at level 14 with 1095 towards the next and
    /// 7310 in all. Both have to end at the last level after the same two clicks.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(14, 1095, 7310)]
    public void The_buttons_alone_feed_a_pet_to_its_last_level(int level, int exp, int total)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        // The pet and the food are written to the stored inventory, not to the models.
        // GetInventoryData and a few frames then carry them over, which has to happen before the
        // panel opens.
        var bag = Data.Saves.DatabaseService.Instance.FindInventory();
        var roll = bag.GetPetItem("PET_Roll")!;
        (roll.Level, roll.Exp, roll.TotalExp) = (level, exp, total);
        foreach (var food in GameDataSet.Instance.fragmentItemDataDictionary.Values.Where(static row => row.ExpProvideData is not null))
            bag.AddFragment(food, 90);
        ClientService.Instance.ServerService.GetInventoryData();
        game.Frames(3);
        var menu = Open(game);
        Bag.PetItemList.First(static pet => pet.ItemID == "PET_Roll").SelectCommand!.Execute();
        game.Frames(2);
        game.Click("Feed");
        game.Seconds(0.3f);
        game.Click("Feed");
        game.Frames(3);
        Assert.True(menu.IsMaxLevel);
    }

    [Fact]
    public void Food_that_was_sold_lies_on_no_plate()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        // Walks a copy, since each sale takes away a whole stack and may change the list.
        foreach (var food in Bag.FragmentItemList.Where(static item => item.NestFragmentItemData.ExpProvideData is not null).ToArray())
            ClientService.Instance.ServerService.SellItem(ItemType.Fragment, food.ItemID, food.Count);
        game.Frames(5);
        var menu = Open(game);
        game.Click("Feed");
        game.Frames(3);
        Assert.False(menu.IsPreviewState);
        Assert.True(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.CollectFragmentMessageBox));
    }

    [Fact]
    public void Footprints_or_money_bring_a_pet_home()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var menu = Open(game);
        var pet = Bag.PetItemList.First(static pet => pet.IsLock);
        pet.SelectCommand!.Execute();
        game.Frames(2);
        // A pet not owned yet is shown at its last level, not at its first.
        Assert.Equal((RoleViewModel.SelectCommandState.Buy, pet.MaxLevel), (menu.SelectCommandState, menu.Level));
        // Without enough footprints the pet can only be had for money, which is the way tested
        // here.
        Assert.False(menu.HasFootprints);

        var (gold, diamond) = (Player.Gold, Player.Diamond);
        menu.DirectBuyCommand.Execute();
        menu.DirectBuyCommand.Execute();
        game.Frames(5);
        Assert.True(pet.IsOwnItem);
        // The price may be in either currency, so both drops are added: 500 gold and 0 diamonds
        // make 500. Paying twice would make 1000.
        Assert.Equal(pet.BuyCostPrice, gold - Player.Gold + diamond - Player.Diamond);
        Assert.True(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.CollectionMessageBox));
        game.AssertClean();
    }

    [Fact]
    public void Who_has_won_a_pet_elsewhere_still_finds_the_one_at_the_door()
    {
        using var game = HeadlessGame.AtMenu(Saves.AfterEpisode(3));
        // The pet goes straight into the store, past the menus. Owning it must not hide the Adopt
        // button for the one at the door.
        var won = GameDataSet.Instance.petItemDataDictionary.Values.Last();
        Data.Saves.DatabaseService.Instance.FindInventory().AddPet(won);
        ClientService.Instance.ServerService.GetInventoryData();
        game.Frames(2);
        Assert.True(Bag.PetItemDic[won.ItemID].IsOwnItem);
        Open(game);
        Assert.True(game.IsVisible("Adopt"));
    }

    [Fact]
    public void Two_pets_run_along_as_chosen()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        Open(game);
        game.Click("SortPets");
        game.Frames(30);
        var box = Scene.Find<SortPetViewModel>()!;
        game.Click("AllRest");
        game.Frames(5);
        // With both places empty the main one is marked, so the next pet equipped goes there.
        Assert.Equal((false, false, SelectPetPosition.MainPosition), (box.IsLeftPosEquiped, box.IsRightPosEquiped, box.SelectedPetPosition));

        // Needs a save with at least three owned pets, as the first is skipped.
        var pets = Bag.OwnedPetItemList.Skip(1).Take(2).ToArray();
        // Equipping fills the marked place and moves the mark to the second one, so the other pet
        // follows without a place being chosen.
        pets[0].EquipCommand!.Execute();
        game.Frames(5);
        Assert.Equal(SelectPetPosition.SecondPosition, box.SelectedPetPosition);
        pets[1].EquipCommand!.Execute();
        game.Frames(5);
        Assert.Equal((pets[0].ItemID, pets[1].ItemID), (Player.SelectedPet, Player.SecondSelectedPet));
        Assert.Equal((pets[0].IconName, pets[1].IconName), (box.LeftPosIconName, box.RightPosIconName));
        game.Click("Done");
        game.Frames(30);
        Assert.False(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.SortPetMessageBox));
        game.AssertClean();
    }

    /// <summary>
    /// Pushes the pet panel and lets a second pass before looking for its view model. Changes to
    /// the store are made before this call.
    /// </summary>
    private static ChoosePetViewModel Open(HeadlessGame game)
    {
        ScreenManagerEx.Instance!.PushState(ScreenStates.PetPanel);
        game.Seconds(1);
        return Scene.Find<ChoosePetViewModel>()!;
    }
}
