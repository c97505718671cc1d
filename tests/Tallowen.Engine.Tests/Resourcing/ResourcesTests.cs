/*
 * Checks how Resources finds text files and built-in pictures by name, and when asynchronous loads
 * end. Each test gets its own content folder inside the scene's data folder, filled by the
 * constructor.
 */
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Resourcing;

public sealed class ResourcesTests : IDisposable
{
    private readonly HeadlessScene scene = new();

    public ResourcesTests()
    {
        Application.ContentFolder = Path.Combine(scene.DataFolder, "content");
        Directory.CreateDirectory(Application.ContentFolder);
        File.WriteAllText(Path.Combine(Application.ContentFolder, "News.txt"), "fair wind");
        // Lies one level above the content folder, so the path "../secret" points at a file that
        // does exist and must still give null.
        File.WriteAllText(Path.Combine(scene.DataFolder, "secret.txt"), "gold");
    }

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// The extension may be left out, but case counts even where the file system ignores it. A path
    /// that finds nothing gives null and does not throw.
    /// </summary>
    [Theory]
    [InlineData("News", "fair wind")]
    [InlineData("News.txt", "fair wind")]
    [InlineData("news", null)]
    [InlineData("../secret", null)]
    [InlineData("/etc/passwd", null)]
    [InlineData("", null)]
    public void Files_are_found_by_their_exact_name_inside_the_content_folder(string path, string? text) =>
        Assert.Equal(text, Resources.Load<TextAsset>(path)?.Text);

    /// <summary>
    /// One name serves as a sprite and as a texture, and the type asked for decides which comes
    /// back. A type that does not fit gives null, as does the wrong case.
    /// </summary>
    [Fact]
    public void Pictures_are_found_by_name_and_as_nothing_else()
    {
        Assert.Equal("Ui_Tick", Resources.Load<Sprite>("Ui_Tick")?.Name);
        Assert.Equal(64, Resources.Load<Texture>("Ui_Tick")?.Width);
        Assert.Null(Resources.Load<Material>("Ui_Tick"));
        Assert.Null(Resources.Load<Sprite>("ui_tick"));
    }

    /// <summary>
    /// "Nothing" has no file, yet its wait ends in its turn, so a failed load does not hold up its
    /// routine. The controller serves here only as a component to run the routines on.
    /// </summary>
    [Fact]
    public void Loads_end_in_the_next_frame_in_the_order_asked_for()
    {
        var ended = new List<string>();
        var owner = scene.Add(new AsyncController());
        foreach (var name in (string[])["News", "Nothing", "Ui_Tick"]) owner.StartRoutine(Await(name));
        scene.Frames(1);
        Assert.Equal(["News", "Nothing", "Ui_Tick"], ended);

        IEnumerator<Wait> Await(string name)
        {
            yield return Wait.For(Resources.LoadAsync<TextAsset>(name));
            ended.Add(name);
        }
    }
}
