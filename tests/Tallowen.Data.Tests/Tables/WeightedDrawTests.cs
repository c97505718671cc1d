/*
 * Checks how a Gachabox turns a roll into a prize by weight, for its normal and its special list.
 */
using Tallowen.Data.Tables;

namespace Tallowen.Data.Tests.Tables;

public sealed class WeightedDrawTests
{
    [Fact]
    public void Each_prize_owns_as_many_rolls_as_it_weighs()
    {
        var box = new Gachabox([Prize("A", 10), Prize("Never", 0), Prize("B", 30)], [Prize("Special", 5)], new GachaboxConfig());

        // A owns rolls 0 to 9 and B 10 to 39. A weight of 0 owns none, and rolls outside the total
        // give null.
        Assert.Equal(["A", "A", "B", "B", null, null], new[] { 0, 9, 10, 39, 40, -1 }.Select(roll => box.DrawItem(roll, isSpecial: false)?.ItemID));
        Assert.Equal("Special", box.DrawItem(4, isSpecial: true)?.ItemID);
        Assert.Equal((40, 5), (box.TotalWeight, box.SpecialTotalWeight));
    }

    [Fact]
    public void One_list_may_serve_as_both()
    {
        List<GachaboxEntry> list = [Prize("A", 1), Prize("B", 1)];
        var box = new Gachabox(list, list, new GachaboxConfig());
        Assert.Equal(2, box.TotalWeight);
        // Both lists share their entries, so setting up one must not shift the ranges of the
        // other: roll 1 is B in both.
        Assert.Same(box.DrawItem(1, isSpecial: false), box.DrawItem(1, isSpecial: true));
    }

    private static GachaboxEntry Prize(string id, int weight) => new() { ItemID = id, Weight = weight };
}
