using Tallowen.Core.Json;
using Tallowen.Data.Documents;
using Tallowen.Data.Saves;

namespace Tallowen.Client.Testing;

/// <summary>Players to try the game with.</summary>
public static class Saves
{
    /// <summary>Somebody who starts the game for the first time has no file yet.</summary>
    public static void NewPlayer(string folder) => Directory.CreateDirectory(folder);

    /// <summary>Somebody who has played for weeks: he owns some of everything, and some of everything is still missing.</summary>
    public static void Rich(string folder)
    {
        var data = new GameDataSet();
        data.Init();
        var template = DataManager.Instance.Load<NewUserData>("Local/NewUserData") ?? throw new InvalidDataException("There is no template for a new player");
        var save = JsonExtension.Clone(template)!;
        var (player, owned, state) = (save.player, save.inventory, save.state);
        player.Username = "灯花";
        (player.Gold, player.Diamond, player.LevelTicketCount) = (1_234_567, 8_888, 30);
        (player.Level, player.VipLevel, player.CurrentLadderGroup, player.EndlessScore) = (12, 2, LadderTournamentGroup.Silver3, 45_678);
        foreach (var level in state.VipMissions.Values.Where(row => row.MissionID <= player.VipLevel)) level.State = MissionState.Completed;
        player.FeatureUnlock = FeatureUnlockFlag.UnlockEndlessMode;
        (player.TutorialState, player.TriggerTutorialState, player.LevelTutorialState) = (int.MaxValue, uint.MaxValue, int.MaxValue);

        foreach (var row in Most(data.characterItemDataDictionary.Values).Where(row => owned.GetCharacterItem(row.ItemID) is null)) owned.AddCharacter(row);
        foreach (var row in Most(data.WeaponItemDataDictionary.Values).Where(row => owned.GetWeaponItem(row.ItemID) is null)) owned.AddWeapon(row);
        foreach (var row in Most(data.petItemDataDictionary.Values)) owned.AddPet(row);
        foreach (var row in Most(data.accessoryDictionary.Values).Where(row => owned.GetAccessoryItem(row.ItemID) is null)) owned.AddAccesoryItem(row);
        foreach (var row in Most(data.fragmentItemDataDictionary.Values)) owned.AddFragment(row, 25);
        foreach (var row in Most(data.powerUpItemDataDictionary.Values)) owned.AddPowerUpItem(row);
        foreach (var hero in owned.CharacterItems.Values)
        {
            if (owned.GetWeaponItem(hero.SelectedWeapon) is null && data.GetWeaponItemData(hero.SelectedWeapon) is { } weapon) owned.AddWeapon(weapon);
            if (owned.GetAccessoryItem(hero.SelectedFashion) is { } outfit) outfit.UseCount = 1;
        }

        (player.SelectedPet, player.SecondSelectedPet) = (owned.PetItems.Keys.ElementAtOrDefault(0), owned.PetItems.Keys.ElementAtOrDefault(1));

        PlayChapters(data, state, count: 2);
        Write(folder, save);
    }

    /// <summary>Somebody who was led by the hand, has won so many episodes with two stars each, and now comes back to the menu.</summary>
    public static Action<string> AfterEpisode(int last) => folder =>
    {
        var data = new GameDataSet();
        data.Init();
        var save = JsonExtension.Clone(DataManager.Instance.Load<NewUserData>("Local/NewUserData")
            ?? throw new InvalidDataException("There is no template for a new player"))!;
        var (player, state) = (save.player, save.state);
        (player.Gold, player.TutorialState, player.TriggerTutorialState) = (player.Gold + (last * 80), 5, (uint)ConditionTutorialStage.OpenFreeTimeBox);
        for (var id = 1; id <= last; id++)
            state.LevelStates[id] = new()
            {
                LevelID = id, BestStarLevel = LevelStarNumber.Two, LastStarLevel = LevelStarNumber.Two,
                ChallengeCount = data.GetLevelData(id)!.ChallengeCount,
            };
        (state.LevelStarAmount, state.UnlockedLevels) = (last * 2, last + 1);
        state.UnlockedLevelChapters = data.levelChapterDataDictionary.Values.Count(row => row.levelIDs.Min() <= state.UnlockedLevels);
        foreach (var row in data.levelChapterDataDictionary.Values)
            state.LevelChapterStates[row.ChapterID] = new()
            {
                LevelChapterID = row.ChapterID, LevelChapterStarNumber = row.levelIDs.Count(id => id <= last) * 2,
            };
        Write(folder, save);
    };

    /// <summary>Three of four.</summary>
    private static IEnumerable<T> Most<T>(IEnumerable<T> rows) => rows.Where(static (_, index) => index % 4 != 3);

    private static void PlayChapters(GameDataSet data, State state, int count)
    {
        foreach (var chapter in data.levelChapterDataDictionary.Values.OrderBy(static row => row.ChapterID).Take(count))
        {
            var stars = 0;
            foreach (var levelID in chapter.levelIDs)
            {
                var won = levelID % 3 == 0 ? LevelStarNumber.Two : LevelStarNumber.Three;
                state.LevelStates[levelID] = new()
                {
                    LevelID = levelID, BestStarLevel = won, LastStarLevel = won, ChallengeCount = data.GetLevelData(levelID)!.ChallengeCount,
                };
                stars += (int)won;
            }

            state.LevelChapterStates[chapter.ChapterID] = new() { LevelChapterID = chapter.ChapterID, LevelChapterStarNumber = stars };
            state.LevelStarAmount += stars;
        }

        (state.UnlockedLevelChapters, state.UnlockedLevels) = (count, state.LevelStates.Keys.Max());
    }

    private static void Write(string folder, NewUserData save)
    {
        var files = new SaveFolder(folder);
        files.Player.Put(save.player);
        files.Inventory.Put(save.inventory);
        files.State.Put(save.state);
        files.Version.Put(save.version);
        files.Write();
    }
}
