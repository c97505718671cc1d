using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tallowen.Engine.Desktop;

/// <summary>
/// Opens the window. Where the graphics driver can't do what the game draws with, the window library tells its log and then brings the
/// process down: the program ends before that, with advice.
/// </summary>
internal static unsafe class WindowOpening
{
    // The window library's numbers for a missing OpenGL, a missing version of it and a missing kind of picture.
    private static readonly string[] Fatal = ["Error: 65542 ", "Error: 65543 ", "Error: 65545 "];

    public static void Open(WindowSettings settings)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.InitWindow(settings.Width, settings.Height, settings.Title);
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* text, sbyte* values)
    {
        var message = Logging.GetLogMessage((nint)text, (nint)values);
        if (!Fatal.Any(message.Contains)) return;
        Console.Error.WriteLine("The graphics driver doesn't offer OpenGL 3.3 here. With LIBGL_ALWAYS_SOFTWARE=1 and without LIBGL_ALWAYS_INDIRECT "
            + "the processor draws instead; --headless plays without a window");
        Environment.Exit(2);
    }
}
