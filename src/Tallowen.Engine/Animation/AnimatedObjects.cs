using Tallowen.Engine.Art;

namespace Tallowen.Engine.Animation;

/// <summary>The scene objects that an animator's clips name; the names of bones are left to the picture.</summary>
internal sealed class AnimatedObjects
{
    private readonly SceneObject root;
    private readonly Rig? rig;
    private readonly List<AnimatedObject> objects = [];
    private readonly Dictionary<Clip, int[]> bound = [];
    private readonly CurveMix mix;
    private bool areMoved;

    public AnimatedObjects(SceneObject root, IEnumerable<Clip> clips)
    {
        this.root = root;
        rig = root.Get<Skeleton>()?.rig;
        foreach (var clip in clips) Bind(clip);
        mix = new CurveMix(objects.Count);
        Rest();
    }

    /// <summary>Notes how all stand without any clip.</summary>
    public void Rest()
    {
        if (areMoved) return;
        foreach (var animated in objects) animated.Rest();
    }

    /// <summary>Puts all back as they stood.</summary>
    public void Reset()
    {
        if (!areMoved) return;
        foreach (var animated in objects) animated.Reset();
        areMoved = false;
    }

    /// <summary>Somebody else has put them back.</summary>
    public void Release() => areMoved = false;

    public void Apply(ReadOnlySpan<PlayingLayer> layers)
    {
        if (objects.Count == 0) return;
        areMoved = true;
        mix.Clear();
        for (var i = layers.Length - 1; i >= 0; i--)
        {
            var layer = layers[i];
            Mix(layer.Current, 1 - layer.Fade);
            if (layer.IsFading) Mix(layer.Next, layer.Fade);
            mix.EndLayer();
        }

        for (var i = 0; i < objects.Count; i++) objects[i].Apply(mix, i);
    }

    private void Mix(in PlayingState playing, float weight)
    {
        if (playing.Clip is { } clip && bound.TryGetValue(clip, out var targets)) mix.Mix(clip, targets, playing.Seconds, weight);
    }

    private void Bind(Clip clip)
    {
        if (bound.ContainsKey(clip)) return;
        var targets = new int[clip.Tracks.Length];
        for (var i = 0; i < targets.Length; i++)
        {
            var track = clip.Tracks[i];
            targets[i] = rig?.IndexOf(track.Target) >= 0 || Find(track.Target) is not { } target ? -1 : NumberOf(target);
            if (targets[i] >= 0) objects[targets[i]].Use(track.Channel);
        }

        if (targets.Any(target => target >= 0)) bound[clip] = targets;
    }

    private SceneObject? Find(string target)
    {
        if (target == ".") return root;
        return target.Contains('/') ? root.Find(target) : Named(root, target);

        static SceneObject? Named(SceneObject at, string name)
        {
            foreach (var child in at.ChildList)
                if ((child.Name == name ? child : Named(child, name)) is { } found) return found;
            return null;
        }
    }

    private int NumberOf(SceneObject target)
    {
        var index = objects.FindIndex(known => known.Target == target);
        if (index >= 0) return index;
        objects.Add(new AnimatedObject(target));
        return objects.Count - 1;
    }
}
