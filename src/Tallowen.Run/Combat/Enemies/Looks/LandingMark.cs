namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Shows where something will come down: a broken ring while that may still change, then a closed one that fills.</summary>
public sealed class LandingMark : Component
{
    public required RoadMark seek;
    public required RoadMark spot;
    public required RoadMark core;

    private const float Width = 2.4f;
    private static readonly Engine.Art.MeshData Round = RoadMark.Strip(Width, -Width / 2, Width / 2);

    public static LandingMark Build(SceneObject parent)
    {
        var seek = RoadMark.Build(FightPictures.Seek, Round, 1);
        var spot = RoadMark.Build(FightPictures.Spot, Round, 2);
        var core = RoadMark.Build(FightPictures.SpotCore, Round, 3);
        var mark = new LandingMark { seek = seek.Get<RoadMark>()!, spot = spot.Get<RoadMark>()!, core = core.Get<RoadMark>()! };
        parent.Hang(new SceneObject("Landing") { Components = [mark], Children = [seek, spot, core] });
        return mark;
    }

    /// <param name="at">On the road, in the world.</param>
    /// <param name="isSettled">It comes down there whatever the runner does.</param>
    /// <param name="share">Of the time until then.</param>
    public void Show(Vector3 at, bool isSettled, float share)
    {
        Owner.WorldPosition = at;
        Owner.WorldRotation = Quaternion.Identity;
        (seek.IsOn, spot.IsOn, core.IsOn) = (!isSettled, isSettled, isSettled);
        var size = 0.15f + (0.85f * Maths.Clamp01(share));
        core.Owner.Scale = new(size, 1, size);
    }

    public void Hide() => seek.IsOn = spot.IsOn = core.IsOn = false;
}
