using Tallowen.Engine.Art;

namespace Tallowen.Engine.Animation;

/// <summary>A scene object that curves move: a door, a panel, a platform. Only what the curves know of is written.</summary>
internal sealed class AnimatedObject(SceneObject target)
{
    private bool turns, shifts, scales, fades;
    private Vector3 position, scale;
    private Quaternion rotation;
    private Group? group;
    private float alpha;

    public SceneObject Target => target;

    private Vector3 Position
    {
        get => target.Rect is { } rect ? new(rect.AnchoredPosition, target.Position.Z) : target.Position;
        set
        {
            if (target.Rect is not { } rect) target.Position = value;
            else rect.AnchoredPosition = new(value.X, value.Y);
        }
    }

    public void Use(Channel channel)
    {
        turns |= channel <= Channel.Z;
        shifts |= channel is >= Channel.ShiftX and <= Channel.ShiftZ;
        scales |= channel is Channel.Stretch or Channel.Size;
        fades |= channel == Channel.Fade;
    }

    /// <summary>Notes how it stands without any clip.</summary>
    public void Rest()
    {
        (position, rotation, scale) = (Position, target.Rotation, target.Scale);
        group = fades ? target.Get<Group>() : null;
        alpha = group?.Alpha ?? 1;
    }

    public void Reset()
    {
        if (shifts) Position = position;
        if (turns) target.Rotation = rotation;
        if (scales) target.Scale = scale;
        if (group is not null) group.Alpha = alpha;
    }

    public void Apply(CurveMix mix, int index)
    {
        if (shifts) Position = position + mix.Shifts[index];
        if (turns) target.Rotation = rotation * Maths.Rotation(mix.Turns[index]);
        if (scales)
        {
            float tall = 1 + mix.Stretches[index], wide = 1 / MathF.Sqrt(tall);
            target.Scale = scale * new Vector3(wide, tall, wide) * (1 + mix.Sizes[index]);
        }

        if (group is not null) group.Alpha = Maths.Clamp01(alpha + mix.Fades[index]);
    }
}
