namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>A thing with bones, as one picture needs it.</summary>
internal readonly record struct Figure(GpuModel Model, Look Look, SkinnedPart Part, Matrix4x4 At, float Shade, float Distance);
