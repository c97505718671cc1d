namespace Tallowen.Engine.Widgets;

/// <summary>Brings clicks and drags to widgets and models.</summary>
internal sealed class PointerSystem
{
    public static PointerSystem Instance => RunningGame.Get<PointerSystem>();

    public void Step(in FrameTime time)
    {
    }
}
