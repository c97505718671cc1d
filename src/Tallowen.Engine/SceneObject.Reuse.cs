/*
 * Puts a pooled tree back into the state held in rest: the children, components and values it was
 * built with. EndLife raises Life, which empties each Ref taken earlier, and fetches parts that
 * were moved elsewhere. Restore resets values from the top down, and ReuseComponents wakes the
 * components. Without a rest, only Life changes; destroyed parts are skipped.
 */
using Tallowen.Engine.Objects;

namespace Tallowen.Engine;

/// <content>Second lives for pooled objects: all is put back as it was after creation.</content>
public sealed partial class SceneObject
{
    private RestState? rest;

    /// <summary>Ends the life of all that was built with this object; what was hung below it later keeps its own.</summary>
    private void EndLife()
    {
        Life++;
        if (rest is null) return;
        foreach (var child in rest.Children)
        {
            if (child.IsDestroyed) continue;
            TakeBack(child);
            child.EndLife();
        }
    }

    private void TakeBack(SceneObject child)
    {
        if (child.Parent == this) return;
        // If this object now hangs somewhere below the child, taking the child back would close a
        // circle, so this object is cut loose first.
        for (var above = Parent; above is not null; above = above.Parent)
        {
            if (above != child) continue;
            // The part carries the whole by now.
            SetParent(null, keepWorldPose: false);
            break;
        }

        child.SetParent(this, keepWorldPose: false);
    }

    private void Restore(bool isRoot)
    {
        if (rest is null) return;
        if (Rect is not null) Rect.Place = rest.Place;
        else Position = rest.Position;
        (Rotation, Scale) = (rest.Rotation, rest.Scale);
        (Layer, Sorting) = (rest.Layer, rest.Sorting);
        // The root's own Active is left to whoever takes the copy.
        if (!isRoot) Active = rest.Active;
        foreach (var (component, enabled) in rest.Components)
            if (!component.IsDestroyed) component.Enabled = enabled;
        var place = 0;
        foreach (var child in rest.Children)
        {
            if (child.IsDestroyed) continue;
            TakeBack(child);
            // Living built children move to the front in their built order: of A, B and C with B
            // destroyed, A gets 0 and C gets 1, ahead of later additions.
            if (children[place] != child) child.Index = place;
            place++;
            child.Restore(isRoot: false);
        }
    }

    private void ReuseComponents()
    {
        if (World is null || rest is null) return;
        var built = World.Borrow();
        AddBuilt(built);
        World.Sort(built);
        foreach (var component in built) component.Restore();
        // A second pass, so that no Reuse callback meets a component not yet restored.
        foreach (var component in built) component.Call(Callback.Reuse);
        World.Return(built);
    }

    private void AddBuilt(List<Component> built)
    {
        // Needs rest to be set, here and in each living child.
        foreach (var (component, _) in rest!.Components)
            if (!component.IsDestroyed) built.Add(component);
        foreach (var child in rest.Children)
            if (!child.IsDestroyed) child.AddBuilt(built);
    }
}
