namespace Tallowen.Developer.Trials;

/// <summary>Marks an object for those who build levels.</summary>
public sealed class LevelDesignerHelper : Component
{
}
