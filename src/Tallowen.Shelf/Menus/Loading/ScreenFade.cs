namespace Tallowen.Menus.Loading;

/// <summary>Removes its object when the fade on it has been seen.</summary>
public sealed class ScreenFade : Component
{
    /// <summary>Seconds.</summary>
    public float fadeDuration = 3;

    private float timer;

    protected override void OnUpdate(in FrameTime time)
    {
        timer += time.Delta;
        if (timer > fadeDuration) Owner.Destroy();
    }
}
