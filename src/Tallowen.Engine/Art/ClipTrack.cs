namespace Tallowen.Engine.Art;

/// <summary>One curve of a clip: a bone or scene object, what changes, and its keys over the clip's time from 0 to 1.</summary>
public sealed class ClipTrack(string target, Channel channel, Vector2[] keys, bool loops)
{
    public string Target => target;

    public Channel Channel => channel;

    /// <summary>Time and value.</summary>
    public ReadOnlySpan<Vector2> Keys => keys;

    /// <summary>Smooth curve through the keys; the slope at a key is limited so that holds stay flat.</summary>
    public float At(float time)
    {
        var n = keys.Length;
        if (n == 1) return keys[0].Y;
        if (!loops && time <= keys[0].X) return keys[0].Y;
        if (!loops && time >= keys[n - 1].X) return keys[n - 1].Y;
        var i = n - 1;
        while (i >= 0 && keys[i].X > time) i--;
        Vector2 a = Key(i), b = Key(i + 1);
        float span = MathF.Max(b.X - a.X, 1e-5f), x = (time - a.X) / span, d = b.Y - a.Y;
        float from = Slope(Key(i - 1), a, b) * span, to = Slope(a, b, Key(i + 2)) * span;
        return a.Y + (x * (from + (x * ((3 * d) - (2 * from) - to + (x * (from + to - (2 * d)))))));
    }

    private Vector2 Key(int i)
    {
        var n = keys.Length;
        if (!loops) return keys[Math.Clamp(i, 0, n - 1)];
        var key = keys[((i % n) + n) % n];
        return new Vector2(key.X + MathF.Floor((float)i / n), key.Y);
    }

    private static float Slope(Vector2 p, Vector2 q, Vector2 r)
    {
        float left = (q.Y - p.Y) / MathF.Max(q.X - p.X, 1e-4f), right = (r.Y - q.Y) / MathF.Max(r.X - q.X, 1e-4f);
        return left * right <= 0 ? 0 : 2 * left * right / (left + right);
    }
}
