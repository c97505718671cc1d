namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>A thing without bones, as one picture needs it.</summary>
internal readonly record struct Copy(GpuModel Model, Look Look, Placed Place, float Distance, GpuMesh.Part Part, int Sorting, bool CastsShadow);
