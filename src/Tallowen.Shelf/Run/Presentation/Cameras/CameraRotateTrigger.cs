namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Lets the camera swing to another pose where the hero runs through.</summary>
public sealed class CameraRotateTrigger : Component
{
    public CameraRotateEffect.RotateCameraArgs rotateArgs = new();
    public string[] tagetTags = [];

    protected override void OnTriggerEnter(Collider other)
    {
        if (Tag.CheckTag(other, tagetTags)) CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.RotateEffect, rotateArgs);
    }
}
