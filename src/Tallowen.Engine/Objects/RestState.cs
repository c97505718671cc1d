namespace Tallowen.Engine.Objects;

/// <summary>An object as it was right after its creation.</summary>
internal sealed class RestState(SceneObject owner)
{
    public readonly Vector3 Position = owner.Position;
    public readonly Place Place = owner.Rect?.Place ?? default;
    public readonly Quaternion Rotation = owner.Rotation;
    public readonly Vector3 Scale = owner.Scale;
    public readonly bool Active = owner.Active;
    public readonly int Layer = owner.Layer;
    public readonly int Sorting = owner.Sorting;

    /// <summary>What is parked below leads a life of its own.</summary>
    public readonly SceneObject[] Children = [.. owner.ChildList.Where(static child => !child.IsParked)];
    public readonly (Component Component, bool Enabled)[] Components = [.. owner.ComponentList.Select(c => (c, c.Enabled))];
}
