using System.Collections;
using Tallowen.Core.Binding;

namespace Tallowen.Core.Tests.Binding;

public class ObservableCollectionTests
{
    private readonly List<string> heard = [];

    public static TheoryData<string, Action<ObservableList<int>>, string[]> ListChanges => new()
    {
        { "add", l => l.Add(5), ["Add +5", "Count"] },
        { "add range", l => l.AddRange([5, 6]), ["Add +5,6", "Count"] },
        { "insert", l => l.Insert(0, 5), ["Add +5", "Count"] },
        { "remove at", l => l.RemoveAt(0), ["Remove -3", "Count"] },
        { "remove range", l => l.RemoveRange(0, 2), ["Remove -3,1", "Count"] },
        { "remove an absent item", l => l.Remove(9), ["Remove -9", "Count"] },
        { "set an equal item", l => l[0] = 3, ["Replace +3 -3", "Count"] },
        { "sort", l => l.Sort(), ["Move +1,2,3", "Count"] },
        { "clear", l => l.Clear(), ["Reset", "Count"] },
        { "silent", l => { l.IsNotifying = false; l.Add(5); }, ["Count"] },
        { "untyped", l => ((IList)l).Remove("text"), [] },
    };

    public static TheoryData<string, Action<ObservableDictionary<string, int>>, string?> DictionaryChanges => new()
    {
        { "add", d => d.Add("b", 2), "Add +[b, 2]" },
        { "set a new key", d => d["b"] = 2, "Add +[b, 2]" },
        { "replace", d => d["a"] = 2, "Replace +[a, 2] -[a, 1]" },
        { "set an equal value", d => d["a"] = 1, null },
        { "remove", d => d.Remove("a"), "Remove -[a, 1]" },
        { "remove an absent key", d => d.Remove("b"), null },
        { "remove a pair", d => d.Remove(new KeyValuePair<string, int>("a", 1)), null },
        { "add range", d => d.AddRange(new Dictionary<string, int> { ["b"] = 2, ["c"] = 3 }), "Add +[b, 2],[c, 3]" },
        { "clear", d => d.Clear(), "Reset" },
    };

    [Theory]
    [MemberData(nameof(ListChanges))]
    public void A_list_tells_its_change_and_then_its_count(string change, Action<ObservableList<int>> make, string[] expected)
    {
        ObservableList<int> list = [3, 1, 2];
        Listen(list, list);
        make(list);

        Assert.True(expected.SequenceEqual(heard), $"{change}: {string.Join("; ", heard)}");
    }

    [Theory]
    [MemberData(nameof(DictionaryChanges))]
    public void A_dictionary_tells_its_properties_and_then_the_change(string change, Action<ObservableDictionary<string, int>> make, string? expected)
    {
        var dictionary = new ObservableDictionary<string, int> { ["a"] = 1 };
        Listen(dictionary, dictionary);
        make(dictionary);

        string[] all = expected is null ? [] : ["Count", "Item[]", "Keys", "Values", expected];
        Assert.True(all.SequenceEqual(heard), $"{change}: {string.Join("; ", heard)}");
    }

    [Fact]
    public void A_taken_key_refuses_the_whole_range()
    {
        var dictionary = new ObservableDictionary<string, int> { ["a"] = 1 };

        Assert.Throws<ArgumentException>(() => dictionary.AddRange(new Dictionary<string, int> { ["b"] = 2, ["a"] = 3 }));
        Assert.Single(dictionary);
    }

    private void Listen(INotifyCollectionChanged collection, INotifyPropertyChanged properties)
    {
        collection.CollectionChanged += (_, e) => heard.Add($"{e.Action}{Items(" +", e.NewItems)}{Items(" -", e.OldItems)}");
        properties.PropertyChanged += (_, name) => heard.Add(name!);
    }

    private static string Items(string sign, IList? items) => items is null ? "" : sign + string.Join(',', items.Cast<object>());
}
