/*
 * Checks data records without a game: key generation, values between table rows, and messages that
 * are written to a buffer and read back from it.
 */
namespace Tallowen.Shelf.Tests.Data;

public sealed class RecordTests
{
    [Fact]
    public void New_keys_are_positive_and_never_taken()
    {
        Assert.All(Enumerable.Range(0, 100), _ => Assert.True(NetworkObjectUtility.GenerateKey() > 0));
        // This comparer calls all numbers equal, so a set holding just 1 claims to contain every
        // key. The generator must then give up with an exception instead of searching for ever.
        var all = new HashSet<int>(EqualityComparer<int>.Create((_, _) => true, _ => 0)) { 1 };
        Assert.Throws<InvalidOperationException>(() => NetworkObjectUtility.GenerateKey(all));
    }

    [Fact]
    public void Times_of_an_offer_travel_whole()
    {
        var buffer = new BitBuffer();
        buffer.WriteObject(new PopupExMessage { configs = [new() { start = TimeSpan.FromHours(8) }] });
        Assert.Equal(TimeSpan.FromHours(8), buffer.ReadObject<PopupExMessage>()!.configs[0].start);
    }

    [Fact]
    public void Whole_numbers_between_the_ends_of_a_range_are_blended_and_cut()
    {
        var whole = new IntDataColumn { entryList = [new() { rowStart = 1, rowEnd = 3, startValue = 10, endValue = 15 }] };
        // Row 2 lies halfway between 1 and 3, so the value is 10 + 5 / 2 = 12.5, which is cut to
        // 12 and not rounded.
        Assert.Equal(12, whole.GetValue(2));
    }

    [Fact]
    public void Scores_and_choices_travel_by_their_changes()
    {
        var (score, choice) = (new LevelScore(), new AccessoryMessage());
        Send(new LevelScore { LevelID = 3, BestScore = 700 }, score);
        Send(new AccessoryMessage { SelectHeadAccessory = "Hat", SelectShoesAccessory = "Boots" }, choice);
        Assert.Equal((3, 700), (score.LevelID, score.BestScore));
        // The two choices that were not set arrive as empty texts and not as null, and they do not
        // shift the ones that follow.
        Assert.Equal(
            ("", "Hat", "", "Boots"),
            (choice.SelectFashionAccessory, choice.SelectHeadAccessory, choice.SelectBackAccessory, choice.SelectShoesAccessory));

        static void Send(IMessage sent, IMessage received)
        {
            var buffer = new BitBuffer();
            sent.Serialize(buffer);
            received.Deserialize(buffer);
        }
    }
}
