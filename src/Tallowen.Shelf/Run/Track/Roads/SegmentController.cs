namespace Tallowen.Run.Track.Roads;

/// <summary>Gives the scenery of a stretch of road another look.</summary>
public sealed class SegmentController : Component
{
    private readonly List<AppearanceController> looks = [];

    public void RandomAppearance()
    {
        looks.Clear();
        Owner.GetAllBelow(looks, activeOnly: true);
        foreach (var look in looks) look.Init();
    }
}
