/*
 * Hangs the given widgets on a fresh canvas and runs one frame before a test gets hold of them.
 */
namespace Tallowen.Engine.Testing;

/// <summary>An empty canvas that hears clicks, for tests of widgets.</summary>
public sealed class HeadlessScreen : HeadlessScene
{
    public HeadlessScreen(params ReadOnlySpan<Widget> widgets)
    {
        Canvas = Add(new SceneObject("Canvas") { Components = [new Canvas(), new PointerInput()] });
        foreach (var widget in widgets) Show(widget);
        // Also throws for errors logged during building, before a test can call Expect.
        Frames(1);
    }

    public SceneObject Canvas { get; }

    /// <summary>
    /// Runs no frame itself, unlike the constructor.
    /// </summary>
    public SceneObject Show(Widget widget) => Canvas.Hang(widget.Build());

    public T Find<T>(string name)
        where T : class => Scene.Named(name)?.Get<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} on {name}");
}
