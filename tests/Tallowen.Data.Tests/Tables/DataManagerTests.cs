/*
 * Checks how DataManager finds, reads, remembers and replaces tables. The constructor starts a
 * running game and points its shared manager at an empty temporary folder. Put then writes the one
 * table that most tests load, and the captured log shows what was reported. All of them use the
 * same path, so they rely on a manager that has nothing loaded for it when a test begins.
 */
using System.Text;
using Newtonsoft.Json.Linq;
using Tallowen.Core.Testing;
using Tallowen.Core.Json;
using Tallowen.Data.Tables;

namespace Tallowen.Data.Tests.Tables;

public sealed class DataManagerTests : IDisposable
{
    /// <summary>
    /// Inside this class the name hides System.IO.Path, which is therefore written out in full
    /// below.
    /// </summary>
    private const string Path = "Common/CurrencyItemData";

    private readonly TemporaryFolder folder = new();
    private readonly LogLines log = new(LogLevel.Warn);
    private readonly DataManager manager;

    public DataManagerTests()
    {
        RunningGame.Start();
        manager = DataManager.Instance;
        manager.ContentFolder = folder.FullName;
    }

    public void Dispose()
    {
        log.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void A_table_is_read_once_and_for_one_type()
    {
        Put("""{ "CurrencyItems": [{ "ItemID": "A", "CurrencyType": "Diamond", "Amount": 5, "en": "gloss" }] }""");

        var table = manager.Load<CurrencyItemContainer>(Path)!;
        // With the file gone, the second Load can answer from memory alone.
        File.Delete(manager.FileOf(Path));

        Assert.Equal(5, Assert.Single(table.CurrencyItems).Amount);
        Assert.Same(table, manager.Load<CurrencyItemContainer>(Path));
        Assert.Null(manager.Load<HeartItemContainer>(Path));
        // A single line also proves that the two loads with the right type reported nothing.
        Assert.StartsWith("Error|DataManager|Type not match, loaded=", Assert.Single(log.Lines));
    }

    [Fact]
    public void A_missing_table_is_told_once()
    {
        Assert.Null(manager.Load<CurrencyItemContainer>(Path));
        Assert.Null(manager.Load<CurrencyItemContainer>(Path));
        // Two failed loads leave one line, so the manager must remember that the table is missing.
        Assert.Equal("Error|DataManager|File Data/Common/CurrencyItemData is not found.", Assert.Single(log.Lines));
    }

    [Theory]
    [InlineData("""{ "ItemID": "B", "Amount": "many" }""")]
    [InlineData("""{ "ItemID": "B", "CurrencyType": "Shells" }""")]
    [InlineData("""{ "Amount": 3 }""")]
    public void A_bad_row_is_left_out_with_one_error(string row)
    {
        Put($$"""{ "CurrencyItems": [{ "ItemID": "A" }, {{row}}, { "ItemID": "C" }] }""");

        Assert.Equal(["A", "C"], manager.Load<CurrencyItemContainer>(Path)!.CurrencyItems.Select(item => item.ItemID));
        Assert.Contains("Common/CurrencyItemData, line 1", Assert.Single(log.Lines));
    }

    /// <summary>
    /// The first text stops inside its row, the second lacks a comma between two rows. Both begin
    /// with a readable row A, which must not be returned as if it were the whole table.
    /// </summary>
    [Theory]
    [InlineData("""{ "CurrencyItems": [{ "ItemID": "A" """)]
    [InlineData("""{ "CurrencyItems": [{ "ItemID": "A" } { "ItemID": "B" }] }""")]
    public void A_broken_file_is_not_taken_for_a_short_one(string text)
    {
        Put(text);
        Assert.Throws<BrokenTableException>(() => manager.Load<CurrencyItemContainer>(Path));
    }

    [Fact]
    public void A_table_in_BSON_equals_the_one_in_JSON()
    {
        // This manager keeps its default folder and reads the packaged JSON, while the other reads
        // the converted copy from the temporary folder.
        var own = new DataManager();
        var bson = new DataManager { ContentFolder = folder.FullName, FileFormat = FileFormat.Bson };
        foreach (var (path, type) in new[] { ("Common/ShopItemData", typeof(ShopItemContainer)), ("Common/TimeGachaboxData", typeof(TimeGachaboxContainer)) })
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(bson.FileOf(path))!);
            File.WriteAllBytes(bson.FileOf(path), JsonExtension.ToBson(JObject.Parse(File.ReadAllText(own.FileOf(path)))));
            // The two managers build separate objects, so their contents are compared as JSON
            // text.
            Assert.Equal(JsonExtension.ToJson(own.Load(path, type)), JsonExtension.ToJson(bson.Load(path, type)));
        }
    }

    [Fact]
    public void A_preloaded_table_wins_over_the_packaged_one()
    {
        Put("""{ "CurrencyItems": [] }""");
        // Loads the empty table first, so that PreLoad has something to replace and gives its
        // warning.
        manager.Load<CurrencyItemContainer>(Path);
        manager.PreLoad(Path, typeof(CurrencyItemContainer), Encoding.UTF8.GetBytes("""{ "CurrencyItems": [{ "ItemID": "New" }] }"""));

        Assert.Equal("New", Assert.Single(manager.Load<CurrencyItemContainer>(Path)!.CurrencyItems).ItemID);
        Assert.Equal("Warn|DataManager|Replace data Common/CurrencyItemData", Assert.Single(log.Lines));
    }

    private void Put(string text)
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(manager.FileOf(Path))!);
        File.WriteAllText(manager.FileOf(Path), text);
    }
}
