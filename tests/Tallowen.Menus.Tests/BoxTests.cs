namespace Tallowen.Menus.Tests;

public sealed class BoxTests
{
    [Fact]
    public void A_free_box_gives_its_things_one_by_one_and_counts_anew()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        game.Click("BoxButton");
        game.Seconds(0.5f);
        var boxes = Scene.Find<TimeGachaboxViewModel>()!;
        game.Click("FreeClaim");
        game.Seconds(0.5f);
        var things = 0;
        for (; ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.TimeGachaboxMessageBox) && things < 20; things++)
        {
            boxes.ClickOpenCommand.Execute();
            boxes.ClickOpenCommand.Execute();
            game.Seconds(1.3f);
        }

        Assert.InRange(things, 2, 10);
        Assert.True(boxes.FreeBox!.IsCountdown);
        game.AssertClean();
    }

    [Fact]
    public void Ten_looks_cost_their_price_once_and_all_come_home()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        ScreenManagerEx.Instance!.PushState(ScreenStates.LuckDrawPanel);
        game.Seconds(0.5f);
        var draw = Scene.Find<LuckDrawViewModel>()!;
        var before = (PlayerCharacter.Instance.Gold, PlayerCharacter.Instance.Diamond);
        game.Click("AdvanceTen");
        game.Seconds(0.3f);
        var box = draw.AdvanceBox;
        Assert.Equal(before, (PlayerCharacter.Instance.Gold, PlayerCharacter.Instance.Diamond + box.MultiplePrice));
        Assert.Equal(box.NestConfig.MultipleCount, draw.MultipleItemList.Count);

        game.Click("OpenPetBox");
        draw.ConfirmCommand.Execute();
        Assert.True(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.PetGachaboxMessageBox));
        game.Seconds(2);
        game.Click("TakeHome");
        game.Seconds(0.5f);
        Assert.False(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.PetGachaboxMessageBox));
        game.AssertClean();
    }

    [Fact]
    public void The_kennel_has_a_dot_until_the_free_looks_are_taken()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var dots = Scene.Find<RedPointManager>()!;
        foreach (var box in (GachaboxType[])[GachaboxType.NormalPet, GachaboxType.AdvancePet])
        {
            Assert.True(dots.PetIcon);
            ClientService.Instance.ServerService.OpenGachabox(box);
            ClientService.Instance.ServerService.GetFreeGachaboxCountdown(box);
            game.Seconds(0.3f);
        }

        Assert.False(dots.PetIcon);
    }
}
