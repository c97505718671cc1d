namespace Tallowen.Engine.Collisions;

/// <summary>Makes an object a mover, or something that is hit as a whole.</summary>
public class Body : Component
{
    protected override void OnActivate() => Renew(Owner);

    protected override void OnDeactivate()
    {
        if (Owner.ActiveInScene) Renew(Owner);
    }

    /// <summary>Its colliders belong to another body now, or are met anew.</summary>
    private static void Renew(SceneObject at)
    {
        for (var collider = at.Collider; collider is not null; collider = collider.NextBeside) collider.Presence!.Renew();
        foreach (var child in at.ChildList) Renew(child);
    }
}
