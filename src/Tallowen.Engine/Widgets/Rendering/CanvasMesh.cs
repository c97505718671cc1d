/*
 * Gathers the quads of the ordered graphics into one vertex array and a list of batches. Update
 * brings the order up to date, compares version numbers and, if one differs, rebuilds everything
 * from the start of both arrays. Add places and tints the vertices of one graphic, snaps sharp
 * runs to pixels and passes each run to AddBatch, which joins it to the previous batch where it
 * can.
 */
namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>
/// All quads of a canvas in drawing order: four corners each, lower left first, clockwise. Renewed only when something has changed,
/// without taking memory once it has grown.
/// </summary>
public sealed class CanvasMesh
{
    private CanvasVertex[] vertices = new CanvasVertex[1024];
    private CanvasBatch[] batches = new CanvasBatch[16];
    private int vertexCount;
    private int batchCount;
    /// <summary>
    /// No order version equals -1, so the first Update always builds.
    /// </summary>
    private int orderVersion = -1;
    private int arrivals = -1;
    private int sheetVersion = -1;

    /// <summary>
    /// A view of the array itself: the next Update may overwrite it or move on to a larger array.
    /// </summary>
    public ReadOnlySpan<CanvasVertex> Vertices => vertices.AsSpan(0, vertexCount);

    public ReadOnlySpan<CanvasBatch> Batches => batches.AsSpan(0, batchCount);

    /// <summary>Something of it is still being painted.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>Grows with each change, so that the renderer uploads it again.</summary>
    public int Version { get; private set; }

    internal void Update(CanvasOrder order)
    {
        var sheets = PictureSheets.Instance;
        sheets.Collect();
        order.Update();
        // Arrivals count only while something is waiting, so a finished canvas isn't rebuilt for
        // pictures that others asked for.
        if (order.Version == orderVersion && sheets.Version == sheetVersion && !(IsWaiting && sheets.Arrivals != arrivals)) return;

        (vertexCount, batchCount, IsWaiting) = (0, 0, false);
        foreach (ref readonly var item in order.Items)
        {
            var mesh = item.Graphic.Mesh(sheets, item.HasRim);
            IsWaiting |= mesh.IsWaiting;
            Add(mesh, item);
        }

        (orderVersion, sheetVersion, arrivals) = (order.Version, sheets.Version, sheets.Arrivals);
        Version++;
    }

    /// <summary>
    /// Works on each of the four bytes and rounds down: 200 tinted by 128 gives 25600 / 255 = 100.
    /// </summary>
    private static uint Multiply(uint color, uint tint)
    {
        if (tint == uint.MaxValue) return color;
        uint result = 0;
        for (var shift = 0; shift < 32; shift += 8) result |= (((color >> shift) & 255) * ((tint >> shift) & 255) / 255) << shift;
        return result;
    }

    private void Add(GraphicMesh mesh, in CanvasItem item)
    {
        var source = mesh.Vertices;
        while (vertices.Length < vertexCount + source.Length) Array.Resize(ref vertices, vertices.Length * 2);
        // Sliced only after the growth above, since Resize replaces the array and an earlier slice
        // would write into the old one.
        var target = vertices.AsSpan(vertexCount, source.Length);
        var tint = item.Tint.ToPixel();
        for (var i = 0; i < source.Length; i++)
        {
            ref readonly var vertex = ref source[i];
            target[i] = new CanvasVertex(Vector2.Transform(vertex.Position, item.At), vertex.Uv, Multiply(vertex.Color, tint));
        }

        // True for a pure shift; scaled or turned graphics keep their exact positions.
        var isUpright = item.At is { M11: 1, M12: 0, M21: 0, M22: 1 };
        foreach (ref readonly var run in mesh.Runs)
        {
            if (run.IsSharp && isUpright) Sharpen(target.Slice(run.Start * 4, run.Count * 4));
            // Runs count in quads, vertices in corners: with 40 vertices before it, a run starting
            // at 2 begins at quad 12. That is why vertexCount is raised only after the loop.
            AddBatch(run.Texture, item.Clip, (vertexCount / 4) + run.Start, run.Count);
        }

        vertexCount += source.Length;
    }

    /// <summary>Moves each quad by less than a pixel, onto whole ones.</summary>
    private static void Sharpen(Span<CanvasVertex> quads)
    {
        var scale = Display.Scale;
        for (var i = 0; i < quads.Length; i += 4)
        {
            // The first corner sets the step for all four, so the size stays. At scale 2, x = 10.3
            // is pixel 20.6, rounds to 21 and moves by 0.2.
            var corner = quads[i].Position * scale;
            var step = (new Vector2(MathF.Round(corner.X), MathF.Round(corner.Y)) - corner) / scale;
            for (var k = i; k < i + 4; k++) quads[k] = quads[k] with { Position = quads[k].Position + step };
        }
    }

    private void AddBatch(Texture texture, Area clip, int start, int count)
    {
        // Looks only at the last batch, because joining an earlier one would change the drawing
        // order: textures A, B, A make three batches. Adding up counts relies on the new quads
        // following directly on the last.
        if (batchCount > 0 && batches[batchCount - 1] is var last && last.Texture == texture && last.Clip == clip)
        {
            batches[batchCount - 1] = last with { Count = last.Count + count };
            return;
        }

        if (batchCount == batches.Length) Array.Resize(ref batches, batchCount * 2);
        batches[batchCount++] = new CanvasBatch(texture, clip, start, count);
    }
}
