namespace Tallowen.Run.Powers;

/// <summary>The skill of the weapon, charged by what the runner does.</summary>
public interface IPowerUps
{
    static IPowerUps? Instance => Scene.Find<IPowerUps>();

    void TakeWeaponSkill();

    /// <summary>A full pattern of things was collected.</summary>
    void CountPerfectCollection();

    void SetEnableWeaponView(bool enable);
}
