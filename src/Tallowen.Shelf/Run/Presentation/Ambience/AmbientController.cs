namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Air and weather of a scene that stays in one place.</summary>
public sealed class AmbientController : Component
{
    public required Air air;
    public string sceneEffectName = "";

    public void SetEnable(bool enable)
    {
        // Without a place of its own the air is clear and white.
        Air.Now = enable ? air : new Air { Fog = Color.White, FogNear = float.MaxValue / 4, FogFar = float.MaxValue / 2 };
        CameraEffectManager.GetInstance()?.StartScreenEffect(sceneEffectName, enable);
    }

    public void ApplyFogSetting() => SetEnable(true);

    protected override void OnStart() => SetEnable(true);

    protected override void OnDeactivate() => SetEnable(false);
}
