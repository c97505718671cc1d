namespace Tallowen.Engine.Art;

/// <summary>One corner of a finished mesh; its tint is already shaded by baked occlusion.</summary>
public record struct Corner(Vector3 Position, Vector3 Normal, Vector3 Tint, float Gloss, Vector2 Uv, byte BoneA, byte BoneB, float Share);
