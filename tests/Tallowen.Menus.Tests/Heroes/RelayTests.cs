/*
 * Takes an owned hero through the relay box: chosen as second runner, found again when the box is
 * reopened, sent home, and dropped once he is made the first runner. The box's view model, the bag
 * and the player's message have to agree along the way.
 */
namespace Tallowen.Menus.Tests.Heroes;

public sealed class RelayTests
{
    [Fact]
    public void Another_hero_is_asked_to_run_on_and_sent_home_again()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var bag = BagManager.Instance;
        IRelayBox.Instance!.OpenCharacterRelay();
        game.Frames(30);
        var box = Scene.Find<CharacterRelayViewModel>()!;
        Assert.DoesNotContain(bag.CurrentCharacterItem, box.PendingItemList);

        var owned = box.PendingItemList.Last(static hero => hero.IsOwnItem);
        owned.RelayCommand!.Execute();
        game.Click("Choose");
        game.Frames(5);
        Assert.Same(owned, bag.SecondaryCharacterItem);
        Assert.Equal(owned.ItemID, PlayerCharacter.Instance.PlayerMsg!.SecondSelectedCharacter);

        box.ExitCommand.Execute();
        game.Frames(30);
        box.OpenCharacterRelay();
        game.Frames(30);
        Assert.Equal((CharacterRelayViewModel.CommandState.Equiped, true), (box.CurrentCommandState, owned.IsSelect));
        game.Click("Nobody");
        game.Frames(5);
        Assert.Null(bag.SecondaryCharacterItem);
        Assert.Equal(CharacterRelayViewModel.CommandState.Equip, box.CurrentCommandState);

        // Who runs first can't stand ready, and isn't shown as if he did.
        game.Click("Choose");
        game.Frames(5);
        box.ExitCommand.Execute();
        game.Frames(30);
        // Starts with his icon rather than an empty text. The check below therefore passes only if
        // StandbyIconName is announced as changed and is empty by then; silence would leave the
        // icon in place.
        var shown = owned.IconName;
        box.PropertyChanged += (_, property) => shown = property == nameof(box.StandbyIconName) ? box.StandbyIconName : shown;
        ClientService.Instance.ServerService.SelectCharacter(owned.ItemID, isSecondCharacter: false);
        game.Frames(5);
        Assert.Equal("", shown);
        game.AssertClean();
    }
}
