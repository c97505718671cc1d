using System.Runtime.CompilerServices;

namespace Tallowen.Engine.Art;

/// <summary>
/// A movement as text. First line: seconds, then "loop" or "once". Then one bone or scene object a line:
/// <c>legL x 0:-62 .5:48 | z 0:3</c> (channel, time:value; times run 0..1; x y z = degrees, px py pz = offset, s = stretch).
/// For scene objects also size and a = opacity, both as a difference from rest; <c>.</c> is the animator's own object.
/// <c>legR = legL +.5</c> copies all curves mirrored and half a cycle later.
/// <c>! .5 PlayFx Dust</c> sends a message with a text at that time.
/// </summary>
public sealed class Clip
{
    private readonly ClipTrack[] tracks;
    private readonly ClipEvent[] events;

    /// <param name="text">See the class.</param>
    /// <param name="name">The field that it is kept in, unless told otherwise.</param>
    public Clip(string text, [CallerMemberName] string name = "")
    {
        Name = name;
        var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var head = lines[0].Split(' ');
        (Seconds, Loops) = (Rig.Number(head[0]), head[1] == "loop");
        if (Loops && Seconds <= 0) throw new FormatException($"{name} can't loop without a length");
        var found = new List<ClipTrack>();
        var sent = new List<ClipEvent>();
        foreach (var line in lines.Skip(1))
        {
            var word = line.Split(' ', 4, StringSplitOptions.RemoveEmptyEntries);
            if (word[0] == "!") sent.Add(new(Rig.Number(word[1]) * Seconds, word[2], word.Length > 3 ? word[3] : ""));
            else if (word[1] == "=")
                found.AddRange([.. found.Where(t => t.Target == word[2]).Select(t => Mirror(t, word[0], word.Length > 3 ? Rig.Number(word[3]) : 0))]);
            else found.AddRange(line[word[0].Length..].Split('|').Select(part => Read(word[0], part)));
        }

        tracks = [.. found];
        events = [.. sent.OrderBy(e => e.Time)];
    }

    /// <summary>What overrides call it.</summary>
    public string Name { get; }

    public float Seconds { get; }

    public bool Loops { get; }

    public ReadOnlySpan<ClipTrack> Tracks => tracks;

    /// <summary>In the order of their times.</summary>
    public ReadOnlySpan<ClipEvent> Events => events;

    private ClipTrack Read(string target, string part)
    {
        var word = part.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var channel = word[0] switch
        {
            "x" => Channel.X,
            "y" => Channel.Y,
            "z" => Channel.Z,
            "px" => Channel.ShiftX,
            "py" => Channel.ShiftY,
            "pz" => Channel.ShiftZ,
            "s" => Channel.Stretch,
            "size" => Channel.Size,
            "a" => Channel.Fade,
            _ => throw new FormatException($"No channel '{word[0]}' for '{target}'"),
        };
        return new(target, channel, [.. word.Skip(1).Select(k => k.Split(':')).Select(k => new Vector2(Rig.Number(k[0]), Rig.Number(k[1])))], Loops);
    }

    private ClipTrack Mirror(ClipTrack track, string target, float shift)
    {
        var sign = track.Channel is Channel.Y or Channel.Z or Channel.ShiftX ? -1 : 1;
        Vector2[] keys = [.. track.Keys.ToArray().Select(k => new Vector2((k.X + shift) % 1, k.Y * sign)).OrderBy(k => k.X)];
        return new(target, track.Channel, keys, Loops);
    }
}
