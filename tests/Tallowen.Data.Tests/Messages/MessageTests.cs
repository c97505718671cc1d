/*
 * Checks how messages send their changes and how a second object of the same data follows them.
 * Setting a property marks a bit in DirtyFlags, Serialize writes the marked values and clears the
 * marks, and Deserialize applies them and tells the listeners. Send does one such trip, and Clean
 * makes a message whose first full sending is already over. One test runs over every message class
 * of the assembly, the others follow single cases.
 */
using Tallowen.Core.Binding;
using Tallowen.Data.Messages;

namespace Tallowen.Data.Tests.Messages;

public class MessageTests
{
    /// <summary>
    /// Found by reflection, so a new message class is tested without being listed here.
    /// </summary>
    public static TheoryData<Type> AllMessages => [.. typeof(IMessage).Assembly.GetTypes().Where(t => t.IsAssignableTo(typeof(IMessage)) && !t.IsAbstract)];

    [Theory]
    [MemberData(nameof(AllMessages))]
    public void Each_value_travels_alone_under_the_bit_of_its_place(Type type)
    {
        // Takes the writable properties with plain values; collections and nested messages have
        // tests of their own below. The index in this array is also the expected bit.
        var values = type.GetProperties().Where(p => p.CanWrite && (p.PropertyType.IsValueType || p.PropertyType == typeof(string))).ToArray();
        for (var i = 0; i < values.Length; i++)
        {
            // A fresh pair for each property keeps marks and values of the round before out of
            // this one.
            var (sent, received) = (Clean(type), Clean(type));
            var heard = new List<string?>();
            ((INotifyPropertyChanged)received).PropertyChanged += (_, name) => heard.Add(name);

            values[i].SetValue(sent, Sample(values[i].PropertyType));
            // Binds the bit to the place of the property: the third one, at index 2, has to give
            // 4. Moving a property therefore changes the format.
            Assert.Equal(1 << i, ((IMarkable)sent).DirtyFlags);
            Send(sent, received);

            Assert.Equal(Sample(values[i].PropertyType), values[i].GetValue(received));
            // The listener has to hear this one name, once, and nothing about values that weren't
            // sent.
            Assert.Equal([values[i].Name], heard);
            Assert.Equal(0, ((IMarkable)sent).DirtyFlags);
        }
    }

    [Fact]
    public void A_new_message_is_sent_whole_and_then_only_its_changes()
    {
        var pet = new PetItem { ItemID = "P", Level = 3 };
        var buffer = new BitBuffer();
        pet.Serialize(buffer);
        // All marks are set at first. Then come the length and letter of the ID and the level as
        // four bytes, lowest first.
        Assert.Equal([0xFF, 1, (byte)'P', 3, 0, 0, 0], buffer.Content[..7].ToArray());

        pet.Exp = 0x01020304;
        // The level is already 3, so this sets no mark, and only bit 4 for Exp appears in the
        // bytes below.
        pet.Level = 3;
        buffer = new BitBuffer();
        pet.Serialize(buffer);
        Assert.Equal([0b10000, 4, 3, 2, 1], buffer.Content.ToArray());
    }

    [Fact]
    public void Without_changes_only_empty_marks_and_deltas_remain()
    {
        // Sizes in bits of a second sending with nothing changed, the least that each message
        // costs. The inventory comes to 7 * 48 = 336, the state to 8 + 528 = 536.
        Assert.Equal(32 + 8 + 8, SecondSize(new PlayerMessage()));
        Assert.Equal(7 * 48, SecondSize(new InventoryMessageEx()));
        Assert.Equal(8 + (11 * 48), SecondSize(new StateMessageEx()));
        Assert.Equal(16 + 16, SecondSize(new MailMessage()));
    }

    [Fact]
    public void The_reader_follows_added_changed_replaced_and_removed_entries()
    {
        var sent = new StateMessageEx();
        var received = new StateMessage();
        foreach (var id in (int[])[30, 4, 100, 5]) sent.LevelStates.Add(id, new LevelState { LevelID = id });
        Send(sent, received);
        // Keeps the reader's own objects, to tell later whether an entry was updated in place or
        // exchanged.
        var (kept, replaced) = (received.LevelStates[30], received.LevelStates[4]);

        // One change of each kind in a single sending: 30 is altered, 4 replaced, 100 removed and
        // 6 added, while 5 stays untouched.
        sent.LevelStates[30].BestScore = 7;
        sent.LevelStates[4] = new LevelState { LevelID = 4, BestScore = 8 };
        sent.LevelStates.Remove(100);
        sent.LevelStates.Add(6, new LevelState { LevelID = 6 });
        Send(sent, received);

        Assert.Equal([4, 5, 6, 30], received.LevelStates.Keys.Order());
        Assert.Same(kept, received.LevelStates[30]);
        Assert.Equal(7, kept.BestScore);
        Assert.NotSame(replaced, received.LevelStates[4]);
        Assert.Equal(8, received.LevelStates[4].BestScore);

        // Assigning another dictionary has to empty the reader's as well, although no entry was
        // removed one by one.
        sent.LevelStates = [];
        Send(sent, received);
        Assert.Empty(received.LevelStates);
    }

    [Fact]
    public void A_change_of_what_the_reader_lacks_is_refused()
    {
        var sent = new StateMessageEx { LevelStates = { [3] = new LevelState() } };
        // Goes to a buffer that nobody reads, so the sender takes entry 3 as delivered. The next
        // sending then holds just its change, which a reader without that entry can't apply.
        sent.Serialize(new BitBuffer());
        sent.LevelStates[3].BestScore = 1;
        var fault = Assert.Throws<KeyNotFoundException>(() => Send(sent, new StateMessage()));
        Assert.Equal("Invalid key 3", fault.Message);
    }

    [Fact]
    public void A_failing_listener_keeps_nothing_from_arriving()
    {
        var sent = new StateMessageEx { UnlockedLevels = 2, LevelStarAmount = 5, LevelStates = { [3] = new(), [4] = new() } };
        var received = new StateMessage();
        // Both kinds of listener throw. Deserialize has to go on regardless, or the values after
        // the first failure would be missing.
        received.PropertyChanged += (_, _) => throw new InvalidOperationException();
        received.LevelStates.CollectionChanged += (_, _) => throw new InvalidOperationException();
        Send(sent, received);
        Assert.Equal((2, 5, 2), (received.UnlockedLevels, received.LevelStarAmount, received.LevelStates.Count));
    }

    private static void Send(object sent, object received)
    {
        var buffer = new BitBuffer();
        ((IMessage)sent).Serialize(buffer);
        ((IMessage)received).Deserialize(buffer);
        // Every written bit must have been read; a reader that takes too few or too many would
        // spoil whatever follows in the buffer.
        Assert.Equal(buffer.BitLength, buffer.Position);
    }

    private static int SecondSize(IMessage message)
    {
        message.Serialize(new BitBuffer());
        var buffer = new BitBuffer();
        message.Serialize(buffer);
        return buffer.BitLength;
    }

    /// <summary>
    /// A new message counts as changed throughout. Serializing it once clears the marks, so a test
    /// sees only those it sets itself.
    /// </summary>
    private static object Clean(Type type)
    {
        var message = Activator.CreateInstance(type)!;
        ((IMessage)message).Serialize(new BitBuffer());
        return message;
    }

    /// <summary>
    /// The samples differ from the value a new message holds, since setting an equal one would mark
    /// nothing. Enumerations come first because Convert.ChangeType can't make them; they give their
    /// second value. 77 fits into each number type, even a byte.
    /// </summary>
    private static object Sample(Type type) => type switch
    {
        _ when type.IsEnum => Enum.GetValues(type).GetValue(1)!,
        _ when type == typeof(string) => "再跑",
        _ when type == typeof(bool) => true,
        _ when type == typeof(DateTime) => new DateTime(2026, 2, 3, 4, 5, 6, DateTimeKind.Utc),
        _ => Convert.ChangeType(77, type),
    };
}
