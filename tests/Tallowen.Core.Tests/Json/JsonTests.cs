/*
 * Checks that JsonExtension brings objects back unchanged from JSON text and from BSON bytes, and
 * that it refuses forged input. Most round trips start from Sample, which fills a Record with
 * kinds of value that are easily lost on the way, and Same compares the two ends member by member.
 * Node and Level serve the test of type names stored in the text.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Tallowen.Core.Binding;
using Tallowen.Core.Json;

namespace Tallowen.Core.Tests.Json;

public class JsonTests
{
    [Flags]
    public enum Parts
    {
        /// <summary>
        /// The values are bits and leave out 2, so Head | Back is 1 + 4 = 5, a number that no
        /// single name has.
        /// </summary>
        None = 0,
        Head = 1,
        Back = 4,
    }

    /// <summary>
    /// Builds a new Record on each access, so comparisons rest on values and never on a shared
    /// instance. The added ticks give the date a fraction finer than milliseconds, which a coarser
    /// date format would lose.
    /// </summary>
    private static Record Sample => new()
    {
        parts = Parts.Head | Parts.Back,
        Names = ["a", "b"],
        Counts = new() { [Parts.Back] = 3 },
        Date = new DateTime(2026, 1, 2, 3, 4, 5, DateTimeKind.Local).AddTicks(1234567),
        Span = TimeSpan.FromMinutes(90),
        Price = 0.1m,
    };

    [Fact]
    public void Names_or_numbers_of_enumerations_read_back_the_same()
    {
        var names = JsonExtension.ToJson(Sample, default, new StringEnumConverter());
        var numbers = JsonExtension.ToJson(Sample);

        Assert.Contains("\"parts\":\"Head, Back\"", names, StringComparison.Ordinal);
        Assert.Contains("\"parts\":5", numbers, StringComparison.Ordinal);
        // Dictionary keys are written by name even without the converter, while the field of the
        // same type becomes 5.
        Assert.Contains("\"Counts\":{\"Back\":3}", numbers, StringComparison.Ordinal);
        Same(Sample, JsonExtension.FromJson<Record>(names)!);
        Same(Sample, JsonExtension.FromJson<Record>(numbers)!);
        Same(Sample, (Record)JsonExtension.FromJson(numbers, typeof(Record))!);
    }

    [Fact]
    public void Lists_are_replaced_and_unknown_members_skipped()
    {
        // Names starts as ["first"], so a reader that appended would return two entries. Owned has
        // no setter and has to be filled in place.
        var read = JsonExtension.FromJson<Record>("""{ "Names": ["c"], "Owned": { "x": 1 }, "Other": 1 }""")!;

        Assert.Equal(["c"], read.Names);
        Assert.Equal(1, read.Owned["x"]);
    }

    [Fact]
    public void A_length_that_no_record_can_have_takes_no_memory()
    {
        // One member "a" with bytes of which two gigabytes are promised.
        byte[] bytes = [14, 0, 0, 0, 5, (byte)'a', 0, 255, 255, 255, 127, 0, 1, 0];
        var before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Throws<JsonReaderException>(() => JsonExtension.FromBson<Dictionary<string, byte[]>>(bytes));
        // Counting per thread keeps tests that run in parallel out of the sum. The limit of 1 MiB
        // leaves room for the reader and the exception, but not for the promised length.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1 << 20);
    }

    [Fact]
    public void Bson_keeps_objects_lists_and_dictionaries()
    {
        var back = JsonExtension.FromBson<Record>(JsonExtension.ToBson(Sample))!;
        Assert.Equal((Sample.parts, Sample.Span), (back.parts, back.Span));
        Assert.Equal(Sample.Names, back.Names);

        // A list or a dictionary at the root goes through methods of its own; the negative key
        // shows that keys return as numbers.
        Assert.Equal([1, 2], JsonExtension.FromBsonCollection<List<int>>(JsonExtension.ToBson(new[] { 1, 2 }))!);
        var dictionary = new Dictionary<int, string> { [7] = "seven", [-1] = "minus" };
        Assert.Equal(dictionary, JsonExtension.FromBsonDictionary<int, string>(JsonExtension.ToBsonDictionary(dictionary)));
    }

    [Fact]
    public void Only_marked_classes_are_created_by_their_name()
    {
        var text = JsonExtension.ToJsonWithTypeName(new Node { Data = new Level { index = 3 } });
        Assert.Equal(3, ((Level)JsonExtension.FromJsonWithTypeName<Node>(text)!.Data!).index);

        // Record exists and could be found by the changed name, but lacks the StoredByName mark,
        // so the refusal depends on the mark alone.
        var other = text.Replace(nameof(Level), nameof(Record), StringComparison.Ordinal);
        Assert.ThrowsAny<Newtonsoft.Json.JsonException>(() => JsonExtension.FromJsonWithTypeName<Node>(other));
    }

    /// <summary>
    /// Kind is compared separately because DateTime equality looks only at the ticks.
    /// </summary>
    private static void Same(Record expected, Record read)
    {
        Assert.Equal(
            (expected.parts, expected.Date, expected.Date.Kind, expected.Span, expected.Price),
            (read.parts, read.Date, read.Date.Kind, read.Span, read.Price));
        Assert.Equal(expected.Names, read.Names);
        Assert.Equal(expected.Counts, read.Counts);
    }

    public sealed class Record
    {
        public Parts parts;

        public List<string> Names { get; set; } = ["first"];

        public Dictionary<Parts, int> Counts { get; set; } = [];

        public ObservableDictionary<string, int> Owned { get; } = [];

        public DateTime Date { get; set; }

        public TimeSpan Span { get; set; }

        public decimal Price { get; set; }
    }

    [StoredByName]
    public sealed class Level
    {
        public int index;
    }

    public sealed class Node
    {
        public object? Data { get; set; }
    }
}
