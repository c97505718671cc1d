using Tallowen.Core.Testing;

namespace Tallowen.Core.Tests;

public class HelperTests
{
    [Fact]
    public void Class_loggers_show_errors_and_never_fail()
    {
        using var log = new LogLines();
        var logger = new ClassLogger(typeof(HelperTests));
        logger.Warn("hidden");
        logger.Error("{0} of {1}", 1, "two");
        logger.Error("{\"json\": 1}");
        logger.Fatal("{0} {", 1);

        var name = typeof(HelperTests).FullName;
        Assert.Equal([$"Error|{name}|1 of two", $"Error|{name}|{{\"json\": 1}}", $"Fatal|{name}|{{0}} {{"], log.Lines);
    }

    [Fact]
    public void Dotted_paths_read_and_write_through_objects()
    {
        var outer = new Holder { Inner = new Holder { Value = 1 } };

        Assert.True(Utility.SetPropertyValue(outer, "Inner.Value", 2));
        Assert.Equal(2, Utility.GetPropertyValue(outer, "Inner.Value"));
        Assert.Null(Utility.GetPropertyValue(outer, "Inner.Inner.Value"));
        Assert.False(Utility.SetPropertyValue(outer, "Inner.Inner.Value", 2));
        Assert.Throws<ArgumentException>(() => Utility.GetPropertyValue(outer, "Inner.Missing"));
        Assert.Equal("Value", Utility.FindProperty(typeof(Holder), "Inner.Value")?.Name);
    }

    [Fact]
    public void A_point_on_the_edge_is_in_the_triangle()
    {
        Vector2 a = new(0, 0), b = new(4, 0), c = new(0, 4);

        Assert.True(MathUtility.CheckPointInTriangle(new(2, 0), a, b, c));
        Assert.True(MathUtility.CheckPointInTriangle(new(1, 1), a, b, c));
        Assert.False(MathUtility.CheckPointInTriangle(new(3, 3), a, b, c));
    }

    [Fact]
    public void On_a_full_disk_what_only_spares_time_makes_room_for_a_save()
    {
        if (!File.Exists("/dev/full")) return;
        using var folder = FullDisk();
        Directory.CreateDirectory(folder.File($"pictures/{SpareFiles.Mark}1"));
        var theirs = Directory.CreateDirectory(folder.File($"pictures/{Guid.Empty:N}"));
        SafeFile.Write(folder.File("save"), "gold"u8);
        Assert.Equal("gold", File.ReadAllText(folder.File("save")));
        Assert.Equal([theirs.FullName], Directory.GetFileSystemEntries(folder.File("pictures")));
    }

    [Fact]
    public void A_full_disk_has_room_for_a_save_also_where_there_was_none_for_anything_else()
    {
        if (!File.Exists("/dev/full")) return;
        using var folder = FullDisk();
        SpareFiles.Instance.Reserve();
        SafeFile.Write(folder.File("save"), "gold"u8);
        Assert.Equal("gold", File.ReadAllText(folder.File("save")));
    }

    /// <summary>Nothing can be written in the place of "save" until its file has been deleted.</summary>
    private static TemporaryFolder FullDisk()
    {
        var folder = new TemporaryFolder();
        RunningGame.Start();
        SpareFiles.Instance.Folder = folder.FullName;
        File.CreateSymbolicLink(folder.File("save.new"), "/dev/full");
        return folder;
    }

    private sealed class Holder
    {
        public Holder? Inner { get; set; }

        public int Value { get; set; }
    }
}
