using System.Runtime.InteropServices;

namespace Tallowen.Engine.Desktop.Devices;

/// <summary>The memory that the graphics driver and the painters take from the system.</summary>
internal static partial class SystemMemory
{
    /// <summary>Gives back what loading needed and the game doesn't: by themselves the libraries keep it. For the window's thread.</summary>
    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux()) return;
        Try(ReleaseShaderCompiler);
        Try(static () => _ = Trim(0));
    }

    /// <summary>Another library may not know it.</summary>
    private static void Try(Action call)
    {
        try
        {
            call();
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
        }
    }

    // Should a program be compiled later, the driver makes its tables anew.
    [LibraryImport("libGL.so.1", EntryPoint = "glReleaseShaderCompiler")]
    private static partial void ReleaseShaderCompiler();

    // What each thread that loaded something has freed stays with it otherwise.
    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);
}
