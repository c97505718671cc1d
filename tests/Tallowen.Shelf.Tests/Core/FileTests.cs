/*
 * Saves a record as JSON in a subfolder, reads it back and lists the folder.
 */
using Tallowen.Core.Testing;

namespace Tallowen.Shelf.Tests.Core;

public sealed class FileTests
{
    [Fact]
    public void A_file_comes_back_and_is_listed_once()
    {
        using var folder = new TemporaryFolder();
        var path = folder.File(Path.Combine("deep", "record.json"));
        FileUtility.SaveToJson(new Friend { UserName = "Ren" }, path);
        Assert.Equal("Ren", FileUtility.LoadFromJson<Friend>(path)!.UserName);

        List<string> files = [];
        FileUtility.GetFileListFromDirectory(folder.FullName, files);
        // The same list is passed again, and a path already in it must not be added twice.
        FileUtility.GetFileListFromDirectory(folder.FullName, files);
        Assert.Equal([path], files);
    }
}
