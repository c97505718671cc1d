namespace Tallowen.Client.Screens;

/// <summary>Lets the widgets of a scene show the player himself; his belongings and his progress can be found at any time.</summary>
[Order(FrameOrder.Screens)]
public sealed class MirrorSources : Component
{
    protected override void OnCreate() => BindUtility.AddSource(PlayerCharacter.Instance, PlayerCharacter.BindingName);

    protected override void OnDestroy() => BindUtility.RemoveSource(PlayerCharacter.Instance);
}
