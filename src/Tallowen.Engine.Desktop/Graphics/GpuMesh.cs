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
    private const int HalfFloat = 0x140B;

    // Long pieces of track are drawn only as far as they are seen, in steps of so many metres.
    private const float Step = 4;
    private const float Long = 24;

    private readonly uint array;
    private readonly uint corners;

    // Bones or shades: most things have neither, and do without the memory.
    private readonly uint more;
    private readonly uint indices;
    private readonly int count;

    // The first index whose triangle lies beyond each step along z; null for short things.
    private readonly int[]? steps;
    private readonly float start;

    // Metres along z from the first to the last corner of its longest triangle.
    private readonly float longest;

    public GpuMesh(MeshData mesh)
    {
        var packed = new Corner[mesh.Positions.Length];
        for (var i = 0; i < packed.Length; i++)
        {
            var normal = mesh.Normals[i] * 127;
            packed[i] = new Corner
            {
                Position = mesh.Positions[i], Uv = mesh.Uvs[i], Colour = MemoryMarshal.Cast<byte, uint>(mesh.Colours)[i],
                Normal = (byte)(sbyte)normal.X | ((uint)(byte)(sbyte)normal.Y << 8) | ((uint)(byte)(sbyte)normal.Z << 16),
            };
        }

        count = mesh.Indices.Length;
        var order = mesh.Indices;
        if (mesh.Positions.Length > 0 && mesh.Positions.Max(p => p.Z) - (start = mesh.Positions.Min(p => p.Z)) > Long)
            (order, steps, longest) = SortAlong(mesh, start);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (Corner* first = packed) corners = Rlgl.LoadVertexBuffer(first, packed.Length * sizeof(Corner), false);
        Attribute(0, 3, Float, false, sizeof(Corner), 0);
        Attribute(1, 2, Float, false, sizeof(Corner), 12);
        Attribute(2, 3, SignedByte, true, sizeof(Corner), 20);
        Attribute(3, 4, Byte, true, sizeof(Corner), 24);
        if (mesh.Extra is { Length: > 0 } extra)
        {
            var halves = new Half[extra.Length * 4];
            for (var i = 0; i < halves.Length; i++) halves[i] = (Half)extra[i / 4][i % 4];
            fixed (Half* first = halves) more = Rlgl.LoadVertexBuffer(first, halves.Length * sizeof(Half), false);
            Attribute(4, 4, HalfFloat, false, 4 * sizeof(Half), 0);
        }

        fixed (ushort* first = order) indices = Rlgl.LoadVertexBufferElement(first, count * sizeof(ushort), false);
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
    public void Draw(PlaceBuffer places, int first, int copies, Part part)
    {
        if (part.Count == 0) return;
        Rlgl.EnableVertexArray(array);
        places.Bind(first);
        Rlgl.DrawVertexArrayElementsInstanced(part.Start, part.Count, null, copies);
    }

    public void Draw(PlaceBuffer places, int first, int copies) => Draw(places, first, copies, new(0, count));

    /// <summary>The triangles between two places along z; all of a short thing.</summary>
    public Part Between(float from, float to)
    {
        if (steps is null) return new(0, count);
        int first = steps[At(from)], last = steps[Math.Min(At(to + longest) + 1, steps.Length - 1)];
        return new(first, last - first);

        int At(float z) => Math.Clamp((int)((z - start) / Step), 0, steps.Length - 1);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(corners);
        if (more > 0) Rlgl.UnloadVertexBuffer(more);
        Rlgl.UnloadVertexBuffer(indices);
    }

    /// <summary>Puts the triangles in the order in which they begin along z, and notes where each step begins.</summary>
    private static (ushort[] Indices, int[] Steps, float Longest) SortAlong(MeshData mesh, float start)
    {
        var own = new int[mesh.Indices.Length / 3];
        var longest = 0f;
        for (var i = 0; i < own.Length; i++)
        {
            // A triangle counts where it ends, so that what is dropped behind the camera is wholly behind it.
            float a = Z(i * 3), b = Z((i * 3) + 1), c = Z((i * 3) + 2), end = MathF.Max(a, MathF.Max(b, c));
            longest = MathF.Max(longest, end - MathF.Min(a, MathF.Min(b, c)));
            own[i] = (int)((end - start) / Step);
        }

        var steps = new int[own.Max() + 2];
        foreach (var step in own) steps[step + 1] += 3;
        for (var step = 1; step < steps.Length; step++) steps[step] += steps[step - 1];

        var order = new ushort[mesh.Indices.Length];
        var next = steps.AsSpan().ToArray();
        for (var i = 0; i < own.Length; i++)
        {
            mesh.Indices.AsSpan(i * 3, 3).CopyTo(order.AsSpan(next[own[i]]));
            next[own[i]] += 3;
        }

        return (order, steps, longest);

        float Z(int index) => mesh.Positions[mesh.Indices[index]].Z;
    }

    private static void Attribute(uint place, int size, int kind, bool normalised, int step, int offset)
    {
        Rlgl.SetVertexAttribute(place, size, kind, normalised, step, offset);
        Rlgl.EnableVertexAttribute(place);
    }

    /// <summary>A row of indices.</summary>
    internal readonly record struct Part(int Start, int Count);

    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    private struct Corner
    {
        public Vector3 Position;
        public Vector2 Uv;
        public uint Normal;
        public uint Colour;
    }
}
