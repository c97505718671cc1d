namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Widens the view for a moment where the runner comes through.</summary>
public sealed class CameraFovTrigger : Component
{
    public required CameraFovEffect.FovEffectArgs fovArgs;
    public string[] tagetTags = [];

    protected override void OnTriggerEnter(Collider other)
    {
        if (Tag.CheckTag(other, tagetTags)) CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.FovEffect, fovArgs);
    }
}
