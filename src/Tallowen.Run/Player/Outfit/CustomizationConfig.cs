namespace Tallowen.Run.Player.Outfit;

/// <summary>What stands at one place of a figure, and where its models come from.</summary>
public sealed class CustomizationConfig
{
    public CustomizationPosition position;

    /// <summary>The folder of its templates, with the slash.</summary>
    public string prefabPath = "";
    public bool active = true;
    public bool isAccessory;

    /// <summary>Hangs on the body and moves along with it.</summary>
    public bool attachedCharacter;

    public SceneObject? currentInstance;

    /// <summary>The weapon in the other hand.</summary>
    public SceneObject? weaponInstance;
    public Animator? animator;
    public CharactorCustomer? customer;
    public string assetName = "";
    public Template? prefab;

    public void CopyIgnoreRunningMembers(CustomizationConfig target) =>
        (position, prefabPath, active, isAccessory, attachedCharacter) = (
            target.position, target.prefabPath, target.active, target.isAccessory, target.attachedCharacter);
}
