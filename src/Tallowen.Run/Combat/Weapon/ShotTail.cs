namespace Tallowen.Run.Combat.Weapon;

/// <summary>A band of light behind a shot, no longer than the way it has come; it looks the same at any number of pictures a second.</summary>
[Order(FrameOrder.Followers)]
public sealed class ShotTail : Component
{
    public float length = 3;
    public float width = 0.34f;
    public Color color = Color.Hex(FightPictures.Yours);

    private LineRenderer glow = null!;
    private LineRenderer core = null!;
    private Vector3 start;

    protected override void OnCreate()
    {
        glow = Owner.Add(Band(width, color with { A = 0.85f }));
        core = Owner.Add(Band(width * 0.45f, Color.White));
    }

    protected override void OnActivate()
    {
        start = Owner.WorldPosition;
        Show();
    }

    protected override void OnLateUpdate(in FrameTime time) => Show();

    private static LineRenderer Band(float width, Color color) =>
        new() { startWidth = 0, endWidth = width, startColor = color with { A = 0 }, endColor = color, points = { Vector3.Zero, Vector3.Zero } };

    private void Show()
    {
        var way = MathF.Min(length, Vector3.Distance(start, Owner.WorldPosition));
        glow.points[0] = new(0, 0, -way);
        core.points[0] = new(0, 0, -way * 0.6f);
    }
}
