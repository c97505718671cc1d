/*
 * Tests single startup tasks in a headless scene, apart from the full chain. The test framework
 * makes a new object for each case, so each has its own scene, which Dispose ends. Run adds a
 * task, starts it and demands that it is done within 20 frames; tasks that are meant to wait or
 * fail are driven by the tests themselves. MessageBoxes holds the box last shown, and invoking its
 * callback stands for the player's answer.
 */
using System.Security.Cryptography;
using System.Text;

namespace Tallowen.Menus.Tests.Startup;

public sealed class StartupTaskTests : IDisposable
{
    private readonly HeadlessScene game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The task throws either out of StartTask itself or a frame later out of its routine, and both
    /// ways must end in a box whose Yes quits.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_task_that_fails_is_told(bool fallsLater)
    {
        game.Expect("It stumbles");
        var boxes = game.Add(new MessageBoxes());
        var task = game.Add(new Stumbler { fallsLater = fallsLater });
        game.Add(new StartupController { configs = [new() { worker = task.Owner }] });
        game.Frames(5);
        boxes.Shown!.resultCallback!(MessageBoxResult.Yes);
        Assert.True(Application.IsQuitting);
    }

    /// <summary>
    /// Only the first case fulfils the manifest. The others break one condition each: the hash, the
    /// type or the presence of the file.
    /// </summary>
    [Theory]
    [InlineData("good", "Read the road.")]
    [InlineData("changed on the way", "Step aside")]
    [InlineData("of an unknown class", "Step aside")]
    [InlineData("missing", "Step aside")]
    public void A_table_of_a_bundle_is_used_only_when_it_is_what_the_manifest_says(string state, string tip)
    {
        const string Table = """{"SceneLoadTipsItems":{"1":{"tipsText":"Read the road."}}}""";
        var content = Directory.CreateDirectory(Path.Combine(game.DataFolder, "content", "AssetBundles")).FullName;
        // Taken from the unchanged table, so the file with "toad" in it no longer matches.
        var hash = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Table)));
        var type = state == "of an unknown class" ? "DataManager" : nameof(SceneLoadTipsItemContainer);
        File.WriteAllText(
            Path.Combine(content, "manifest.json"),
            $$$"""{"data/client": {"SceneLoadTipsItemData": {"File": "tips.json", "Sha256": "{{{hash}}}", "Type": "{{{type}}}"} } }""");
        if (state != "missing")
            File.WriteAllText(
                Path.Combine(content, "tips.json"),
                state == "changed on the way" ? Table.Replace("road", "toad", StringComparison.Ordinal) : Table);
        // ContentFolder is the parent folder, because the bundles lie in its AssetBundles folder.
        Application.ContentFolder = Path.GetDirectoryName(content)!;
        var boxes = game.Add(new MessageBoxes());
        if (tip == "Step aside") game.Expect("Failed to load data Client/SceneLoadTipsItemData");

        // Loaded before the tasks run, so this is the game's own table. If a later Load gives a
        // different one, the table of the bundle has taken its place.
        var tables = DataManager.Instance.Load<SceneLoadTipsItemContainer>("Client/SceneLoadTipsItemData");
        // The patch check has to be done before the preload, which needs to know what the bundles
        // hold.
        Run(new CheckPatchTask());
        Run(new DataPreloadTask());
        var now = DataManager.Instance.Load<SceneLoadTipsItemContainer>("Client/SceneLoadTipsItemData");
        Assert.Equal(tip != "Step aside", now != tables);
        Assert.Equal(tip == "Step aside", boxes.Shown is not null);
    }

    [Fact]
    public void Without_its_own_files_the_game_says_so_and_waits()
    {
        Application.ContentFolder = game.DataFolder;
        var boxes = game.Add(new MessageBoxes());
        var task = game.Add(new CheckPatchTask());
        task.StartTask();
        // Ten frames go by without the task being done, so the start is held until the box is
        // answered.
        game.Frames(10);
        Assert.False(task.IsDone);
        boxes.Shown!.resultCallback!(MessageBoxResult.Yes);
        Assert.True(Application.IsQuitting);
    }

    /// <summary>
    /// Never reports itself done, so the controller can't pass it by and only the exception decides
    /// the outcome.
    /// </summary>
    private sealed class Stumbler : Component, ITask
    {
        public bool fallsLater;

        public float Progress => 0;

        public bool IsDone => false;

        public void StartTask()
        {
            if (!fallsLater) throw new InvalidOperationException("It stumbles");
            StartRoutine(Fall());
        }

        private static IEnumerator<Wait> Fall()
        {
            // The wait puts the exception into a later step of the routine, after StartTask has
            // returned.
            yield return Wait.Frame;
            throw new InvalidOperationException("It stumbles");
        }
    }

    private void Run<T>(T task)
        where T : Component, ITask
    {
        game.Add(task);
        task.StartTask();
        game.Frames(20);
        Assert.True(task.IsDone);
    }
}
