/*
 * Queues loads with AsyncController and checks when a group of them is done. A load gives null
 * before it has ended, when nothing has the path, or when it is asked for another type.
 */
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Resourcing;

public sealed class AsyncControllerTests
{
    /// <summary>
    /// The load of "Test/Hat" must return this very instance, so the template is found through its
    /// path.
    /// </summary>
    public static readonly Template Hat = new("Test/Hat", () => new SceneObject());

    /// <summary>
    /// The missing load counts as done too, else the group would wait for ever. The forgotten one
    /// was not handed to the controller, so a group with it stays open.
    /// </summary>
    [Fact]
    public void A_group_is_done_when_its_last_load_is()
    {
        using var scene = new HeadlessScene();
        var hat = new AsyncController.ResourceLoadOperation<Template>("Test/Hat");
        var missing = new AsyncController.ResourceLoadOperation<Template>("Test/Missing");
        var forgotten = new AsyncController.ResourceLoadOperation<Template>("Test/Hat");
        var all = new AsyncController.WaitAllOperation([hat, missing]);
        AsyncController.Instance.AddRange([hat, missing, all]);
        Assert.Null(hat.GetAsset<Template>());

        scene.Frames(3);
        Assert.True(all.IsDone);
        Assert.Same(Hat, hat.GetAsset<Template>());
        Assert.Null(hat.GetAsset<TextAsset>());
        Assert.Null(missing.GetAsset<Template>());
        Assert.False(new AsyncController.WaitAllOperation([hat, forgotten]).IsDone);
        Assert.Equal("(ResourceLoadOperation assetPath=\"Test/Hat\")", hat.ToString());
    }
}
