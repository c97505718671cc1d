using System.Runtime.InteropServices;
using Raylib_cs;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>A mesh on the graphics card.</summary>
internal sealed unsafe class GpuMesh : IDisposable
{
    private const int Float = 0x1406;
    private const int Byte = 0x1401;
    private const int SignedByte = 0x1400;

    private readonly uint array;
    private readonly uint corners;
    private readonly uint indices;
    private readonly int count;

    public GpuMesh(MeshData mesh)
    {
        var packed = new Corner[mesh.Positions.Length];
        for (var i = 0; i < packed.Length; i++)
        {
            var normal = mesh.Normals[i] * 127;
            packed[i] = new Corner
            {
                Position = mesh.Positions[i], Uv = mesh.Uvs[i], Extra = mesh.Extra?[i] ?? default, Colour = MemoryMarshal.Cast<byte, uint>(mesh.Colours)[i],
                Normal = (byte)(sbyte)normal.X | ((uint)(byte)(sbyte)normal.Y << 8) | ((uint)(byte)(sbyte)normal.Z << 16),
            };
        }

        count = mesh.Indices.Length;
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (Corner* first = packed) corners = Rlgl.LoadVertexBuffer(first, packed.Length * sizeof(Corner), false);
        Attribute(0, 3, Float, false, 0);
        Attribute(1, 2, Float, false, 12);
        Attribute(2, 3, SignedByte, true, 20);
        Attribute(3, 4, Byte, true, 24);
        Attribute(4, 4, Float, false, 28);
        fixed (ushort* first = mesh.Indices) indices = Rlgl.LoadVertexBufferElement(first, count * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    public int TriangleCount => count / 3;

    /// <summary>Once, as the bones say.</summary>
    public void Draw()
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayElements(0, count, null);
    }

    /// <summary>Many copies at once, as the buffer of places says.</summary>
    public void Draw(PlaceBuffer places, int first, int copies)
    {
        Rlgl.EnableVertexArray(array);
        places.Bind(first);
        Rlgl.DrawVertexArrayElementsInstanced(0, count, null, copies);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(corners);
        Rlgl.UnloadVertexBuffer(indices);
    }

    private static void Attribute(uint place, int size, int kind, bool normalised, int offset)
    {
        Rlgl.SetVertexAttribute(place, size, kind, normalised, sizeof(Corner), offset);
        Rlgl.EnableVertexAttribute(place);
    }

    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    private struct Corner
    {
        public Vector3 Position;
        public Vector2 Uv;
        public uint Normal;
        public uint Colour;
        public Vector4 Extra;
    }
}
