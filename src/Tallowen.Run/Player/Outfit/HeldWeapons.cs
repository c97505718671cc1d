/*
 * Builds each weapon model into three templates, one for each folder and way to hold it, and
 * gathers them in one array when the class is first used. Held makes a single template, whose
 * lambda assembles renderer, material data and WeaponConfig around one center object. Found by
 * name, a template's key is the folder, a slash and the model's name.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Run.Player.Outfit;

/// <summary>All weapons as templates, in a folder for each way to hold them: "WeaponDR/WP_Broom_1".</summary>
public static class HeldWeapons
{
    /// <summary>Where the right shot leaves.</summary>
    private static readonly Vector3 Muzzle = new(0.35f, 1, 0.6f);

    private static readonly Quaternion OnShow = Maths.Rotation(new Vector3(0, 150, 0));

    public static readonly Template[] All =
    [
        .. Weapons.All.SelectMany(static weapon => new[]
        {
            Held(FigureRig.WeaponDR, weapon, WeaponConfig.WeaponType.SingleHand), Held(FigureRig.WeaponSR, weapon, WeaponConfig.WeaponType.DoubleHand),
            Held(FigureRig.WeaponSL, weapon, WeaponConfig.WeaponType.DoubleHand),
        }),
    ];

    private static Template Held(string folder, Model weapon, WeaponConfig.WeaponType type) => new($"{folder}/{weapon.Name}", () =>
    {
        // Its name ends with its stage: WP_Broom_2.
        var shot = WeaponShots.Of(weapon.Name[..weapon.Name.LastIndexOf('_')]);
        // One object in two roles: child of the weapon and centerPoint of its config, so the
        // turning point moves with the weapon.
        SceneObject center = new("Center") { Position = new(0, 0.3f, 0) };
        // Names that start with WP_Fan get a pairScale of 0.6, others keep 1.
        return new SceneObject(weapon.Name)
        {
            Components =
            [
                new ModelRenderer { model = weapon },
                new MaterialData(),
                new WeaponConfig
                {
                    weaponType = type, bulletPrefab = shot, targetLockPrefab = WeaponShots.Letter,
                    evovleLocalRotation = OnShow, centerPoint = center, shootPosition = Muzzle,
                    pairScale = weapon.Name.StartsWith("WP_Fan", StringComparison.Ordinal) ? 0.6f : 1,
                },
            ],
            Children = [center],
        };
    });
}
