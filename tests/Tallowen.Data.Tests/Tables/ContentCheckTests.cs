/*
 * Breaks copies of the game's own tables in one small way each and checks what ContentCheck says
 * about them. The constructor copies the tables to a temporary folder, a test swaps a sound piece
 * of text for a faulty one there, and Problems then runs the check over the folder. The tests
 * depend on the exact text of the shipped tables, so an edit to those can call for new test data
 * here.
 */
using Tallowen.Core.Testing;
using Tallowen.Data.Tables;
using Tallowen.Data.Tables.Checks;

namespace Tallowen.Data.Tests.Tables;

public sealed class ContentCheckTests : IDisposable
{
    private static readonly string Own = Path.Combine(AppContext.BaseDirectory, "content");

    private readonly TemporaryFolder folder = new();

    public ContentCheckTests()
    {
        foreach (var file in Directory.GetFiles(Path.Combine(Own, "tables"), "*", SearchOption.AllDirectories))
        {
            // The path below the content folder is kept, "tables" included, so the copy has the
            // layout that ContentCheck gets to see.
            var copy = Path.Combine(folder.FullName, Path.GetRelativePath(Own, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(
        "Common/CharacterItemData", "\"DefaultFashionID\": \"FA_PAV\"", "\"DefaultFashionID\": \"FA_PAW\"",
        "Reference: CharacterItemData.DefaultFashionID names FA_PAW")]
    [InlineData("Common/CharacterItemData", "\"IconName\"", "\"IkonName\"", "Row: Could not find member 'IkonName'")]
    [InlineData("Common/KPIData", "\"Type\": \"Coin\",", "\"Type\": \"Coin\"", "Table: Common/KPIData, line")]
    [InlineData("Common/LevelData", "\"itemID\": \"FE_Metal\"", "\"itemID\": \"FE_Mettle\"", "Reference: ItemReferenceData.ItemID names FE_Mettle")]
    [InlineData("Common/LevelData", "\"TargetValueB\": ", "\"TargetValueB\": -", "LevelRules: Its targets")]
    [InlineData("Common/PetItemData", "\"MaxExp\": 7320", "\"MaxExp\": 7314", "UpgradeRules: MaxExp")]
    [InlineData("Common/AccessoryData", "\"ItemID\": \"HD_Brush\"", "\"ItemID\": \"FA_PAV\"", "Row: another AccessoryItemData has the key FA_PAV")]
    public void A_fault_is_told_with_its_file_and_line(string table, string sound, string faulty, string told)
    {
        var file = Path.Combine(folder.FullName, "tables", table + ".json");
        var text = File.ReadAllText(file);
        // The line breaks before the first match, plus one, give its line. If the table no longer
        // holds the sound text, IndexOf gives -1 and the slice throws, so the test can't go on
        // without a fault.
        var line = text[..text.IndexOf(sound, StringComparison.Ordinal)].Count(letter => letter == '\n') + 1;
        File.WriteAllText(file, text.Replace(sound, faulty));

        var problem = Problems().First(problem => problem.Contains(told));

        Assert.StartsWith(file + "(", problem);
        // The number between the brackets may differ from the changed line: a missing comma is
        // noticed at the next token, one line later, and other faults may be told up to 40 lines
        // earlier.
        Assert.InRange(int.Parse(problem[(file.Length + 1)..problem.IndexOf(')')]), line - 40, line + 1);
    }

    [Fact]
    public void Who_names_a_row_that_cant_be_read_isnt_blamed()
    {
        var file = Path.Combine(folder.FullName, "tables/Common/WeaponItemData.json");
        // The misspelt member makes the weapon rows unreadable. References to them from elsewhere
        // must not add problems of their own.
        File.WriteAllText(file, File.ReadAllText(file).Replace("\"BagDescription\"", "\"BagDescribtion\""));
        Assert.DoesNotContain(Problems(), static problem => problem.Contains("Reference:"));
    }

    [Theory]
    [InlineData("ShopItemData", "\"GeneralPrice\": 125,", "\"GeneralPrice\": 95,", "makes money")]
    [InlineData("FragmentItemData", "\"SellPrice\": 25", "\"SellPrice\": 250", "Its prizes sell for")]
    public void Trading_back_and_forth_makes_no_money(string table, string sound, string faulty, string told)
    {
        var file = Path.Combine(folder.FullName, "tables/Common", table + ".json");
        File.WriteAllText(file, File.ReadAllText(file).Replace(sound, faulty));
        // One change must bring no other kind of problem. Assert.All also passes on an empty list,
        // which is why the next line is needed.
        Assert.All(Problems(), problem => Assert.Contains(told, problem));
        Assert.NotEmpty(Problems());
    }

    /// <summary>
    /// Each call checks the folder anew, so call it after the fault has been written.
    /// </summary>
    private IReadOnlyList<string> Problems() => new ContentCheck(folder.FullName).Run([typeof(GameDataSet).Assembly]);
}
