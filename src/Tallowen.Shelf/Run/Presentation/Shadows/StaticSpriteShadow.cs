namespace Tallowen.Run.Presentation.Shadows;

/// <summary>The shadow of a thing that doesn't move: placed once.</summary>
public sealed class StaticSpriteShadow : SpriteShadow
{
    protected override void OnStart() => Place();

    protected override void OnActivate() => Place();

    protected override void OnLateUpdate(in FrameTime time)
    {
    }
}
