namespace Tallowen.Menus.Stage;

/// <summary>Lets the camera of the showcase see for as long as its picture is shown.</summary>
public sealed class ShowcaseView : Component
{
    protected override void OnActivate() => PopCharacterController.Instance?.SetSeen(true);

    protected override void OnDeactivate() => PopCharacterController.Instance?.SetSeen(false);
}
