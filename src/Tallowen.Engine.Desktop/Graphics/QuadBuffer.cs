using Raylib_cs;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Quads that change with the picture: four corners each, in turn around the edge. It grows with what it is given.</summary>
/// <param name="position">Floats of a position, which comes first; two floats of the texture and four bytes of colour follow.</param>
internal sealed unsafe class QuadBuffer<T>(int position) : IDisposable
    where T : unmanaged
{
    // As many as 16-bit indices reach.
    private const int Most = 16384;

    private uint array;
    private uint corners;
    private uint indices;
    private int room;

    public void Upload(ReadOnlySpan<T> data)
    {
        if (data.Length == 0) return;
        if (data.Length > room && room < Most * 4) Grow(Math.Min(Most, Math.Max(64, data.Length / 2)));
        fixed (T* first = data) Rlgl.UpdateVertexBuffer(corners, first, Math.Min(data.Length, room) * sizeof(T), 0);
    }

    public void Draw(int start, int count)
    {
        count = Math.Min(count, (room / 4) - start);
        if (count <= 0) return;
        Rlgl.EnableVertexArray(array);

        // The offset is counted in indices.
        Rlgl.DrawVertexArrayElements(start * 6, count * 6, null);
    }

    public void Dispose()
    {
        if (room == 0) return;
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(corners);
        Rlgl.UnloadVertexBuffer(indices);
        room = 0;
    }

    private static void Attribute(uint place, int size, int kind, bool normalised, int offset)
    {
        Rlgl.SetVertexAttribute(place, size, kind, normalised, sizeof(T), offset);
        Rlgl.EnableVertexAttribute(place);
    }

    private void Grow(int quads)
    {
        Dispose();
        room = quads * 4;
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        corners = Rlgl.LoadVertexBuffer(null, room * sizeof(T), true);
        Attribute(0, position, 0x1406, false, 0);
        Attribute(1, 2, 0x1406, false, position * 4);
        Attribute(3, 4, 0x1401, true, (position * 4) + 8);
        var order = new ushort[quads * 6];
        for (var i = 0; i < order.Length; i++) order[i] = (ushort)((i / 6 * 4) + (i % 6 is var k && k < 3 ? k : (k - 1) % 4));
        fixed (ushort* first = order) indices = Rlgl.LoadVertexBufferElement(first, order.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }
}
