namespace Tallowen.Run.Player;

/// <summary>Lies on the road where the runner will come down who was thrown into the air.</summary>
[Order(FrameOrder.Followers)]
public sealed class FlightMark : Component
{
    private const float Height = 0.06f;
    private const float TurnsPerSecond = 0.4f;

    /// <summary>Lies flat and turns.</summary>
    public required SceneObject shown;

    public static SceneObject Build()
    {
        var ring = new SceneObject("Ring")
        {
            Active = false,
            Components = [new SpriteRenderer { sprite = Sprite.Named(EffectPictures.Ring.Name), size = new(2.2f), tint = Color.Hex("#FFF6C8") }],
        };
        return new SceneObject("FlightMark") { Components = [new FlightMark { shown = ring }], Children = [ring] };
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        var landing = PlayerController.Instance?.Landing;
        if (shown.Active != landing is not null) shown.Active = landing is not null;
        if (landing is not { } place) return;
        shown.WorldPosition = place + new Vector3(0, Height, 0);
        shown.Angles = new(90, 0, (float)(time.Time * TurnsPerSecond % 1) * 360);
    }
}
