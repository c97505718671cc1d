namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Builds the camera of a scene with all its effects: a rig that follows, a pivot that effects move, the camera below.</summary>
public static class CameraRig
{
    /// <summary>
    /// The pivot stands at the offset from what the rig follows and looks down by the pitch; the weather is a screen
    /// effect that is there from the start.
    /// </summary>
    public static SceneObject Build(Vector3 offset, float pitch, float fieldOfView = 54, bool checkPause = true, string weather = "")
    {
        var camera = new Camera { fieldOfView = fieldOfView, fading = Layers.Mask(Layers.Default, Layers.Zones, Layers.Items) };
        ParticleEffect[] screen = [.. ScreenEffects.All.Select(effect => effect.Build().Get<ParticleEffect>()!)];
        foreach (var effect in screen) effect.Owner.Active = effect.Owner.Name == weather;
        foreach (var effect in screen)
            if (effect.Owner.Name == CameraEffectManager.SpeedLine) effect.Owner.Add(new AutoReleaseObject { duration = 0.4f });
        var pivot = new SceneObject("Pivot")
        {
            Position = offset,
            Angles = new Vector3(pitch, 0, 0),
            Children = [new SceneObject("Camera") { Tag = Camera.MainTag, Components = [camera], Children = [.. screen.Select(effect => effect.Owner)] }],
        };
        SceneObject[] effects =
        [
            Effect(CameraEffectManager.FocusTargetEffect, new FocusTargetEffect()),
            Effect(CameraEffectManager.ShakeEffect, new ShakeCameraController { duration = 0.35f }),
            Effect(CameraEffectManager.GaintShake, new ShakeCameraController { duration = 0.2f, factor = 0.07f }),
            Effect(CameraEffectManager.RotateEffect, new CameraRotateEffect()),
            Effect(CameraEffectManager.MoveToTargetEffect, new MoveToTargetEffect()),
            Effect(CameraEffectManager.FovEffect, new CameraFovEffect()),
            Effect(CameraEffectManager.RotateAround, new CameraRotateAroundEffect()),
        ];
        return new SceneObject("CameraRig")
        {
            Components =
            [
                new CameraEffectManager
                {
                    cameraPivot = pivot, mainCamera = camera, originalFov = fieldOfView, checkPause = checkPause,
                    effectItems = [.. effects], screenEffects = [.. screen],
                },
            ],
            Children = [pivot, .. effects],
        };
    }

    private static SceneObject Effect(string name, BaseCameraEffect effect) => new(name) { Active = false, Components = [effect] };
}
