namespace Tallowen.Menus.WeaponMenu;

/// <summary>Puts a weapon into the hands of the hero on the stage, for a look.</summary>
internal static class StageWeapon
{
    public static void Show(WeaponItemModel weapon)
    {
        if (CharacterCustomManager.GetInstance() is not { } figures) return;
        if (weapon.IsDoubleHand)
        {
            figures.RemoveModel(CharacterElementType.WeaponDR);
            figures.ChangeModel(CharacterElementType.WeaponSR, weapon.AssetName);
            figures.ChangeModel(CharacterElementType.WeaponSL, weapon.AssetName);
        }
        else
        {
            figures.RemoveModel(CharacterElementType.WeaponSR);
            figures.RemoveModel(CharacterElementType.WeaponSL);
            figures.ChangeModel(CharacterElementType.WeaponDR, weapon.AssetName);
        }
    }
}
