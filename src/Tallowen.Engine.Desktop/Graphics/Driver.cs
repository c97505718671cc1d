using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>What the graphics driver can do and the window library doesn't pass on.</summary>
internal static unsafe class Driver
{
    private const uint Renderer = 0x1F01;

    private static readonly string[] Processors = ["llvmpipe", "softpipe", "Software", "SwiftShader", "Basic Render", "GDI Generic"];

    private static readonly delegate* unmanaged<void> Begin = (delegate* unmanaged<void>)Function("glad_glFlush");

    /// <summary>Whether the processors draw, as on virtual machines and remote desktops.</summary>
    public static bool IsSoftware { get; } = Processors.Any(Name().Contains);

    /// <summary>The library has asked the driver where its functions are when the window opened; 0 for what an old one lacks.</summary>
    public static nint Function(string name) =>
        NativeLibrary.TryLoad("raylib", typeof(Raylib).Assembly, null, out var library) && NativeLibrary.TryGetExport(library, name, out var place)
            ? *(nint*)place : 0;

    /// <summary>Lets the other processors draw what they have been told so far, while they are told the rest.</summary>
    public static void Flush()
    {
        if (IsSoftware && Begin is not null) Begin();
    }

    private static string Name()
    {
        var ask = (delegate* unmanaged<uint, nint>)Function("glad_glGetString");
        return ask is null ? "" : Marshal.PtrToStringUTF8(ask(Renderer)) ?? "";
    }
}
