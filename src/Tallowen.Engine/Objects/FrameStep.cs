namespace Tallowen.Engine.Objects;

/// <summary>The steps of a frame that call components.</summary>
internal enum FrameStep
{
    Begin,
    Update,
    Animate,
    Late,
}
