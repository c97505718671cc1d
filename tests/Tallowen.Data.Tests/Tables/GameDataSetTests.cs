/*
 * Runs GameDataSet on the game's own tables and checks its start, its second start and its
 * look-ups. Each test starts a running game, takes the shared Instance and must call Init before
 * it reads a dictionary. The log catches warnings and errors, so an empty log is part of what is
 * tested.
 */
using Tallowen.Core.Testing;
using Tallowen.Data.Enumerations;
using Tallowen.Data.Tables;

namespace Tallowen.Data.Tests.Tables;

public sealed class GameDataSetTests : IDisposable
{
    private readonly LogLines log = new(LogLevel.Warn);

    public GameDataSetTests() => RunningGame.Start();

    public void Dispose() => log.Dispose();

    [Fact]
    public void The_games_own_tables_load_without_a_word()
    {
        var data = GameDataSet.Instance;
        data.Init();

        Assert.Empty(log.Lines);
        Assert.NotEmpty(data.kpiConfigDictionary);
        Assert.NotEmpty(data.ladderGroupDataDictionary);
        Assert.NotEmpty(data.levelDataDictionary);
    }

    [Fact]
    public void A_second_start_keeps_the_texts_and_the_rows()
    {
        var data = GameDataSet.Instance;
        data.Init();
        var (texts, levels, level) = (data.hintTextItemDataDictionary, data.levelDataDictionary, data.GetLevelData(1));
        data.Init();

        Assert.Same(texts, data.hintTextItemDataDictionary);
        // The level dictionary is built anew, but its rows are the same objects. A dictionary kept
        // from before Init is thus out of date, while a row is not.
        Assert.NotSame(levels, data.levelDataDictionary);
        Assert.Same(level, data.GetLevelData(1));
    }

    [Fact]
    public void What_a_look_up_misses_is_nothing_and_never_an_exception()
    {
        var data = GameDataSet.Instance;
        data.Init();
        // Without its entry the hint text falls back to the name of the enum value.
        data.inventoryResultHintItemDictionary.Remove(InventoryResult.NeedOnline);

        Assert.Null(data.GetWeaponItemData("WP_None"));
        Assert.Null(data.GetWeaponItemData(null));
        Assert.Null(data.GetPhraseItemData(CharacterEnum.None, "any"));
        Assert.Equal("", GameDataSet.GetHintText("No such text"));
        Assert.Equal("NeedOnline", data.GetInventoryResultHintText(InventoryResult.NeedOnline));
        // Must stand before the next look-up, which does log an error. The misses above stay
        // silent.
        Assert.Empty(log.Lines);

        Assert.Null(data.GetCollectWayItemData("WAY_None"));
        Assert.Equal("Error|GameDataSet|Invalid itemID WAY_None", Assert.Single(log.Lines));
    }

    [Fact]
    public void Each_accessory_knows_its_slot()
    {
        var data = GameDataSet.Instance;
        data.Init();
        Assert.All(data.headAccessoryDictionary.Values, hat => Assert.Equal(AccessoryType.Head, hat.Type));
        // A missing row would give null here and fail the comparison.
        Assert.Equal(AccessoryType.Shoes, data.GetAccessoryData("SH_Straw")?.Type);
    }
}
