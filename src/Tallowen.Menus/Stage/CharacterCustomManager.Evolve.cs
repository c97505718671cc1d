/*
 * Shows a weapon beside its next stage, or alone once it has reached the last.
 * ActiveWeaponEvolveModel builds the present weapon at once and leaves the next one to
 * LoadEvolved, which builds it when its template has loaded. Place hangs a weapon on its point,
 * and Center then moves it to the pivot that turns it. Opening and closing both raise staging,
 * which tells a late load that it is no longer wanted.
 */
namespace Tallowen.Menus.Stage;

// The weapon that is to reach its next stage, and what it will be then.
public sealed partial class CharacterCustomManager
{
    /// <summary>Where the present weapon stands, the next one, and one that has reached its last stage.</summary>
    public required SceneObject weaponOldPoint;
    public required SceneObject weaponNewPoint;
    public required SceneObject weaponMaxPoint;

    /// <summary>Turn around the middle of the weapon.</summary>
    public required SceneObject weaponOldRotatePoint;
    public required SceneObject weaponNewRotatePoint;
    public required SceneObject weaponMaxRotatePoint;

    private SceneObject? oldWeaponModel;
    private SceneObject? evolveWeaponModel;
    private int staging;

    public void ActiveWeaponEvolveModel(string oldAsset, string newAsset, bool isMax, bool isDoubelHand)
    {
        ActiveModel(CustomizationGroup.WeaponEvolve);
        weaponMaxPoint.Active = isMax;
        weaponNewPoint.Active = weaponOldPoint.Active = !isMax;
        if (!customizationContainer.TryGetValue(CustomizationPosition.Weapon, out var config))
        {
            Log.Error("No place for weapons");
            return;
        }

        var folder = isDoubelHand ? config.prefabPath : "WeaponDR/";
        Remove(ref oldWeaponModel);
        oldWeaponModel = Place(folder + oldAsset, isMax ? weaponMaxPoint : weaponOldPoint);
        Center(oldWeaponModel, isMax ? weaponMaxRotatePoint : weaponOldRotatePoint);
        // Raised before LoadEvolved gets its copy, and also for a last stage. If this call makes
        // it 5 and the menu closes during the load, it is 6, and the load ends without a model.
        staging++;
        if (isMax)
        {
            Remove(ref evolveWeaponModel);
            return;
        }

        config.assetName = newAsset;
        StartRoutine(LoadEvolved(folder + newAsset, staging));
    }

    public void ResumeWeaponEvolveModels()
    {
        staging++;
        weaponMaxPoint.Active = weaponNewPoint.Active = weaponOldPoint.Active = false;
        Remove(ref oldWeaponModel);
        Remove(ref evolveWeaponModel);
    }

    /// <summary>Hangs the weapon on its pivot by its middle.</summary>
    private void Center(SceneObject? weapon, SceneObject pivot)
    {
        if (weapon?.GetBelow<WeaponConfig>() is not { } config) return;
        weapon.Rotation = config.GetLocalRotation();
        pivot.Rotation = Quaternion.Identity;
        pivot.WorldPosition = (config.centerPoint ?? weapon).WorldPosition;
        pivot.Scale = Vector3.One;
        // The pivot stands at the weapon's middle now, so keeping the world pose gives the weapon
        // the opposite offset. With a middle 0.4 away, the weapon hangs at -0.4, and zeroing the
        // pivot brings the middle to its origin.
        weapon.SetParent(pivot, keepWorldPose: true);
        pivot.Position = Vector3.Zero;
        // Scaled only after the parenting, because keeping the world pose would cancel an earlier
        // scale.
        if (pivot != weaponMaxRotatePoint) pivot.Scale = new(config.pairScale);
    }

    private IEnumerator<Wait> LoadEvolved(string path, int wanted)
    {
        var load = new AsyncController.ResourceLoadOperation<Template>(path);
        AsyncController.Instance.Add(load);
        yield return Wait.For(load);
        if (wanted != staging || load.GetAsset<Template>() is null) yield break;
        Remove(ref evolveWeaponModel);
        evolveWeaponModel = Place(path, weaponNewPoint);
        Center(evolveWeaponModel, weaponNewRotatePoint);
    }
}
