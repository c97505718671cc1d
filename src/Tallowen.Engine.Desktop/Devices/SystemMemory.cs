using System.Runtime.InteropServices;

namespace Tallowen.Engine.Desktop.Devices;

/// <summary>The memory that the graphics driver and the painters take from the system.</summary>
internal static partial class SystemMemory
{
    /// <summary>Gives back what is free again: by itself the C library keeps it with each thread that loaded something.</summary>
    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = Trim(0);
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);
}
