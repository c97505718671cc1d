using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>The places of all copies that one picture shows, sent to the graphics card at once.</summary>
internal sealed unsafe class PlaceBuffer
{
    private const int Float = 0x1406;
    private const uint First = 5;

    private readonly List<Placed> places = [];
    private uint buffer;
    private int room;

    public int Count => places.Count;

    public void Clear() => places.Clear();

    public void Add(in Placed place) => places.Add(place);

    public void Upload()
    {
        if (places.Count == 0) return;
        if (places.Count > room)
        {
            if (buffer != 0) Rlgl.UnloadVertexBuffer(buffer);
            room = Math.Max(256, places.Count * 2);
            buffer = Rlgl.LoadVertexBuffer(null, room * sizeof(Placed), true);
        }

        fixed (Placed* first = CollectionsMarshal.AsSpan(places)) Rlgl.UpdateVertexBuffer(buffer, first, places.Count * sizeof(Placed), 0);
    }

    /// <summary>Lets the vertex array in use read its copies from here.</summary>
    public void Bind(int from)
    {
        Rlgl.EnableVertexBuffer(buffer);
        for (uint i = 0; i < 4; i++)
        {
            Rlgl.SetVertexAttribute(First + i, i < 3 ? 4 : 1, Float, false, sizeof(Placed), (from * sizeof(Placed)) + ((int)i * 16));
            Rlgl.EnableVertexAttribute(First + i);
            Rlgl.SetVertexAttributeDivisor(First + i, 1);
        }
    }
}
