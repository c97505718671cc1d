using System.Runtime.InteropServices;

namespace Tallowen.Engine.Desktop.Devices;

/// <summary>Asks whether there is a display before a window is tried: without one the window library brings the process down.</summary>
internal static partial class DisplayCheck
{
    public static bool HasDisplay()
    {
        if (!OperatingSystem.IsLinux()) return true;
        if (string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))) return false;
        try
        {
            // Left open: a virtual display starts anew when its last visitor leaves, just when the window is about to come.
            return XOpenDisplay(0) != 0;
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);
}
