using System.Diagnostics;
using Raylib_cs;

namespace Tallowen.Engine.Desktop.Devices;

/// <summary>Hides the mouse pointer while nobody moves it, so that it doesn't lie on the road.</summary>
internal sealed class IdlePointer
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    private readonly Stopwatch idle = Stopwatch.StartNew();
    private Vector2 place;

    /// <summary>Once a picture.</summary>
    public void Watch()
    {
        var now = Raylib.GetMousePosition();
        if (now != place || Raylib.IsMouseButtonDown(MouseButton.Left)) idle.Restart();
        place = now;
        var isHidden = idle.Elapsed > Patience;
        if (isHidden == Raylib.IsCursorHidden()) return;
        if (isHidden) Raylib.HideCursor();
        else Raylib.ShowCursor();
    }
}
