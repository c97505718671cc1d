using System.Runtime.InteropServices;

namespace Tallowen.Engine.Desktop.Devices;

/// <summary>
/// The game's own line to the system's display. It tells whether there is one before a window is tried, which would bring the process
/// down. And it hears clicks that begin and end between two looks at the mouse, as touchpads send them: the window library misses those.
/// </summary>
public sealed partial class SystemDisplay
{
    private const int GenericEvent = 35;
    private const int RawPress = 15;
    private const int RawRelease = 16;
    private const int AllMice = 1;

    private readonly nint display;
    private readonly int extension;
    private readonly Task driver = Task.CompletedTask;
    private int pressed;
    private int released;
    private bool wasNoticed;

    private SystemDisplay(nint display)
    {
        this.display = display;
        if (display == 0) return;
        try
        {
            extension = ListenForButtons(display);
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
            // Without the extension very short clicks go unheard, nothing else.
        }

        HasGraphics = CanDraw(display);

        // Loading the driver takes half as long as opening the window, which needs it.
        if (!HasGraphics) return;
        driver = Task.Run(() => { _ = GlXQueryExtensionsString(display, XDefaultScreen(display)); });

        // Who ends sooner, as where another game has the saves, would clear away the driver while it still loads: the process would crash.
        AppDomain.CurrentDomain.ProcessExit += (_, _) => driver.Wait();
    }

    /// <summary>The display can show what OpenGL draws.</summary>
    public bool HasGraphics { get; } = true;

    /// <summary>
    /// Null when there is none. Its graphics driver wakes while the program gets ready for its window: the sooner this is called, the better.
    /// Never closed: a virtual display starts anew when its last visitor leaves, just when the window is about to come.
    /// </summary>
    public static SystemDisplay? Open()
    {
        if (!OperatingSystem.IsLinux()) return new(0);
        try
        {
            return XOpenDisplay(0) is not 0 and var display ? new(display) : null;
        }
        catch (DllNotFoundException)
        {
            return null;
        }
    }

    /// <summary>How many clicks have come and gone unnoticed.</summary>
    /// <param name="isNoticed">The window library has seen the button down since the last call.</param>
    public int TakeMissedClicks(bool isNoticed)
    {
        if (extension == 0 || !driver.IsCompleted) return 0;
        wasNoticed |= isNoticed;

        // One look later than the release, so that the window library had its chance.
        var missed = released > 0 && !wasNoticed ? released : 0;
        if (released > 0) (pressed, released, wasNoticed) = (Math.Max(0, pressed - released), 0, isNoticed);
        Read();
        return missed;
    }

    private static bool CanDraw(nint display)
    {
        try
        {
            return GlXQueryExtension(display, out _, out _) != 0;
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    private static unsafe int ListenForButtons(nint display)
    {
        if (XQueryExtension(display, "XInputExtension", out var code, out _, out _) == 0) return 0;
        int major = 2, minor = 2;
        if (XIQueryVersion(display, ref major, ref minor) != 0) return 0;
        var bits = (1 << RawPress) | (1 << RawRelease);
        var mask = new Mask { Device = AllMice, Length = sizeof(int), Bits = &bits };
        _ = XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
        _ = XFlush(display);
        return code;
    }

    private unsafe void Read()
    {
        var heard = stackalloc byte[192];
        while (XPending(display) > 0)
        {
            _ = XNextEvent(display, heard);
            var cookie = (Cookie*)heard;
            if (cookie->Type != GenericEvent || cookie->Extension != extension || XGetEventData(display, heard) == 0) continue;
            if (cookie->Data->Button == 1)
            {
                if (cookie->Kind == RawPress) pressed++;
                else if (pressed > released) released++;
            }

            XFreeEventData(display, heard);
        }
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libGL.so.1", EntryPoint = "glXQueryExtension")]
    private static partial int GlXQueryExtension(nint display, out int firstError, out int firstEvent);

    [LibraryImport("libGL.so.1", EntryPoint = "glXQueryExtensionsString")]
    private static partial nint GlXQueryExtensionsString(nint display, int screen);

    [LibraryImport("libX11.so.6")]
    private static partial int XDefaultScreen(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int code, out int firstEvent, out int firstError);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XNextEvent(nint display, byte* heard);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XGetEventData(nint display, byte* heard);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial void XFreeEventData(nint display, byte* heard);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport("libXi.so.6")]
    private static unsafe partial int XISelectEvents(nint display, nint window, Mask* masks, int count);

    private unsafe struct Mask
    {
        public int Device;
        public int Length;
        public int* Bits;
    }

    [StructLayout(LayoutKind.Explicit)]
    private unsafe struct Cookie
    {
        [FieldOffset(0)]
        public int Type;

        [FieldOffset(32)]
        public int Extension;

        [FieldOffset(36)]
        public int Kind;

        [FieldOffset(48)]
        public RawButton* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    private struct RawButton
    {
        [FieldOffset(56)]
        public int Button;
    }
}
