using Raylib_cs;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Quads that change with each picture: four corners each, in turn around the edge.</summary>
internal sealed unsafe class QuadBuffer<T>
    where T : unmanaged
{
    /// <summary>As many as 16-bit indices reach.</summary>
    public const int Most = 16384;

    private readonly uint array;
    private readonly uint corners;

    /// <param name="position">Floats of a position, which comes first; two floats of the texture and four bytes of colour follow.</param>
    public QuadBuffer(int position)
    {
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        corners = Rlgl.LoadVertexBuffer(null, Most * 4 * sizeof(T), true);
        Attribute(0, position, 0x1406, false, 0);
        Attribute(1, 2, 0x1406, false, position * 4);
        Attribute(3, 4, 0x1401, true, (position * 4) + 8);
        var indices = new ushort[Most * 6];
        for (var i = 0; i < Most; i++)
            for (var k = 0; k < 6; k++) indices[(i * 6) + k] = (ushort)((i * 4) + (k < 3 ? k : (k - 1) % 4));
        fixed (ushort* first = indices) _ = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    public void Upload(ReadOnlySpan<T> data)
    {
        if (data.Length == 0) return;
        fixed (T* first = data) Rlgl.UpdateVertexBuffer(corners, first, Math.Min(data.Length, Most * 4) * sizeof(T), 0);
    }

    public void Draw(int start, int count)
    {
        count = Math.Min(count, Most - start);
        if (count <= 0) return;
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayElements(start * 6, count * 6, null);
    }

    private static void Attribute(uint place, int size, int kind, bool normalised, int offset)
    {
        Rlgl.SetVertexAttribute(place, size, kind, normalised, sizeof(T), offset);
        Rlgl.EnableVertexAttribute(place);
    }
}
