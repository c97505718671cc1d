using System.Globalization;

namespace Tallowen.Engine.Art;

/// <summary>
/// Bones as text, one a line: name, parent, then x y z of the joint. At rest the figure faces +z with hanging arms and
/// no bone is turned, so all angles are about its own axes. A bone ending in R gets its twin on the left by itself.
/// </summary>
public sealed class Rig
{
    private readonly Dictionary<string, int> places = [];
    private readonly List<string> names = [];
    private readonly List<int> parents = [];
    private readonly List<Vector3> joints = [];

    public Rig(string text, float size = 1)
    {
        foreach (var line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var word = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var joint = new Vector3(Number(word[2]), Number(word[3]), Number(word[4])) * size;
            Add(word[0], word[1], joint);
            if (word[0].EndsWith('R')) Add(Twin(word[0]), Twin(word[1]), joint * new Vector3(-1, 1, 1));
        }
    }

    public int Count => names.Count;

    public IReadOnlyList<string> Names => names;

    /// <summary>The bone each one hangs on, -1 for the first.</summary>
    public IReadOnlyList<int> Parents => parents;

    /// <summary>The joints at rest, in the model's space.</summary>
    public IReadOnlyList<Vector3> Joints => joints;

    public Vector3 this[string bone] => joints[Find(bone)];

    public int Find(string bone) => places.TryGetValue(bone, out var i) ? i : throw new KeyNotFoundException($"No bone '{bone}'");

    /// <summary>The bone's number, or -1.</summary>
    public int IndexOf(string bone) => places.GetValueOrDefault(bone, -1);

    /// <summary>The same bone on the other side of the body.</summary>
    public static string Twin(string bone) =>
        bone.EndsWith('L') ? bone[..^1] + "R" : bone.EndsWith('R') ? bone[..^1] + "L" : bone;

    internal static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private void Add(string name, string parent, Vector3 joint)
    {
        places[name] = names.Count;
        names.Add(name);
        parents.Add(parent == "-" ? -1 : places[parent]);
        joints.Add(joint);
    }
}
