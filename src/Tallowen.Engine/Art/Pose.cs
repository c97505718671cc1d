namespace Tallowen.Engine.Art;

/// <summary>The current pose of one figure: clips are mixed in, then the bones' matrices are made once a frame.</summary>
public sealed class Pose(Rig rig)
{
    private readonly CurveMix mix = new(rig.Count);
    private readonly Matrix4x4[] places = new Matrix4x4[rig.Count], bones = new Matrix4x4[rig.Count];
    private readonly Vector2[] sways = new Vector2[rig.Count], swaySpeeds = new Vector2[rig.Count];
    private readonly Dictionary<Clip, int[]> bound = [];

    public Rig Rig => rig;

    /// <summary>From the rest pose to the current one, for skinned meshes.</summary>
    public Matrix4x4[] Bones => bones;

    /// <summary>Where each joint is now, in the model's space: for held weapons and effects.</summary>
    public ReadOnlySpan<Matrix4x4> Places => places;

    public Pose Clear()
    {
        mix.Clear();
        return this;
    }

    /// <summary>Adds a clip at a time in seconds. Weights should sum to one for each bone; with a mask only its bones take part.</summary>
    public Pose Mix(Clip clip, float seconds, float weight = 1, ReadOnlySpan<bool> mask = default)
    {
        if (!bound.TryGetValue(clip, out var targets)) bound[clip] = targets = Bind(clip.Tracks);
        mix.Mix(clip, targets, seconds, weight, mask);
        return this;
    }

    /// <summary>What is mixed in from now on only moves what the clips before have left.</summary>
    public Pose EndLayer()
    {
        mix.EndLayer();
        return this;
    }

    /// <summary>Loose bones (hair, scarf, ears) lag behind: a damped spring towards the wind and the body's motion.</summary>
    public Pose Loose(int bone, Vector2 target, float delta, float stiffness = 90, float damping = 7)
    {
        swaySpeeds[bone] += (((target - sways[bone]) * stiffness) - (swaySpeeds[bone] * damping)) * delta;
        sways[bone] += swaySpeeds[bone] * delta;
        mix.Turns[bone] += new Vector3(sways[bone].X, 0, sways[bone].Y);
        return this;
    }

    public Pose Solve()
    {
        for (var b = 0; b < rig.Count; b++)
        {
            var up = rig.Parents[b];
            float tall = 1 + mix.Stretches[b], wide = 1 / MathF.Sqrt(tall);
            var joint = up < 0 ? rig.Joints[b] : rig.Joints[b] - rig.Joints[up];
            var own = Matrix4x4.CreateScale(wide, tall, wide) * Matrix4x4.CreateFromQuaternion(Maths.Rotation(mix.Turns[b]));
            own.Translation = joint + mix.Shifts[b];
            places[b] = up < 0 ? own : own * places[up];
            bones[b] = Matrix4x4.CreateTranslation(-rig.Joints[b]) * places[b];
        }

        return this;
    }

    private int[] Bind(ReadOnlySpan<ClipTrack> tracks)
    {
        var targets = new int[tracks.Length];
        for (var i = 0; i < tracks.Length; i++) targets[i] = rig.IndexOf(tracks[i].Target);
        return targets;
    }
}
