using System.Runtime.InteropServices;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>A corner of something that fills the picture.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
internal readonly record struct FlatCorner(Vector2 Position, Vector2 Uv, uint Colour);
