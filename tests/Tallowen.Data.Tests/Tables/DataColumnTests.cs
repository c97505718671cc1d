/*
 * Checks which value a column gives for a row number, inside its rows, at their ends and outside
 * them.
 */
using Tallowen.Data.Tables;

namespace Tallowen.Data.Tests.Tables;

public sealed class DataColumnTests
{
    [Fact]
    public void A_list_gives_its_default_outside_its_rows()
    {
        var column = new ListDataColumn<int> { rowStart = 1, valueList = [10, 20, 30], defaultValue = 7 };
        // Row 1 is index 0, so row 3 reads 30, and rows 0, 4 and -5 fall back to 7.
        Assert.Equal([7, 10, 30, 7, 7], new[] { 0L, 1, 3, 4, -5 }.Select(column.GetValue));
        Assert.Equal(0, new ListDataColumn<int>().GetValue(1));
    }

    [Fact]
    public void The_first_range_that_holds_the_row_counts()
    {
        var column = new DataColumn<int> { entryList = [new() { rowStart = 1, rowEnd = 5, value = 1 }, new() { rowStart = 4, rowEnd = 9, value = 2 }] };
        // Row 4 lies in both ranges and takes the first one's 1. Row 9 shows that rowEnd belongs
        // to its range.
        Assert.Equal([0, 1, 2, 2, 0], new[] { 0L, 4, 6, 9, 10 }.Select(column.GetValue));
    }

    [Fact]
    public void Values_between_the_ends_of_a_range_are_blended()
    {
        var broken = new FloatDataColumn
        {
            entryList = [new() { rowStart = 1, rowEnd = 3, startValue = 10, endValue = 15 }, new() { rowStart = 4, rowEnd = 4, startValue = 8 }],
        };
        // Row 2 is halfway from 1 to 3: 10 + 5 / 2 = 12.5. A range of one row has no length to
        // divide by and gives its startValue.
        Assert.Equal(12.5f, broken.GetValue(2));
        Assert.Equal(8, broken.GetValue(4));
    }
}
