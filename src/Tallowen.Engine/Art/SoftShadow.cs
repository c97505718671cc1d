using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Tallowen.Engine.Art;

/// <summary>
/// How much light reaches each corner of a model. Every triangle is a small disc that hides part of the sky from every point near it.
/// Points buried in another part go dark, which draws a soft crease where parts meet.
/// </summary>
internal sealed class SoftShadow
{
    private const int Wide = 8;
    private const int MostCells = 1 << 20;

    private readonly float reach;
    private readonly float cell;
    private readonly Vector3 min;
    private readonly int width, height, depth;

    // Discs in the order of their cells, those of one row of cells side by side; cells[i] is the first disc of cell i.
    private readonly int[] cells;
    private readonly float[] x, y, z, normalX, normalY, normalZ, area;

    public SoftShadow(List<Corner> corners, List<int> indices, float reach)
    {
        this.reach = reach;
        var count = indices.Count / 3;
        var places = new Vector3[count];
        var normals = new Vector3[count];
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        for (var i = 0; i < count; i++)
        {
            Vector3 a = corners[indices[i * 3]].Position, b = corners[indices[(i * 3) + 1]].Position, c = corners[indices[(i * 3) + 2]].Position;
            (places[i], normals[i]) = ((a + b + c) / 3, Vector3.Cross(b - a, c - a));
            (low, high) = (Vector3.Min(low, places[i]), Vector3.Max(high, places[i]));
        }

        min = low;
        cell = reach;
        var size = Vector3.Max(Vector3.Zero, high - low);
        while (((size.X / cell) + 1) * ((size.Y / cell) + 1) * ((size.Z / cell) + 1) > MostCells) cell *= 1.5f;
        (width, height, depth) = ((int)(size.X / cell) + 1, (int)(size.Y / cell) + 1, (int)(size.Z / cell) + 1);

        cells = new int[(width * height * depth) + 1];
        var at = new int[count];
        for (var i = 0; i < count; i++) cells[at[i] = CellOf(places[i])]++;
        for (int i = 0, sum = 0; i < cells.Length; i++) (cells[i], sum) = (sum, sum + cells[i]);

        (x, y, z, normalX, normalY, normalZ, area) = (Row(), Row(), Row(), Row(), Row(), Row(), Row());
        var next = cells.AsSpan().ToArray();
        for (var i = 0; i < count; i++)
        {
            var to = next[at[i]]++;
            var length = normals[i].Length();
            var normal = normals[i] / MathF.Max(length, 1e-9f);
            (x[to], y[to], z[to], area[to]) = (places[i].X, places[i].Y, places[i].Z, length / 2);
            (normalX[to], normalY[to], normalZ[to]) = (normal.X, normal.Y, normal.Z);
        }

        // Reading eight at a time may pass the last one.
        float[] Row() => new float[count + Wide];
    }

    /// <summary>1 in the open, 0 where nothing of the sky is seen.</summary>
    public float At(Vector3 corner, Vector3 normal)
    {
        var place = corner + (normal * 0.004f);
        var from = (place - min) / cell;
        int column = (int)MathF.Floor(from.X), row = (int)MathF.Floor(from.Y), layer = (int)MathF.Floor(from.Z);
        int left = Math.Max(0, column - 1), right = Math.Min(width - 1, column + 1);
        if (left > right) return 1;
        float hidden = 0;
        for (var k = Math.Max(0, layer - 1); k <= Math.Min(depth - 1, layer + 1); k++)
            for (var j = Math.Max(0, row - 1); j <= Math.Min(height - 1, row + 1); j++)
            {
                var start = ((k * height) + j) * width;
                hidden += Hidden(place, normal, cells[start + left], cells[start + right + 1]);
            }

        return MathF.Pow(MathF.Max(0, 1 - (hidden * 0.9f)), 1.15f);
    }

    // Called millions of times within the first second: half-compiled it would take most of that.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float Hidden(Vector3 place, Vector3 normal, int from, int to)
    {
        var sum = Vector256<float>.Zero;
        for (var i = from; i < to; i += Wide)
        {
            var (wayX, wayY, wayZ) = (Load(x, i) - Vector256.Create(place.X), Load(y, i) - Vector256.Create(place.Y), Load(z, i) - Vector256.Create(place.Z));
            var square = (wayX * wayX) + (wayY * wayY) + (wayZ * wayZ);
            var distance = Vector256.Sqrt(square) + Vector256.Create(1e-6f);
            var facing = (wayX * normal.X) + (wayY * normal.Y) + (wayZ * normal.Z);
            var counts = Vector256.GreaterThan(facing, distance * 0.02f) & Vector256.LessThanOrEqual(distance, Vector256.Create(reach))
                & Vector256.LessThan(Vector256<int>.Indices, Vector256.Create(to - i)).AsSingle();
            if (counts == Vector256<float>.Zero) continue;

            var size = Load(area, i);
            var seen = size * Vector256.Abs((wayX * Load(normalX, i)) + (wayY * Load(normalY, i)) + (wayZ * Load(normalZ, i)));
            var share = seen * facing * (Vector256<float>.One - (distance / reach)) / (distance * distance * ((square * MathF.PI) + size));
            sum += counts & share;
        }

        return Vector256.Sum(sum);
    }

    private static Vector256<float> Load(float[] row, int at) => Vector256.LoadUnsafe(ref row[at]);

    private int CellOf(Vector3 place)
    {
        var from = (place - min) / cell;
        return (((Math.Min((int)from.Z, depth - 1) * height) + Math.Min((int)from.Y, height - 1)) * width) + Math.Min((int)from.X, width - 1);
    }
}
