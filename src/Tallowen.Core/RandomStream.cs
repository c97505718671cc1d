namespace Tallowen.Core;

/// <summary>Repeatable chance: the same seed gives the same numbers on every machine.</summary>
public sealed class RandomStream
{
    private ulong state;

    public RandomStream(int seed, int stream = 0)
    {
        state = ((ulong)(uint)seed << 32) ^ ((ulong)(uint)stream * 0x9E3779B97F4A7C15);
        NextBits();
    }

    /// <summary>From 0 to just below 1.</summary>
    public float Value => (NextBits() >> 40) / (float)(1 << 24);

    /// <summary>A whole number from a to b without b; a when both are equal.</summary>
    public int Next(int a, int b) => b <= a ? a : (int)(a + (long)(NextBits() % (ulong)((long)b - a)));

    /// <summary>A whole number from 0 to count without count.</summary>
    public int Next(int count) => Next(0, count);

    /// <summary>A number from a to b, both ends possible.</summary>
    public float Between(float a, float b) => a + ((b - a) * (float)((NextBits() >> 40) / (double)((1 << 24) - 1)));

    public bool Chance(float share) => Value < share;

    public Vector3 InSphere()
    {
        while (true)
        {
            var point = new Vector3(Between(-1, 1), Between(-1, 1), Between(-1, 1));
            if (point.LengthSquared() <= 1) return point;
        }
    }

    public Vector2 InCircle()
    {
        while (true)
        {
            var point = new Vector2(Between(-1, 1), Between(-1, 1));
            if (point.LengthSquared() <= 1) return point;
        }
    }

    /// <summary>A direction of length 1.</summary>
    public Vector3 Direction()
    {
        while (true)
        {
            var point = InSphere();
            if (point.LengthSquared() > 0.0001f) return Vector3.Normalize(point);
        }
    }

    public void Shuffle<T>(IList<T> items)
    {
        for (var i = items.Count - 1; i > 0; i--)
        {
            var other = Next(0, i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }

    public T Pick<T>(IReadOnlyList<T> items) => items[Next(0, items.Count)];

    /// <summary>Picks one and takes it out of the list.</summary>
    public T Draw<T>(List<T> items)
    {
        var index = Next(0, items.Count);
        var drawn = items[index];
        items.RemoveAt(index);
        return drawn;
    }

    private ulong NextBits()
    {
        state += 0x9E3779B97F4A7C15;
        var z = state;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
