namespace Tallowen.Engine.Widgets;

/// <summary>Remembers which definition a screen was made from, so that it can be made anew while its code is edited.</summary>
public sealed class ScreenRoot : Component
{
    public required ScreenDefinition definition;

    /// <summary>Puts a fresh screen in the place of this one.</summary>
    public void Rebuild()
    {
        if (Owner.Parent is not { } parent) return;
        var (index, active) = (Owner.Index, Owner.Active);
        Owner.Destroy();
        definition.Make(parent, active).Index = index;
    }
}
