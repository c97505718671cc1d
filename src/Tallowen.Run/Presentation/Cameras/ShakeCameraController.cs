namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Shakes the camera.</summary>
public sealed class ShakeCameraController : BaseCameraEffect
{
    /// <summary>Dies away towards the end.</summary>
    public bool needAttenuation = true;

    /// <summary>Metres to each side.</summary>
    public float factor = 0.15f;

    private Vector3 shakeOffset;
    private Vector3 originalPosition;

    // A shake upon a shake starts from the same place, or the camera would wander off.
    protected override void EffectOnEnable()
    {
        originalPosition = CameraPivot.Position - shakeOffset;
        shakeOffset = default;
    }

    protected override void EffectOnLateUpdate()
    {
        var strength = needAttenuation ? Maths.Lerp(factor, 0, timer / duration) : factor;
        var aside = Rng.Looks.InSphere() * strength;
        shakeOffset = new Vector3(aside.X, aside.Y, 0);
        CameraPivot.Position = originalPosition + shakeOffset;
    }

    protected override void EffectOnDisable()
    {
        CameraPivot.Position = originalPosition;
        shakeOffset = default;
    }
}
