namespace Tallowen.Engine.Collisions;

/// <summary>The upright boxes around all colliders, side by side, so that many are compared at once.</summary>
internal sealed class BoxTable
{
    private readonly float[][] sides = [[], [], [], [], [], []];
    private int[] found = new int[64];

    public int Count { get; private set; }

    public int Add()
    {
        if (Count + Vector<float>.Count > sides[0].Length)
            for (var i = 0; i < sides.Length; i++) Array.Resize(ref sides[i], Math.Max(64, sides[i].Length * 2));
        return Count++;
    }

    /// <summary>The last box takes the free place.</summary>
    public void Remove(int slot)
    {
        Count--;
        foreach (var side in sides) side[slot] = side[Count];
    }

    public void Set(int slot, Vector3 min, Vector3 max)
    {
        (sides[0][slot], sides[1][slot], sides[2][slot]) = (min.X, min.Y, min.Z);
        (sides[3][slot], sides[4][slot], sides[5][slot]) = (max.X, max.Y, max.Z);
    }

    public (Vector3 Min, Vector3 Max) Get(int slot) =>
        (new(sides[0][slot], sides[1][slot], sides[2][slot]), new(sides[3][slot], sides[4][slot], sides[5][slot]));

    /// <summary>The slots whose boxes touch this one, in rising order; good until the next search.</summary>
    public ReadOnlySpan<int> Touching(Vector3 min, Vector3 max)
    {
        if (found.Length < Count) Array.Resize(ref found, Count * 2);
        float[] minX = sides[0], minY = sides[1], minZ = sides[2], maxX = sides[3], maxY = sides[4], maxZ = sides[5];
        Vector<float> toX = new(max.X), toY = new(max.Y), toZ = new(max.Z), fromX = new(min.X), fromY = new(min.Y), fromZ = new(min.Z);
        var count = 0;
        for (var i = 0; i < Count; i += Vector<float>.Count)
        {
            var touches = Vector.LessThanOrEqual(new Vector<float>(minZ, i), toZ) & Vector.GreaterThanOrEqual(new Vector<float>(maxZ, i), fromZ);
            if (touches == Vector<int>.Zero) continue;
            touches &= Vector.LessThanOrEqual(new Vector<float>(minX, i), toX) & Vector.GreaterThanOrEqual(new Vector<float>(maxX, i), fromX)
                & Vector.LessThanOrEqual(new Vector<float>(minY, i), toY) & Vector.GreaterThanOrEqual(new Vector<float>(maxY, i), fromY);
            if (touches == Vector<int>.Zero) continue;
            for (var lane = 0; lane < Vector<float>.Count && i + lane < Count; lane++)
                if (touches[lane] != 0) found[count++] = i + lane;
        }

        return found.AsSpan(0, count);
    }
}
