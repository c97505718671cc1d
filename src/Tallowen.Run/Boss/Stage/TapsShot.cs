namespace Tallowen.Run.Boss.Stage;

/// <summary>Hands taps on to the shot that its widget follows; a finger needn't go along with it.</summary>
public sealed class TapsShot : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent pointer) => Scene.Find<Projectile>()?.OnPointerClick(pointer);
}
