/*
 * Collects log entries and shows the latest as coloured text. Hear may run on any thread, so it
 * only puts a finished line into the concurrent queue; OnLateUpdate moves the lines into a plain
 * queue, drops the oldest and writes the text. Thus only the component's own methods touch the
 * text.
 */
using System.Collections.Concurrent;

namespace Tallowen.Developer.Windows;

/// <summary>Shows on the screen what the log says.</summary>
public sealed class TextLogger : Component
{
    public static readonly DeveloperTool Tool = DeveloperTool.Of<TextLogger>("Log");

    /// <summary>More would only make the text slow.</summary>
    private const int MostLines = 40;

    /// <summary>Where it writes; without one it makes a text of its own.</summary>
    public TextGraphic? target;

    private static readonly Log Log = new(typeof(TextLogger));

    private readonly ConcurrentQueue<string> arrived = new();
    private readonly Queue<string> lines = [];
    /// <summary>
    /// Set only when the text was made here, so that OnDestroy leaves a target given from outside
    /// alone.
    /// </summary>
    private SceneObject? overlay;

    public static TextLogger? Instance => Scene.Find<TextLogger>(Log, "Can not find TextLogger instance");

    public void Clear()
    {
        arrived.Clear();
        lines.Clear();
        target?.Text = "";
    }

    protected override void OnCreate()
    {
        if (target is null)
        {
            target = TextOverlay.Make(nameof(TextLogger), Place.Left(900, 20));
            overlay = target.Owner.Root;
        }

        Clear();
        Log.Written += Hear;
    }

    protected override void OnDestroy()
    {
        // Otherwise the log would go on calling a destroyed component.
        Log.Written -= Hear;
        overlay?.Destroy();
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        // The text is put together again only when something new has come. With 38 lines shown and
        // 5 arrived, the oldest 3 go and 40 remain.
        if (arrived.IsEmpty) return;
        while (arrived.TryDequeue(out var line)) lines.Enqueue(line);
        while (lines.Count > MostLines) lines.Dequeue();
        target?.Text = string.Concat(lines);
    }

    /// <summary>Also workers write into the log.</summary>
    private void Hear(LogLevel level, string name, string text)
    {
        var color = level switch { <= LogLevel.Info => "white", LogLevel.Warn => "yellow", _ => "red" };
        arrived.Enqueue($"<color={color}>{text}</color>\n");
    }
}
