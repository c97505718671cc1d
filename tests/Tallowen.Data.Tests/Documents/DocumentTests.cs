/*
 * Checks the documents that hold a player's progress: Player, Inventory and State.
 * GetMessageBuffer packs what has changed since the last push, and a message object stands in for
 * the screen that reads it, so the tests compare what arrives and not just what is stored. The
 * inventory test goes by the stored entries and by the lines written to the log.
 */
using Tallowen.Core.Json;
using Tallowen.Data.Documents;
using Tallowen.Data.Enumerations;
using Tallowen.Data.Messages;
using Tallowen.Data.Tables;

namespace Tallowen.Data.Tests.Documents;

public class DocumentTests
{
    [Fact]
    public void The_first_push_carries_the_hearts_that_the_rules_change()
    {
        // The saved text holds two differing amounts. What the screen gets must come from Heart, 4
        // - 1 = 3, and not from the stored PlayerHeart of 1.
        var player = JsonExtension.FromJson<Player>("""{"Heart": {"Amount": 4, "Capacity": 6}, "PlayerHeart": {"Amount": 1}}""")!;
        player.Heart.Amount--;
        var screen = new PlayerMessage();
        screen.Deserialize(player.GetMessageBuffer());
        Assert.Equal((3, 6), (screen.PlayerHeart.Amount, screen.PlayerHeart.Capacity));

        player.Heart.Amount--;
        // Reads into the same message as before, since a later push carries changes and builds on
        // what has already arrived.
        screen.Deserialize(player.GetMessageBuffer());
        Assert.Equal(2, screen.PlayerHeart.Amount);
    }

    [Fact]
    public void A_value_that_stays_the_same_is_not_sent_again()
    {
        var player = new Player { Gold = 5 };
        // The first push is sent whole; taking it here leaves nothing marked for the measurements
        // below.
        player.GetMessageBuffer();
        player.Gold = 5;
        // Setting the same number marks nothing, so the push keeps its smallest size of 48 bits. A
        // real change adds the 64 bits of the gold.
        Assert.Equal(48, player.GetMessageBuffer().BitLength);
        player.Gold = 6;
        Assert.Equal(48 + 64, player.GetMessageBuffer().BitLength);
    }

    [Fact]
    public void Items_are_added_once_and_counted()
    {
        var errors = new List<string>();
        void Hear(LogLevel level, string source, string text) => errors.Add(text);
        // The event is static and outlives the test, so the handler is removed again before the
        // results are compared.
        Log.Written += Hear;

        var inventory = new Inventory();
        var hero = new CharacterItemData { ItemID = "MC_PAV", InitLevel = 2, DefaultWeaponID = "W", DefaultFashionID = "F" };
        inventory.AddCharacter(hero);
        inventory.GetCharacterItem("MC_PAV")!.Level = 9;
        // The second hero is refused with an error, and the level of 9 shows that the first entry
        // wasn't overwritten.
        inventory.AddCharacter(hero);
        inventory.AddPet(new PetItemData { ItemID = "Pet" });
        var cap = new AccessoryItemData { ItemID = "Cap" };
        // Raising the count of an item not yet owned adds nothing and logs an error. After the
        // item is added, the same call brings the count from 1 to 2.
        inventory.AddAccessoryItemCount(cap, 1);
        inventory.AddAccesoryItem(cap);
        inventory.AddAccessoryItemCount(cap, 1);
        // A negative amount still creates the entry, but its count stops at 0.
        inventory.AddFragment(new FragmentItemData { ItemID = "Shard" }, -5);
        var boost = new PowerUpItemData { ItemID = "Boost" };
        // Two more than the limit: the count stops at 9999.
        for (var i = 0; i < 10001; i++) inventory.AddPowerUpItem(boost);
        Log.Written -= Hear;

        Assert.Equal(["Add duplicated character MC_PAV", "No accessory Cap to add to"], errors);
        Assert.Equal(
            (9, "W", "F"),
            (inventory.CharacterItems["MC_PAV"].Level, inventory.CharacterItems["MC_PAV"].SelectedWeapon, inventory.CharacterItems["MC_PAV"].SelectedFashion));
        Assert.Equal((1, 1, true), (inventory.PetItems["Pet"].Level, inventory.PetItems["Pet"].StarLevel, inventory.PetItems["Pet"].IsNew));
        Assert.Equal((2, 0), (inventory.AccessoryItems["Cap"].OwnCount, inventory.AccessoryItems["Cap"].UseCount));
        Assert.Equal(0, inventory.FragmentItems["Shard"].Count);
        Assert.Equal(9999, inventory.PowerUpItems["Boost"].Count);
        // GetItem finds the pet but returns null for the accessory, even though it is owned.
        Assert.Null(inventory.GetItem("Cap"));
        Assert.Same(inventory.PetItems["Pet"], inventory.GetItem("Pet"));
    }

    [Fact]
    public void A_reset_takes_the_player_back_to_the_first_level()
    {
        var state = new State
        {
            UnlockedLevels = 8,
            LevelStates = { [8] = new LevelState { LevelID = 8 } },
            TutorialMissions = { [1] = new MissionMessage() },
            PopupStates = { [PopupCondition.Other] = new PopupConditionState() },
        };
        // The screen first takes in the state with eight levels, so the second push has to carry
        // the removals too.
        var screen = new StateMessage();
        screen.Deserialize(state.GetMessageBuffer());
        state.Reset();
        screen.Deserialize(state.GetMessageBuffer());

        Assert.Equal(1, screen.UnlockedLevels);
        Assert.Empty(screen.LevelStates);
        // The missions of the tutorial outlast a reset; levels and popups don't.
        Assert.Single(screen.TutorialMissions);
        Assert.Empty(state.PopupStates);
    }
}
