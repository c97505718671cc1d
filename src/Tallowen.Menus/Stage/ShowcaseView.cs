namespace Tallowen.Menus.Stage;

/// <summary>Lets the camera of the showcase see for as long as its picture is shown.</summary>
public sealed class ShowcaseView : Component
{
    public StageShot shot = StageShots.Showcase;

    protected override void OnActivate() => PopCharacterController.Instance?.Enter(this);

    protected override void OnDeactivate() => PopCharacterController.Instance?.Leave(this);
}
