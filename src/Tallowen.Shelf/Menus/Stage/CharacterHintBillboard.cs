/*
 * Turns the sign's forward axis toward the main camera in each update, and leaves it alone without
 * a camera or when both share one position, which gives no direction.
 */
namespace Tallowen.Menus.Stage;

/// <summary>Keeps a sign turned to the onlooker.</summary>
public sealed class CharacterHintBillboard : Component
{
    protected override void OnUpdate(in FrameTime time)
    {
        if (CameraEffectManager.GetInstance()?.mainCamera.Owner is not { } eye) return;
        var way = eye.WorldPosition - Owner.WorldPosition;
        if (way != Vector3.Zero) Owner.Forward = way;
    }
}
