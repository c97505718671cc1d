namespace Tallowen.Client.Avatar;

/// <summary>The places on a hero where things are put.</summary>
public sealed class CharactorCustomer : Component
{
    public SceneObject? weaponPoint;
    public SceneObject? leftPetPoint;
    public SceneObject? rightPetPoint;
    public Template? missile;
    public SceneObject? leftHandWeaponPoint;
    public SceneObject? rightHandWeaponPoint;
    public SceneObject? headAttachPoint;
    public SceneObject? backpackPoint;
    public SceneObject? hatAttackPoint;

    /// <summary>He moves as soon as his shooting skill is announced.</summary>
    public bool weaponSkillContinous = true;
    public SceneObject? shadowNode;

    /// <summary>Where the flames of a boost burn.</summary>
    public SceneObject[] boostFxAttachPoints = [];
}
