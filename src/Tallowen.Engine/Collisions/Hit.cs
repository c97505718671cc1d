namespace Tallowen.Engine.Collisions;

/// <summary>What a cast has met.</summary>
public readonly record struct Hit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);
