namespace Tallowen.Run.Presentation.Effects;

/// <summary>Keeps a thing that is used again from drawing a trail from its old place.</summary>
public sealed class TrailClear : Component
{
    private readonly List<Trail> trails = [];

    protected override void OnActivate()
    {
        trails.Clear();
        Owner.GetAllBelow(trails, activeOnly: true);
        foreach (var trail in trails) trail.Clear();
    }
}
