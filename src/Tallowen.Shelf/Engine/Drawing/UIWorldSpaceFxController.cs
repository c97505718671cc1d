namespace Tallowen.Engine.Drawing;

/// <summary>Keeps an effect on its parent, whatever has moved it.</summary>
[Order(1)]
public sealed class UIWorldSpaceFxController : Component
{
    protected override void OnLateUpdate(in FrameTime time) => Owner.Position = Vector3.Zero;
}
