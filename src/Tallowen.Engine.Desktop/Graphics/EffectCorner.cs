using System.Runtime.InteropServices;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>A corner of a particle, sprite or band, relative to the eye; its colour is multiplied by its alpha.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
internal readonly record struct EffectCorner(Vector3 Position, Vector2 Uv, uint Colour);
