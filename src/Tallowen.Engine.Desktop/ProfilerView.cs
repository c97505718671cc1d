using System.Diagnostics;
using Raylib_cs;
using Tallowen.Engine.Desktop.Graphics;

namespace Tallowen.Engine.Desktop;

/// <summary>F3: where the time of a frame goes, renewed every second.</summary>
internal sealed class ProfilerView
{
    private const int Lines = 24;

    private bool isShown;
    private bool wasOn;
    private int pictures;
    private long since = Stopwatch.GetTimestamp();
    private string text = "";

    public void Toggle()
    {
        isShown = !isShown;
        if (isShown) wasOn = Profiler.IsOn;
        Profiler.IsOn = isShown || wasOn;
    }

    public void Draw(PicturePainter painter)
    {
        if (!isShown) return;
        if (++pictures == Clock.FramesPerSecond)
        {
            text = $"{Clock.FramesPerSecond / Stopwatch.GetElapsedTime(since).TotalSeconds:0} pictures a second, {painter.Triangles} "
                + $"triangles, {painter.Calls} calls\n{Profiler.Instance.Report(Lines, pictures)}";
            (pictures, since) = (0, Stopwatch.GetTimestamp());
            if (!wasOn) Profiler.Instance.Clear();
        }

        Raylib.DrawRectangle(0, 0, 560, 20 + (Lines * 18), new Raylib_cs.Color(0, 0, 0, 160));
        Raylib.DrawText(text, 10, 10, 10, Raylib_cs.Color.White);
    }
}
